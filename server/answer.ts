import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { clock } from '../src/runtime/clock';
import { reachableObjects } from '../src/runtime/objects/reachableObjects';
import { Missing, type Packet } from '../src/runtime/objects/packet';
import { objectMissing, sessionForgotten } from '../src/runtime/server/statuses';
import { actions, pages, secrets, settings, synchronised } from './all';
import { compressed } from './compressed';
import { answered, keepAnswer } from './once';
import { guestAgain, guestOf, passwordOf } from './people';
import { MemoryBudget } from './memoryBudget';
import { appOrigin, HttpError, json, parseJsonBody, type Page, type Reply, type Request } from './serve';
import { beginSession, endDeviceSessions, isOwnDevice, rememberCall, sessionOf, type Session } from './sessions';

const largest = 50_000_000;
const largestForm = 10_000;
/** The app sends a few hundred. */
const mostObjects = 5000;
/** In letters: a session keeps its user for as long as it lasts. */
const longestUser = 5000;

/** The city's answer to one request. */
export async function answer(incoming: IncomingMessage, outgoing: ServerResponse) {
  const headers: Record<string, string> = {
    ...(appOrigin && {
      'access-control-allow-origin': appOrigin,
      'access-control-allow-headers': incoming.headers['access-control-request-headers'] ?? '',
      'access-control-expose-headers': 'date',
    }),
    'content-security-policy': `frame-ancestors 'self' ${appOrigin ?? ''}`,
    'x-content-type-options': 'nosniff',
    date: clock.now().toUTCString(),
  };
  let reply: Reply;
  try {
    reply = incoming.method === 'OPTIONS' ? { body: '' } : await replyTo(await read(incoming));
  } catch (error) {
    const isRefused = error instanceof HttpError;
    if (!isRefused) console.error(incoming.url?.split('?')[0], error);
    reply = json({}, isRefused ? error.status : 500);
  }
  reply = await compressed(reply, String(incoming.headers['accept-encoding'] ?? ''));
  const { status = 200, type = 'text/html; charset=utf-8', body } = reply;
  outgoing.writeHead(status, { 'content-type': type, ...headers, ...reply.headers }).end(body);
}

/** How much has come of each request that is still being sent: whoever stops in the middle keeps nobody out. */
const coming = new Map<IncomingMessage, number>();
const budget = new MemoryBudget(10 * largest, () => Array.from(coming, ([incoming, size]) => ({ size, forget: () => incoming.destroy() })));
async function bodyOf(incoming: IncomingMessage) {
  const parts: Buffer[] = [];
  let size = 0;
  try {
    for await (const part of incoming) {
      size += part.length;
      if (size > largest) throw new HttpError(413);
      coming.set(incoming, size);
      budget.add(part.length);
      parts.push(part);
    }
    return Buffer.concat(parts);
  } finally {
    coming.delete(incoming);
  }
}

async function read(incoming: IncomingMessage): Promise<Request> {
  const body = await bodyOf(incoming);
  const origin = `http://${incoming.headers.host ?? 'localhost'}`;
  const { pathname, searchParams } = addressed(incoming.url, origin);
  const isForm = incoming.headers['content-type']?.startsWith('application/x-www-form-urlencoded');
  if (isForm && body.length > largestForm) throw new HttpError(413);
  return {
    path: pathname,
    query: searchParams,
    form: new URLSearchParams(isForm ? body.toString() : ''),
    method: incoming.method ?? 'GET',
    headers: incoming.headers,
    body,
    origin,
    isLocal: [incoming.socket.remoteAddress ?? '', new URL(origin).hostname].every(name => local.test(name)),
  };
}
/** This computer; also by the name that was asked for, because another site's name can be made to lead here. */
const local = /^(localhost|(::ffff:)?127\.0\.0\.1|\[?::1\]?)$/;

function addressed(address = '/', origin: string) {
  if (!URL.canParse(address, origin)) throw new HttpError(400);
  const { pathname, searchParams } = new URL(address, origin);
  try {
    return { pathname: decodeURIComponent(pathname), searchParams };
  } catch {
    return { pathname, searchParams }; // a damaged link still opens the app
  }
}

