/*
 * Reports the walkthrough to analytics and then opens its screen.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { open } from '../../../runtime';

export function ACT_OpenWalkthrough() {
  SUB_SetScreenName_Firebase('App_Walkthrough', 'More_Menu', 'More_Menu');
  open('Main.Introduction_Slider');
}
