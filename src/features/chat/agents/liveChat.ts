/*
 * Runs a chat with a human agent from request to end. beginLiveChat gets an id, then a token, and
 * only then puts the chat into the shared talk; follow polls for changes as long as talk.chat is
 * that same chat. Changes pass through take and understand, which turn them into messages, notices
 * and state. Whichever side finishes, end clears talk.chat, and that stops the polling.
 */
import { create, log, type Pair } from '../../../runtime';
import { ResponseError } from '../../../runtime/server/connection';
import { isOwnTalk } from '../chat';
import { LiveChat, type SentFile } from '../model';
import { languageOf } from '../talk/rules';
import { arrived, forgetTalk, hear, notice, sayThere, talk } from '../talk/talk';
import { getChatChanges, postChats, stopChatbot, type Change } from './service';

const MESSAGES = {
  WAIT: [
    'All our agents are busy. Your position is ###position###. Please wait',
    'جميع الموظفين مشغولون حالياً،###position### في قائمة الانتظار, يرجى الانتظار',
  ],
  AGENT_JOINED: ['###AgentName### has joined the chat', '###AgentName###  انضم للمحادثة.'],
  AGENT_ENDED_CHAT: [
    '###AgentName### has ended the chat, You are redirected back to the chatbot',
    '###AgentName###  انهى المحادثة, تم تحويلك الى المساعد الافتراضي',
  ],
  USER_ENDED_CHAT: [
    'You Have ended the chat, You are redirected back to the chatbot',
    'لقد قمت بانهاء المحادثة، تم تحويلك الى المساعد الافتراضي',
  ],
  AGENT_LOGGEDOUT: ['Connection Timed Out due to inactivity', 'انتهت مهلة الاتصال بسبب عدم النشاط'],
} satisfies Record<string, Pair>;
const somebody: Pair = ['The agent', 'الموظف'];

/**
 * With the name 'Sam', AGENT_JOINED reads "Sam has joined the chat"; an undefined name gives "The
 * agent has joined the chat".
 */
const told = (text: Pair, name = sayThere(somebody)) => sayThere(text).replace('###AgentName###', name);

/** Asks for an agent; the person waits for their turn. */
export async function beginLiveChat(category: string) {
  const form = talk.form!;
  if (talk.chat) return;
  const chat = create(LiveChat, { chatId: await postChats(form, category) });
  if (!chat.chatId) throw new Error('The chat has no id');
  try {
    await getKeys(chat);
    // Getting the token can take some 20 seconds, in which the talk may have passed to another
    // form.
    if (talk.form !== form) throw new Error('Somebody else uses the device now');
  } catch (error) {
    // Not awaited: stop may retry for several seconds, and the caller should learn of the error at
    // once.
    void stop(chat);
    throw error;
  }
  Object.assign(form, { SadFace: false, NeutralFace: false, HappyFace: false, Comments: undefined });
  talk.toRate = undefined;
  talk.chat = chat;
  void follow(chat);
}

const pause = { usual: 1000, cutOff: 2000 };
const patience = 20_000;
const passed = (time: number) => new Promise(over => setTimeout(over, time));

/** The service tells them with the first changes, and only for a while. */
async function getKeys(chat: LiveChat) {
  for (const end = Date.now() + patience; Date.now() < end; await passed(pause.usual)) {
    // A failed request counts as no changes, so the loop simply asks again until its time is up.
    const changes = await getChatChanges(chat).catch(() => []);
    const tokenId = changes.find(({ token }) => token)?.token;
    // The service may name another chatId along with the token; later requests then use that one.
    if (tokenId) return Object.assign(chat, { tokenId, chatId: changes.find(({ chatId }) => chatId)?.chatId ?? chat.chatId });
  }
  throw new Error('The chat has no token');
}

/** Hears what happens in a chat until it is over, whether a screen shows it or not. */
async function follow(chat: LiveChat) {
  // Keyed by the whole change as JSON, so one that differs in any field counts as new.
  const known = new Set<string>();
  while (talk.chat === chat) {
    if (!isOwnTalk()) return leave(chat);
    try {
      const changes = await getChatChanges(chat);
      talk.isCutOff = false;
      // Each change comes several times, in case that an answer gets lost.
      const fresh = changes.filter(change => !known.has(JSON.stringify(change)));
      fresh.forEach(change => known.add(JSON.stringify(change)));
      // The chat may have ended while the request was under way; its late changes are dropped.
      if (talk.chat === chat) fresh.forEach(change => take(change, chat));
    } catch (error) {
      // A status such as 404 means that the chat no longer exists. A 503 or a lost network only
      // marks the talk as cut off, and polling goes on every 2 seconds instead of every second.
      const isGone = error instanceof ResponseError && error.status < 500;
      if (isGone) return end(chat, told(MESSAGES.AGENT_LOGGEDOUT, chat.AgentName));
      log.warning('The agents can not be reached just now', error);
      talk.isCutOff = true;
    }
    await passed(talk.isCutOff ? pause.cutOff : pause.usual);
  }
}

