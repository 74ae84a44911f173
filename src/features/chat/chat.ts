import { create, open, setting } from '../../runtime';
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { Help } from '../help/model';
import { storage } from '../../runtime/device/storage';

export async function OpenChatbot() {
  SUB_SetScreenName_Firebase('Chat', 'More_Menu', 'More_Menu');
  await Show_FormOrWidget(create(Help, { IsChat: true, UrlHolder: setting('CommonModule.CHATBOT_URL') }));
}

/** Opens the chat; whoever has one on this device comes straight back to it. */
export async function Show_FormOrWidget(help: Help) {
  help.widgetVisible = await storage.has('chatbot');
  open('Main.Chatbot_Revamp_Form', help);
}
