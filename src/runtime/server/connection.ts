import { secrets } from '../device/secrets';

/** In the browser the app and its server share an origin; a phone is told the address when the app is built. */
export const serverAddress = process.env.EXPO_PUBLIC_SERVER ?? '';
/** A setting may name a page of the app's own server by its path alone. */
export const fullAddress = (address: string) => (address.startsWith('/') ? (serverAddress || (globalThis.location?.origin ?? '')) + address : address);

let token: string | undefined;
export const readToken = async () => void (token = await secrets.get('token'));
export const hasToken = () => !!token;
export const tokenNow = () => token;
export async function keepToken(fresh: string) {
  token = fresh;
  await secrets.set('token', fresh);
}

/** The server answered, but refused. */
export class Refused extends Error {
  constructor(
    path: string,
    readonly status: number,
  ) {
    super(`${path}: ${status}`);
  }
}
export const sessionForgotten = 440;

const patience = { usual: 30_000, upload: 120_000 };
const uploadSize = 200_000;

/** One question to the server; no answer in time is a failure. */
export async function post(path: string, body: unknown): Promise<any> {
  const text = JSON.stringify(body);
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), text.length > uploadSize ? patience.upload : patience.usual);
  try {
    const response = await fetch(serverAddress + path, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...(token && { authorization: `Bearer ${token}` }) },
      body: text,
      signal: stop.signal,
    });
    if (!response.ok) throw new Refused(path, response.status);
    return await response.json();
  } finally {
    clearTimeout(timer);
  }
}
