import { clock, create, type Pair } from '../../../runtime';
import { disownTalk } from '../chat';
import { ChatMessage, Talk, type ChatbotForm, type LiveChat } from '../model';
import { forgetHistory, keep, messagesIn } from './history';

/** The one talk of this device. */
export const talk = create(Talk);

type Said = Partial<Pick<ChatMessage, 'text' | 'from' | 'system' | 'quickReplies' | 'waysBack' | 'file' | 'chat' | 'category' | 'state'>>;
let lastId = 0;

/** Adds a message at the end. */
export function add(said: Said): ChatMessage {
  const message = create(ChatMessage, { ...said, _id: (lastId = Math.max(lastId + 1, Date.now())), createdAt: clock.now() });
  talk.messages = [...talk.messages, message];
  return message;
}
/** Adds what is said to the person, and keeps it. */
export const hear = (...said: Said[]) => keep(talk.form!, said.map(add));
/** What nobody says, but the person shall know. */
export const notice = (text: string, chat?: LiveChat) => hear({ text, system: true, chat });

/** What the person said is with the other side now. */
export function arrived(message: ChatMessage | undefined) {
  if (!message || message.state === 'Sent') return;
  message.state = 'Sent';
  keep(talk.form!, [message]);
}

/** The half of a pair in the language of the talk. */
export const sayThere = (pair: Pair) => pair[talk.language === 'en' ? 0 : 1];

/** Brings back what was said before, as far as it isn't here. */
export function recall(history?: string) {
  const here = new Set(talk.messages.map(({ _id }) => _id));
  const missing = messagesIn(history).filter(({ _id }) => !here.has(_id));
  if (!missing.length) return;
  talk.messages = [...missing, ...talk.messages].sort((one, other) => one._id - other._id);
  lastId = Math.max(lastId, talk.messages.at(-1)!._id);
}

export function beginTalk(form: ChatbotForm) {
  talk.form = form;
  talk.language = form.Language === 'ar' ? 'ar' : 'en';
}

/** Nothing of it is left for the next person on this device. */
export function forgetTalk() {
  Object.assign(talk, {
    form: undefined,
    messages: [],
    draft: '',
    suggestions: [],
    chat: undefined,
    toRate: undefined,
    isTyping: false,
    isCutOff: false,
  });
  forgetHistory();
  disownTalk();
}
