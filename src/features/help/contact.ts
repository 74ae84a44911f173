import { create, open, setting } from '../../runtime';
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { Help } from './model';

export function IVK_NewContactUS() {
  SUB_SetScreenName_Firebase('Contact_Us', 'Home', 'Home');
  open('Main.Contact_Us_New', create(Help, { isContactUs: true, UrlHolder: setting('CommonModule.CHATBOT_URL') }));
}

/** The city's unified interactive platform. */
export const UIP = () => open('Main.Unified_interactive_platform');
