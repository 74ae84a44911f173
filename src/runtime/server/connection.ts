import { keepTime } from '../clock';
import { secrets } from '../device/secrets';
import { language } from '../language';

/** In the browser the app and its server share an origin; a phone is told the address when the app is built. */
const serverAddress = process.env.EXPO_PUBLIC_SERVER ?? '';
/** A setting may name a page of the app's own server by its path alone. */
export const fullAddress = (address: string) =>
  address.startsWith('/') ? (serverAddress || (globalThis.location?.origin ?? '')) + address : address;

let token: string | undefined;
export const keptToken = () => secrets.get('token');
export const readToken = async () => void (token = await keptToken());
export const tokenNow = () => token;
export const forgetToken = () => secrets.remove('token');
export async function keepToken(fresh: string) {
  token = fresh;
  await secrets.set('token', fresh);
}

/** Shows the app's own server whose request it is; other addresses are told nothing. */
export const asSession = (address: string, by = token) => (by && /^\/(?!\/)/.test(address) ? { authorization: `Bearer ${by}` } : undefined);

/** The server answered, but refused. */
export class ResponseError extends Error {
  constructor(
    path: string,
    readonly status: number,
  ) {
    super(`${path}: ${status}`);
  }
}

const patience = { usual: 30_000, upload: 120_000, repeated: 10_000 };
const uploadSize = 20_000;

/** Gives up a request that takes longer than a person would wait. */
export async function withTimeout<T>(request: (signal: AbortSignal) => Promise<T>, time = patience.usual): Promise<T> {
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), time);
  try {
    return await request(stop.signal);
  } finally {
    clearTimeout(timer);
  }
}

const networkChange = () => new Promise(passed => setTimeout(passed, 500));

/** What the city tells anybody. A browser has asked for it while the scripts were on their way: see run/opening.js. */
export function citySettings(): Promise<Record<string, string>> {
  const ask = (time: number) =>
    withTimeout(async signal => {
      const response = await fetch(`${serverAddress}/settings`, { signal });
      if (!response.ok) throw new ResponseError('/settings', response.status);
      return response.json();
    }, time);
  return ask(patience.usual - patience.repeated).catch(() => networkChange().then(() => ask(patience.repeated)));
}

/**
 * One question to the server; no answer in time is a failure. An answer can get lost after the server has done its work:
 * the question is repeated once under the same number, and the server answers as it did the first time.
 */
export async function post(path: string, body: unknown, by?: string): Promise<any> {
  const text = JSON.stringify(body);
  const number = Math.random().toString(36).slice(2);
  const headers = { 'content-type': 'application/json', 'accept-language': language.code, 'call-number': number, ...asSession(path, by) };
  const ask = (time: number) =>
    withTimeout(async signal => {
      const response = await fetch(serverAddress + path, { method: 'POST', headers, body: text, signal });
      keepTime(response.headers.get('date'));
      if (!response.ok) throw new ResponseError(path, response.status);
      return response.json();
    }, time);

  const end = Date.now() + (text.length > uploadSize ? patience.upload : patience.usual);
  try {
    return await ask(end - Date.now() - patience.repeated);
  } catch (error) {
    if (error instanceof ResponseError) throw error;
  }
  await networkChange();
  return ask(Math.max(end - Date.now(), patience.repeated));
}
