/*
 * Answers the app's calls about chats and joins the web services of the assistant and the agents
 * into one set of pages. The app keeps the history of a talk itself and sends it along as JSON;
 * here it is checked, extended or begun with a greeting, and handed back. Nothing of it is stored
 * here.
 */
import { clock } from '../../src/runtime/clock';
import * as model from '../../src/features/chat/model';
import { ChatHistory, type ChatbotForm } from '../../src/features/chat/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { answers, HttpError } from '../serve';
import * as agents from './agents/service';
import * as assistant from './assistant/service';
import { mainMenu } from './assistant/topics';

/**
 * Missing or empty text counts as an empty history. Broken JSON, and JSON that is no list such as
 * `{}`, ends in a 400; what the messages hold isn't checked.
 */
function messagesIn(history = ''): unknown[] {
  try {
    const messages = JSON.parse(history || '[]');
    if (Array.isArray(messages)) return messages;
  } catch {
    // It is refused below.
  }
  throw new HttpError(400);
}

/** What a new talk begins with. */
function greet({ Name = '', Language }: ChatbotForm) {
  const say = (pair: Pair) => pair[Language === 'ar' ? 1 : 0];
  const [firstName] = Name.trim().split(' ');
  // The value is the topic's name in the form's language, which `answerTo` recognises as it
  // stands.
  const topics = mainMenu.leadsTo!.map(({ name }) => ({ title: say(name), value: say(name) }));
  return {
    _id: Date.now(),
    text: say([
      `Hello ${firstName}! I’m the city’s assistant. Ask me anything about its services, or choose a topic.`,
      `مرحبًا ${firstName}! أنا المساعد الافتراضي للبلدية. اسألني عن أي خدمة، أو اختر موضوعًا.`,
    ]),
    createdAt: clock.now(),
    user: { _id: 2 },
    quickReplies: { type: 'radio', keepIt: true, values: topics },
  };
}

export const actions = answers(model, {
  Get_ChatUrl: () => assistant.address,
  Get_Live_ChatUrl: () => agents.address,

  Chatbot: ({ ChatHistory: history, UserDetails }) =>
    create(ChatHistory, { HistoryJson: JSON.stringify(messagesIn(history)), UserJson: UserDetails }),
  JsonEdit({ NewJsonHistory, OldJsonHistory, ChatbotForm: form }) {
    // Old messages come before new ones. Both are read first, so one bad list refuses the whole
    // call.
    if (!form) return create(ChatHistory, { HistoryJson: JSON.stringify([...messagesIn(OldJsonHistory), ...messagesIn(NewJsonHistory)]) });
    const { Name, Email, PhoneNo } = form;
    return create(ChatHistory, { HistoryJson: JSON.stringify([greet(form)]), UserJson: JSON.stringify({ Name, Email, PhoneNo }) });
  },
});

export const pages = { ...assistant.pages, ...agents.pages };
export const settings = {
  'CommonModule.DEFAULT_CHAT_URL': assistant.address,
  'CommonModule.DEFAULT_LIVE_CHAT_URL': agents.address,
};
