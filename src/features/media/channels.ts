/*
 * Makes the five actions that open the city's pages in the social networks. Each is built by
 * follow from a name for the analytics and the key of a setting that holds the address.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { setting } from '../../runtime';
import { openPage } from '../../runtime/device/addresses';

/** The city's pages in the social networks. */
const follow = (name: string, at: string) => () => {
  SUB_SetScreenName_Firebase(name, 'Media_Center', 'Media_Center');
  // The setting is read at the tap, not when the module loads, so settings need not be there at
  // import time.
  return openPage(setting(at));
};
export const NAV_Facebook_AboutUs_FolllowUs = follow('Facebook_FollowUs', 'CommonModule.QZ_Facebook');
export const NAV_Twitter_AboutUs_FolllowUs = follow('Twitter_FollowUs', 'CommonModule.QZ_Twitter');
export const NAV_Instagram_AboutUs_FolllowUs = follow('Instagram_FollowUs', 'CommonModule.QZ_Instagram');
export const NAV_LinkedIn_AboutUs_FolllowUs = follow('LinkedIn_FollowUs', 'CommonModule.QZ_LinkedIn');
export const NAV_YouTube_AboutUs_FolllowUs = follow('YouTube_FollowUs', 'CommonModule.QZ_Youtube');
