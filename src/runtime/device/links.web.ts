import { log } from '../log';

export const scheme = 'cityservices';

type Handler = (URL: string) => unknown;
let take: (handle: Handler) => void;
/** Known when the start-up is over: a link that comes sooner waits for it. */
const handler = new Promise<Handler>(known => (take = known));

export async function receiveLink(URL: string) {
  try {
    const handle = await handler;
    await handle(URL);
  } catch (error) {
    log.error('Failed handle deeplink call', error);
  }
}

/** In the browser the app is opened by a link as any page is: by a path behind its address. */
export async function registerLinks(handle: Handler) {
  const { href, pathname } = location;
  if (pathname !== '/') {
    history.replaceState(history.state, '', '/');
    await handle(href);
  }
  take(handle);
}
