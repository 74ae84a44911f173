import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { open } from '../../runtime';

export function ACT_OpenTermsConditions() {
  SUB_SetScreenName_Firebase('Terms_Conditions', 'More_Menu', 'More_Menu');
  open('Main.Terms_New');
}
export function ACT_OpenPolicy() {
  SUB_SetScreenName_Firebase('QZ_Policy', 'More_Menu', 'More_Menu');
  open('Main.Policy_New');
}