async function replyTo(request: Request): Promise<Reply> {
  const { path, method } = request;
  const { authorization = '', 'call-number': number } = request.headers as Record<string, string | undefined>;
  const session = sessionOf(authorization);
  const languageCode = request.headers['accept-language'] === 'ar' ? 'ar_AE' : 'en_US';

  if (path === '/session') return json(introduce(sessionFor(parseJsonBody(request), languageCode, session)));
  if (path === '/settings') return { ...json(settings), headers: { 'cache-control': 'max-age=60' } };
  const isForApp = path === '/sign-in' || path === '/sign-out' || path === '/synchronise' || path.startsWith('/call/');
  if (isForApp) {
    if (session) session.languageCode = languageCode;
    const before = number && answered(authorization, number);
    if (before) return before;
    if (!session) return json({}, sessionForgotten);
    return number ? keepAnswer(authorization, number, () => serveApp(request, session)) : serveApp(request, session);
  }
  const page = pages[path] ?? pageBelow(path);
  if (page) {
    const made = await page(request);
    return typeof made === 'string' ? { body: made } : made;
  }
  return method === 'GET' || method === 'HEAD' ? file(path) : json({}, 404);
}
function serveApp(request: Request, session: Session) {
  const { path } = request;
  if (path === '/sign-in') return signIn(session, parseJsonBody(request));
  if (path === '/sign-out') return signOut(session);
  if (path === '/synchronise') return exchange(session, request, () => synchronised(session));
  return call(session, path.slice('/call/'.length), request);
}
const pageBelow = (path: string): Page | undefined =>
  Object.entries(pages).find(([pattern]) => pattern.endsWith('*') && path.startsWith(pattern.slice(0, -1)))?.[1];

/** Each opening of the app has a session of its own: a second one on the same device has other objects at hand. */
function sessionFor({ id, key, user }: Record<string, unknown>, languageCode: string, before?: Session) {
  if (!isOwnDevice(id, key)) throw new HttpError(403);
  return beginSession(id, before?.device === id ? before.person : guestAgain(id, user), languageCode);
}

/** Tells the app who it is talking for. */
const introduce = ({ token, person, languageCode, peer, user }: Session) => ({
  token,
  roles: person?.roles ?? ['Anonymous'],
  languageCode,
  settings,
  secrets,
  packet: peer.pack(user ?? null),
});

/** The passwords are no secret: what counts is that the server has just named this very user to this very session. */
function signIn(session: Session, { name, password, chosen }: Record<string, unknown>): Reply {
  const { named, device, person, languageCode } = session;
  session.named = undefined;
  if (!named || named.name !== name || passwordOf(named, secrets) !== password) return json({}, 401);
  if (named !== (person ?? guestOf(device))) endDeviceSessions(device); // else an answer that is lost would sign the person out
  const isChosen = chosen === 'en_US' || chosen === 'ar_AE'; // on this device, for whoever signs in there
  if (isChosen && !named.about.IsAnonymous) named.languageCode = chosen;
  return json(introduce(beginSession(device, named, isChosen ? chosen : (named.languageCode ?? languageCode))));
}
/** The device's guest, who comes next, goes on in the language of whoever leaves. */
function signOut({ device, languageCode }: Session): Reply {
  endDeviceSessions(device);
  return json(introduce(beginSession(device, undefined, languageCode)));
}

async function call(session: Session, name: string, request: Request): Promise<Reply> {
  const action = actions[name];
  if (!action) {
    console.error(`There is no server action ${name}`);
    return json({}, 404);
  }
  return exchange(session, request, parameters => action(parameters, session));
}
/** What came in travels back too, and so does the session's user: an action may have changed them. */
async function exchange(session: Session, request: Request, act: (given: unknown) => unknown) {
  const given = received(session, parseJsonBody(request));
  const there = reachableObjects([given, session.user]);
  const value = await act(given);
  const { value: answer, ...rest } = session.peer.pack([value, given, session.user], there);
  const reply = json({ ...rest, value: (answer as unknown[])[0] });
  const letters = request.body.length + reply.body.length;
  rememberCall(session, [given, value], letters + 2000 * reachableObjects([given, value]).size); // an object takes more room than its letters
  return reply;
}
function received(session: Session, packet: Packet) {
  if (packet.objects?.length > mostObjects) throw new HttpError(413);
  try {
    const user = packet.objects.filter(([id]) => id === session.person?.id);
    if (JSON.stringify(user).length > longestUser) throw new Error('No app tells that much of its user');
    return session.peer.unpack(packet, { strictly: true });
  } catch (error) {
    if (error instanceof Missing) throw new HttpError(objectMissing);
    console.error('Refused:', (error as Error).message);
    throw new HttpError(400);
  }
}

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.txt': 'text/plain',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
  '.ico': 'image/x-icon',
};
/** A file of the browser version; any other path is a link into the app. */
async function file(path: string): Promise<Reply> {
  const name = Object.hasOwn(types, extname(path)) ? normalize(path) : '/index.html';
  try {
    const body = await readFile(join(process.env.BUILD ?? 'dist', name));
    const isHashed = /[.-][0-9a-f]{16,}\./.test(name);
    return { body, type: types[extname(name)], headers: { 'cache-control': isHashed ? 'max-age=31536000, immutable' : 'no-cache' } };
  } catch {
    return json({}, 404);
  }
}
