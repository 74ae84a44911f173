import { log } from '../../../runtime';
import { ResponseError } from '../../../runtime/server/connection';
import { beginLiveChat } from '../agents/liveChat';
import { postAttach, postMessages } from '../agents/service';
import { question, understand } from '../assistant/answers';
import type { ChatMessage, Reply } from '../model';
import { ShowMapWidget } from '../place/place';
import { add, arrived, talk } from './talk';

// What the person says stands there at once and is sent behind it, one message after another.
// A large photo holds up no words.

type Told = Pick<ChatMessage, 'text'> & Partial<Pick<ChatMessage, 'file' | 'category'>>;
const last = { words: Promise.resolve(), files: Promise.resolve() };

export function tell({ text, file, category }: Told) {
  const message = add({ from: 'Person', text, file, category, state: 'Sending' });
  const queue = file ? 'files' : 'words';
  return (last[queue] = last[queue].then(() => send(message)));
}
/** It stands at the end then, as if it had just been said. */
export function tellAgain(message: ChatMessage) {
  talk.messages = talk.messages.filter(other => other !== message);
  void tell(message);
}
export function tellDraft() {
  const text = talk.draft.trim();
  Object.assign(talk, { draft: '', suggestions: [] });
  if (text) void tell({ text });
}

async function send(message: ChatMessage) {
  message.chat = talk.chat; // who is there now hears it
  const isForAssistant = !message.chat && !message.category && !message.file;
  if (isForAssistant) talk.isTyping = true;
  try {
    const answer = await deliver(message);
    if (!talk.messages.includes(message)) return; // somebody else uses the device now
    arrived(message);
    if (answer !== undefined) understand(answer, message.text);
  } catch (error) {
    log.warning('A message was not sent', error);
    if (message.state === 'Sending') message.state = isUnfit(error) ? 'Refused' : 'Failed';
  } finally {
    if (isForAssistant) talk.isTyping = false;
  }
}
/** Too large, or of a kind that nobody takes. */
const isUnfit = (error: unknown) => error instanceof ResponseError && [413, 415].includes(error.status);

/** Gives what the assistant answers; an agent answers later. */
async function deliver({ text, file, category, chat }: ChatMessage): Promise<string | undefined> {
  if (category) await beginLiveChat(category);
  else if (file) await postAttach(chat, file);
  else if (chat) await postMessages(chat, text);
  else return question(text);
}

/** The person taps an answer; a second tap waits for what comes of it. */
export function choose({ value, categoryType, opensMap }: Reply, from: ChatMessage) {
  if (opensMap) return ShowMapWidget(talk.form!);
  if (from.quickReplies?.keepIt === false) from.quickReplies = undefined;
  return tell({ text: value, category: categoryType });
}
