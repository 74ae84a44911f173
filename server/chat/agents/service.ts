/*
 * Serves chats over HTTP: it begins them, hands out their changes, takes messages, files and
 * ratings, and ends them. `serve` splits the path, finds the chat and checks the token before it
 * passes the request on. Answers to the person aren't in the response to their message; they are
 * planned on the chat and reach the app when it next asks for changes.
 */
import { timingSafeEqual } from 'node:crypto';
import { HttpError, json, parseJsonBody, type Page, type Reply, type Request } from '../../serve';
import { beginChat, reply, thankFor } from './agent';
import { Chat } from './chats';
import { beginningOf } from '../../writing';

// The contact centre's web service for chats. A chat's id is known to its own app alone; all but its end asks for its token too.

export const address = '/agents/chatRest';
const tokenHeader = 'x-novomind-iagent-chat-token';

const most = { letters: 4000, files: 20, bytes: 20_100_000 }; // a file of 20 MB, in its form
const accepted = /^(application\/pdf|image\/(jpeg|png|webp|gif|heic|heif))$/;

/**
 * The lengths are compared first, because `timingSafeEqual` throws when they differ. A missing
 * header counts as an empty token and fails.
 */
function isAllowed({ token }: Chat, { headers }: Request) {
  const shown = Buffer.from(String(headers[tokenHeader] ?? ''));
  return shown.length === token.length && timingSafeEqual(shown, Buffer.from(token));
}

function create(request: Request) {
  const { nickname } = parseJsonBody(request);
  if (typeof nickname !== 'string' || !nickname) throw new HttpError(400);
  return json({ chatId: beginChat(request.headers['accept-language'] === 'ar' ? 'ar' : 'en').id }, 201);
}

/** Whoever has just begun a chat shows no token yet, and hears nothing but that. */
function changes(chat: Chat, request: Request) {
  if (chat.isPast) return json({}, 410);
  // Only a header that is there but empty marks a new app; without the header the request gets
  // 401.
  const isNew = request.headers[tokenHeader] === '';
  // A new app gets just the changes that carry a token, any other just those without one.
  return isNew || isAllowed(chat, request) ? json({ changes: chat.changes(({ token }) => !token !== isNew) }) : json({}, 401);
}

function hear(chat: Chat, request: Request) {
  const { message } = parseJsonBody(request);
  if (typeof message !== 'string' || !message.trim() || message.length > most.letters) throw new HttpError(400);
  if (chat.isOver) return json({}, 410);
  chat.hear(message, 'CustomerMessage');
  // Must follow `hear`, so that the person's own message is dated before the answer, and a chat
  // with too many untold changes refuses it without answering.
  reply(chat, message);
  return json({});
}

async function receive(chat: Chat, { headers, body }: Request) {
  if (chat.isOver) return json({}, 410);
  if (chat.files.size >= most.files || body.length > most.bytes) throw new HttpError(413);
  // `Response` is used here as a parser for the form; it needs the original content type, which
  // names the boundary between the parts. A body that can't be parsed ends as 415 below.
  const form = await new Response(new Uint8Array(body), { headers: { 'content-type': String(headers['content-type']) } })
    .formData()
    .catch(() => undefined);
  const [file, filename] = ['file', 'filename'].map(part => form?.getAll(part)[0] as unknown);
  if (!(file instanceof Blob) || !accepted.test(file.type)) throw new HttpError(415);
  const [name, type] = [beginningOf(String(filename), 200), file.type];
  // Kept first, since the message to the chat needs the file's id, and a file that finds no room
  // is refused before anything is said.
  const id = chat.keep({ name, type, body: Buffer.from(await file.arrayBuffer()) });
  chat.hear(JSON.stringify({ id, contentType: type, name }), 'FileReference');
  thankFor(chat, name);
  return json({ id });
}

function give(chat: Chat, id: string): Reply {
  const file = chat.files.get(id);
  return file ? { type: file.type, body: file.body, headers: { 'content-disposition': 'attachment' } } : json({}, 404);
}

function rate(chat: Chat, request: Request) {
  if (request.body.length > most.letters) throw new HttpError(413);
  const { ratingElements } = parseJsonBody(request);
  if (!Array.isArray(ratingElements) || ratingElements.length !== 1) throw new HttpError(400);
  // A later rating replaces the earlier one.
  chat.rating = ratingElements[0];
  return json({});
}

/** /chats, and /chats/{chatId}/... */
const serve: Page = request => {
  const { path, method } = request;
  // "/chats/abc/attachments/xyz" after the address gives the id "abc", what "attachments" and part
  // "xyz"; missing pieces become empty.
  const [, id = '', what = '', part = ''] = path.slice(address.length + 1).split('/');
  if (!id) return method === 'POST' ? create(request) : json({}, 405);
  // Finding a chat also marks it as in use, so that it isn't dropped to make room.
  const chat = Chat.find(id);
  if (!chat) return json({}, 404);
  if (what === 'stop') {
    if (!chat.isOver) chat.end();
    return json({});
  }
  // Comes before the token check, because `changes` does its own for apps that have no token yet.
  if (what === 'changes') return changes(chat, request);
  if (!isAllowed(chat, request)) return json({}, 401);
  if (method === 'POST') {
    if (what === 'messages') return hear(chat, request);
    if (what === 'attachments') return receive(chat, request);
    if (what === 'rating') return rate(chat, request);
  }
  return what === 'attachments' ? give(chat, part) : json({}, 404);
};

export const pages: Record<string, Page> = { [`${address}/*`]: serve };