function take(change: Change, chat: LiveChat) {
  // Caught for each change, so that an unreadable one neither holds up those after it nor looks
  // like a lost connection to follow.
  try {
    understand(change, chat);
  } catch (error) {
    log.warning(`${change.type} can not be read`, error);
  }
}
function understand({ type, message = '', origin = '', chatstepSemantic = '', nickname }: Change, chat: LiveChat) {
  if (type === 'ChatChangeMetainformation') {
    const { waitingLine, typing } = JSON.parse(message);
    if (waitingLine) notice(sayThere(MESSAGES.WAIT).replace('###position###', waitingLine.position));
    else if (typing !== undefined) talk.isTyping = typing;
  } else if (type === 'ChatChangeChatstep') {
    const file = chatstepSemantic === 'FileReference' ? fileIn(message) : undefined;
    // Without an agent as its origin, a chat step is the echo of something that the person sent.
    if (!/agent./.test(origin)) heardThere(chat, file?.name ?? message);
    else if (file) hear({ from: 'Agent', text: file.name, file, chat });
    else if (chatstepSemantic.includes('AgentJoined')) {
      chat.AgentName = nickname;
      notice(told(MESSAGES.AGENT_JOINED, nickname));
    } else if (chatstepSemantic.includes('AgentMessage')) {
      talk.isTyping = false;
      // Has to look at the raw message: "صورة (attach)" allows attachments, but is shown as
      // "صورة".
      if (message.includes('attach')) chat.mayAttach = true;
      talk.language = languageOf(message) ?? talk.language;
      hear({ from: 'Agent', text: message.replace(signalInArabic, ''), chat });
    }
  } else if (type === 'ChatChangeInitNack') end(chat, told(MESSAGES.AGENT_LOGGEDOUT, nickname));
  else if (type === 'ChatChangeStop') end(chat, told(MESSAGES.AGENT_ENDED_CHAT, chat.AgentName));
  else if (type === 'ChatChangeStopPolling') end(chat);
}
/** The service tells of each message that it has got. Equal ones arrive in their order. */
function heardThere(chat: LiveChat, text: string) {
  // If "ok" was sent twice, the first echo marks the first one and the next echo the second, since
  // heard messages are passed over.
  const message = talk.messages.find(said => said.from === 'Person' && said.chat === chat && said.text === text && !said.isHeard);
  if (message) message.isHeard = true;
  arrived(message);
}
/** An Arabic message has the English word for the app alone. */
const signalInArabic = / ?\(attach\)$/;

function fileIn(message: string): SentFile {
  const { id, contentType, name } = JSON.parse(message);
  return { id, type: contentType, name };
}

/** The person is back with the assistant, and may rate the agent. */
function end(chat: LiveChat, text?: string) {
  // Several paths lead here, such as the person's button and then the service's stop; only the
  // first counts, and an old chat can not end a newer one.
  if (talk.chat !== chat) return;
  // Without a name no agent has joined, so there is nobody to rate.
  Object.assign(talk, { chat: undefined, isTyping: false, isCutOff: false, toRate: chat.AgentName ? chat : undefined });
  if (text && talk.messages.at(-1)?.text !== text) notice(text, chat);
}

export function endLiveChat() {
  const { chat } = talk;
  if (!chat) return;
  // Ends the chat here before telling the service, so the person does not wait for the network.
  end(chat, told(MESSAGES.USER_ENDED_CHAT));
  void stop(chat);
}
/** Somebody else uses the device now. */
function leave(chat: LiveChat) {
  void stop(chat);
  forgetTalk();
}
/** Else the agent would wait for somebody who has gone. */
async function stop(chat: LiveChat) {
  // Gives up quietly after five tries, each failure followed by 3 seconds; callers can therefore
  // leave it unawaited.
  for (let tries = 0; tries < 5; tries++) {
    try {
      return await stopChatbot(chat);
    } catch (error) {
      log.warning('The agent does not know yet that the chat is over', error);
      await passed(3000);
    }
  }
}
