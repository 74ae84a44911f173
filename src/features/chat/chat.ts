import { reaction } from 'mobx';
import { create, open, session, setting } from '../../runtime';
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { getlanguagEenORar } from '../../common/language';
import { Help } from '../help/model';
import { ChatbotForm } from './model';
import { storage } from '../../runtime/device/storage';
import { internals } from '../../runtime/objects/types';
import { stack } from '../../runtime/screens/stack';

export async function OpenChatbot() {
  SUB_SetScreenName_Firebase('Chat', 'More_Menu', 'More_Menu');
  await Show_FormOrWidget(create(Help, { IsChat: true, UrlHolder: setting('CommonModule.CHATBOT_URL') }));
}

/** Opens the chat; whoever has one on this device comes straight back to it. There is never a second one over the first. */
export async function Show_FormOrWidget(help: Help) {
  const isThere = stack.find(({ name }) => name === 'Main.Chatbot_Revamp_Form');
  const top = stack.at(-1)!;
  if (top === isThere) return;
  if (isThere && top.object instanceof ChatbotForm) return top.close(); // the chat's own map
  help.widgetVisible = isOwnTalk() || (await isKeptFor(currentUserId()));
  isThere?.close();
  open('Main.Chatbot_Revamp_Form', help);
}

/** The chat's web page in the language of the app. */
export function AppendLAnguageinChatbotURL(Help: Help) {
  Help.UrlHolder = `${Help.UrlHolder ?? ''}${getlanguagEenORar()}`;
  return Help;
}

/** Who has a talk here since the app was started. */
let owner: string | undefined;
export const currentUserId = () => session.user?.[internals].id;
export const ownTalk = () => void (owner = currentUserId());
export const disownTalk = () => void (owner = undefined);
export const isOwnTalk = () => !!owner && owner === currentUserId();
// A guest who comes after somebody else is another person, though a phone's guests all go by one name.
reaction(currentUserId, disownTalk);
/** The same person may have begun one in another window of the browser. */
const isKeptFor = async (person?: string) => !!person && !!(await storage.get('chatbot'))?.includes(`"owner":"${person}"`);

/** What was kept by an earlier start of the app, or for another person, is nobody's any more. */
export async function forgetOldTalk() {
  if (!isOwnTalk()) await storage.remove('chatbot');
}
