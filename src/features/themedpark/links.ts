import { setting } from '../../runtime';
import { openAddress } from '../../runtime/device/addresses';

// Where the park's pages lead outside the app.

const to = (name: string) => () => openAddress(setting(name));
export const NAV_Email = to('LumericPark.Mail_URL');
export const NAV_FaceBook = to('LumericPark.FACEBOOK_URL');
export const NAV_Insta = to('LumericPark.INSTA_URL');
export const NAV_YouTube = to('LumericPark.YouTube_URL');
export const NAV_Twitter = to('LumericPark.TWITTER_URL');
export const NAV_TripAdvisier = to('LumericPark.TRIPADVISER_URL');
/** The app that finds geo-addresses, in the store. */
export const ACT_DownloadTolvar = to('LumericPark.STORE_URL');
export const read_more_about_rta_nol_card = to('CommonModule.TRANSIT_CARD_URL');
