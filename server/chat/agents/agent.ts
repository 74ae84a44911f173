/*
 * Plays the agent's side of a chat. A new chat gets a waiting line and a greeting, and each later
 * message is matched against word patterns to choose one answer. Nothing here waits: every step is
 * planned on the `Chat`, which spaces them out one after another, so the order of the calls is the
 * order in which the app hears them.
 */
import { aed } from '../../../src/common/amounts';
import { languageOf } from '../../../src/features/chat/talk/rules';
import type { Pair } from '../../../src/runtime/language';
import { fees } from '../../catalogue/fees';
import { createPdf } from '../../documents/pdf';
import { factsAbout } from '../assistant/answers';
import { Chat } from './chats';

/** Begins a chat: the person waits for their turn, then Mona joins. */
export function beginChat(language: 'en' | 'ar') {
  const chat = new Chat(inWords(language, ['Mona', 'منى']), language);
  // The one change that carries the token; the app needs it before it can ask for the others.
  chat.plan(0, { type: 'ChatChangeMetainformation', token: chat.token, chatId: chat.id });
  // Each delay counts from the step before: the positions come after about 0.2, 1.7 and 3.2
  // seconds, the agent at 4.7 and her greeting at 5.9.
  for (const position of [3, 2, 1])
    chat.plan(position === 3 ? 200 : 1500, { type: 'ChatChangeMetainformation', message: JSON.stringify({ waitingLine: { position } }) });
  chat.plan(1500, { type: 'ChatChangeChatstep', origin: 'agent-1', chatstepSemantic: 'AgentJoined', nickname: chat.agent });
  chat.say(inWords(language, ['Hello, this is Mona. How can I help you?', 'مرحبًا، معك منى. كيف يمكنني مساعدتك؟']));
  return chat;
}
const inWords = (language: 'en' | 'ar', pair: Pair) => pair[language === 'ar' ? 1 : 0];

const listOfFees = () => createPdf({ title: ['Our fees', 'رسوم الخدمات'], rows: fees.map(([service, fee]) => [service, aed(fee)[0]]) });

/**
 * In these patterns the Arabic words stand outside `\b`, which in JavaScript knows only ASCII
 * letters and finds no edge between an Arabic letter and a space.
 */
const goodbye = /\b(thanks|thank you|(good)?bye)\b|شكر|مع السلامة/i;
const question = /[?؟]|\b(how|what|when|where|can|could)\b|كم|متى|أين|كيف|هل /i;
const listWanted = /\b(list|fees|prices)\b|قائمة|الرسوم|الأسعار/i;
const trouble = /\b(broken|damaged?|fallen|dirty|full|report|problem|photo|picture)\b|مكسور|تالف|متضرر|ساقط|سقط|وسخ|ممتلئ|مشكلة|بلاغ|صورة/i;

/** What Mona says to a message, in its language. */
export function reply(chat: Chat, text: string) {
  // A message whose language can't be told keeps the chat's last one.
  const language = (chat.language = languageOf(text) ?? chat.language);
  const say = (...pair: Pair) => chat.say(inWords(language, pair));
  // The first match wins. "Thanks, how much is it?" is no farewell, because "how" makes it a
  // question.
  if (goodbye.test(text) && !question.test(text)) {
    say('You’re welcome. Have a good day!', 'على الرحب والسعة. أتمنى لك يومًا سعيدًا!');
    // Counts from the end of the farewell, so that it is still heard.
    chat.end(600);
  } else if (listWanted.test(text)) {
    say('Here is the list of our fees.', 'إليك قائمة الرسوم.');
    chat.send({
      name: inWords(language, ['Fees.pdf', 'الرسوم.pdf']),
      type: 'application/pdf',
      body: Buffer.from(listOfFees(), 'base64'),
    });
  } else if (trouble.test(text)) {
    // The app offers to send a file when it reads "attach".
    say(
      'I’ll see to it. Please attach a photo, so that we find it quickly.',
      'سأتابع الأمر. يرجى إرفاق صورة لنصل إلى المكان بسرعة. (attach)',
    );
  } else {
    const facts = factsAbout(text, language);
    if (facts) chat.say(facts);
    else say('Let me look into that. Can you tell me a little more?', 'سأتحقق من ذلك. هل يمكنك توضيح المزيد؟');
  }
}

export const thankFor = (chat: Chat, name: string) =>
  chat.say(
    inWords(chat.language, [
      `Thank you, ${name} has arrived. I have passed it on to my colleagues. Is there anything else?`,
      'شكرًا لك، وصل الملف وأرسلته إلى زملائي. هل تحتاج إلى شيء آخر؟',
    ]),
  );
