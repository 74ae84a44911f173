import { log } from '../log';

export const scheme = 'cityservices';

type Handler = (URL: string) => unknown;
let handler: Handler | undefined;

export async function receiveLink(URL: string) {
  try {
    await handler?.(URL);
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
  handler = handle;
}
