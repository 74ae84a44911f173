import { domain, secret, serverAction, text } from '../../../runtime/objects';

/** The booking site's page for one person. */
export class WebView extends domain('Reserve_Public_Park.WebView') {
  URL = secret(text);
}
/** What the page's address is made of. */
export const getdoRouteUrl = serverAction('Reserve_Public_Park.getdoRouteUrl', {}, text);
export const setURL = serverAction('Reserve_Public_Park.setURL', {}, text);
/** What stands before a permit's number in its address; nothing when no permit has this number. */
export const setDownloadPermitURL = serverAction('Reserve_Public_Park.setDownloadPermitURL', { refNum: text }, text);
