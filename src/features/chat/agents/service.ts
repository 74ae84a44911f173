import { setting } from '../../../runtime';
import { fetchFile } from '../../../runtime/device/fileOpening';
import { readBlob } from '../../../runtime/device/filesContent';
import { fullAddress } from '../../../runtime/server/connection';
import type { ChatbotForm, LiveChat, SentFile } from '../model';
import { ask, sending } from '../service';
import { talk } from '../talk/talk';

// The web service of the contact centre's agents. Whoever has a chat there shows its token.

const at = (path: string) => `${talk.form?.liveChatUrl || setting('CommonModule.DEFAULT_LIVE_CHAT_URL')}/chats${path}`;
const token = ({ tokenId = '' }: LiveChat) => ({ 'X-novomind-iAGENT-chat-token': tokenId });

/** Something that has happened in a chat. */
export interface Change {
  type: string;
  timestamp?: number;
  token?: string;
  chatId?: string;
  message?: string;
  origin?: string;
  chatstepSemantic?: string;
  nickname?: string;
}

export async function postChats({ Name, PhoneNo, Email }: ChatbotForm, category: string): Promise<string | undefined> {
  const chat = {
    category,
    nickname: Name,
    language: 'EN',
    channel: 'TEXT',
    email: '',
    info: { nickname: Name, mobile: PhoneNo, email: Email },
  };
  return (await ask('postChats', at(''), sending(chat, { 'accept-language': talk.language }))).chatId;
}

/** A chat that has no token yet asks for it in the same way, with an empty one. */
export async function getChatChanges(chat: LiveChat): Promise<Change[]> {
  return (await ask('getChatChanges', at(`/${chat.chatId}/changes`), { headers: token(chat) })).changes ?? [];
}

export const postMessages = (chat: LiveChat, message: string) =>
  ask('postMessages', at(`/${chat.chatId}/messages`), sending({ message }, token(chat)));
export const stopChatbot = ({ chatId }: LiveChat) => ask('stopChatbot', at(`/${chatId}/stop`));
export const rateAgent = (chat: LiveChat, score: string, comment: string) =>
  ask('rateAgent', at(`/${chat.chatId}/rating`), sending({ ratingElements: [{ index: 1, score, comment }] }, token(chat)));

const patience = 120_000; // a large photo over a slow line

export async function postAttach(chat: LiveChat | undefined, { address, type, name }: SentFile) {
  if (!chat) throw new Error('Only an agent takes a file');
  const content = await readBlob(address!);
  const form = new FormData();
  form.append('contentType', type);
  form.append('filename', name);
  form.append('size', String(content.size));
  form.append('file', content, name);
  await ask('postAttach', at(`/${chat.chatId}/attachments`), { method: 'POST', headers: token(chat), body: form, patience });
}

/** Fetches a file that the agent has sent, and gives its address on this device. */
export const getDownloadAttachment = (chat: LiveChat, { id, type }: SentFile, time: Date) =>
  fetchFile(fullAddress(at(`/${chat.chatId}/attachments/${id}?_=${time.getTime()}`)), token(chat), type);
