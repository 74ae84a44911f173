import { domain, secret, serverAction, text } from '../../../runtime/objects';

/** The address of a page on the park's own website. */
export class Config extends domain('Main.Config') {
  Sorvel_ChaletUrl = secret(text);
  Sorvel_FacilityUrl = text;
}
/** The chalet page of whoever asks, for one of the addresses in the settings. */
export const ACT_GetUserSorvelData = serverAction('Al_Sorvel.ACT_GetUserSorvelData', { url: text }, secret(text));
