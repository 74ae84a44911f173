import { open, say } from '../../runtime';

export const ACT_ShowAllParks = () => open('Varno_Park_And_Beaches.ViewAll_En');
export const ACT_ShowAllParks_AR = () => open('Varno_Park_And_Beaches.ViewAll_AR');

/** The playground booking. */
export const CreateWebView = () => open(say(['Reserve_Public_Park.WebView_EN', 'Reserve_Public_Park.WebView_AR']));
export const NF_DownloadPlayground_Permit = (_refNum: string) => CreateWebView();

/** A public park for a school class. */
export const PP_page = () => open('Reserve_Public_Park.PP_Home_AR');
