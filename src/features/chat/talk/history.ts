import { create, log, SessionEnded } from '../../../runtime';
import { storage } from '../../../runtime/device/storage';
import { internals } from '../../../runtime/objects/types';
import { isOwnTalk, currentUserId } from '../chat';
import { ChatbotForm, ChatMessage, JsonEdit } from '../model';

// The device keeps the talk as the server joins it together, for as long as the app runs.

const key = 'chatbot';
const senders = ['Person', 'Assistant', 'Agent'] as const;

interface Kept extends Pick<ChatMessage, '_id' | 'text'>, Partial<Pick<ChatMessage, 'system' | 'quickReplies' | 'waysBack' | 'file'>> {
  createdAt?: string | Date;
  user?: { _id: number };
}
const recordOf = ({ _id, text, createdAt, from, system, quickReplies, waysBack, file }: ChatMessage): Kept =>
  system
    ? { _id, text, createdAt, system }
    : { _id, text, createdAt, user: { _id: senders.indexOf(from) + 1 }, quickReplies, waysBack, file };
const messageOf = ({ _id, text, createdAt, user, system, quickReplies, waysBack, file }: Kept) =>
  create(ChatMessage, {
    _id,
    text,
    createdAt: new Date(createdAt ?? Date.now()),
    from: senders[(user?._id ?? 2) - 1],
    system: !!system,
    quickReplies,
    waysBack,
    file,
  });

/** The messages of a kept talk; none when it can't be read. */
export function messagesIn(history = '[]'): ChatMessage[] {
  try {
    return (JSON.parse(history) as Kept[]).filter(({ _id, text }) => typeof _id === 'number' && typeof text === 'string').map(messageOf);
  } catch {
    return [];
  }
}

/** What a kept talk lacks still; a forgotten one isn't here. */
const unsaved = new Map<ChatbotForm, ChatMessage[]>();
let saving: Promise<unknown> = Promise.resolve();

export function keep(form: ChatbotForm, messages: readonly ChatMessage[]) {
  unsaved.set(form, [...(unsaved.get(form) ?? []), ...messages]);
  void SaveToLocalStorage(form);
}

/** One save follows another; what one of them couldn't save goes with the next. */
export function SaveToLocalStorage(form: ChatbotForm) {
  saving = saving
    .then(() => save(form))
    .catch(error => {
      if (!(error instanceof SessionEnded)) throw error;
      return save(form); // the talk goes on in another language
    })
    .catch(error => log.warning('The talk was not saved', error));
  return saving;
}
async function save(form: ChatbotForm) {
  const batch = unsaved.get(form);
  if (!batch?.length || !isOwnTalk()) return;
  form.ChatBotNew = JSON.stringify(batch.map(recordOf));
  const joined = await JsonEdit({ NewJsonHistory: form.ChatBotNew, OldJsonHistory: form.ChatBotHistoryFull });
  const waiting = unsaved.get(form);
  if (!joined?.HistoryJson || !waiting || !isOwnTalk()) return; // somebody else uses the device now
  unsaved.set(form, waiting.slice(batch.length));
  form.ChatBotHistoryFull = joined.HistoryJson;
  await store(form);
}

/** Replaces the kept form in one step; its secrets stay out of it. */
export async function store(form: ChatbotForm) {
  const { id, schema } = form[internals];
  const values = [...schema.fields].filter(([, { secret }]) => !secret).map(([name]) => [name, form[name as 'Name']]);
  await storage.set(key, JSON.stringify({ guid: id, owner: currentUserId(), ...Object.fromEntries(values) }));
}

/** The form that the app keeps in another window of the browser; nothing when there is none. */
export async function readForm(): Promise<ChatbotForm | undefined> {
  const kept = await storage.get(key);
  if (!kept) return;
  try {
    const { guid: _guid, owner, ...values } = JSON.parse(kept);
    if (owner !== currentUserId()) return;
    const form = create(ChatbotForm, values);
    await store(form);
    return form;
  } catch (error) {
    log.warning('The kept talk can not be read', error);
  }
}

export function forgetHistory() {
  unsaved.clear();
  saving = saving.then(() => storage.remove(key));
}
