import { reportError, startFlow } from '../flow';
import { followLinks, openingLink } from './linkSource';

/** The app's own scheme. */
export const scheme = 'cityservices';

type Handler = (URL: string) => unknown;
let take: (handle: Handler) => void;
/** Known when the start-up is over: a link that comes sooner waits for it. */
const handler = new Promise<Handler>(known => (take = known));

/** Whoever has just paid, signed in or followed a link is told when it fails. */
async function serve(handle: Handler, URL: string) {
  try {
    await handle(URL);
  } catch (error) {
    reportError(error, 'Failed handle deeplink call');
  }
}
export async function receiveLink(URL: string) {
  const handle = await handler;
  await startFlow(() => serve(handle, URL));
}
followLinks(receiveLink);

/** Serves the link that opened the app, once, and every later one. */
export async function registerLinks(handle: Handler) {
  const opening = await openingLink();
  take(handle);
  if (opening) await serve(handle, opening);
}
