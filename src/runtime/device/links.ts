import { Linking } from 'react-native';
import { log } from '../log';

/** The app's own scheme. */
export const scheme = 'cityservices';

type Handler = (URL: string) => unknown;
let handler: Handler | undefined;
let isOpened = false;

/** Hands a link to the app's one handler; a later link that fails disturbs nobody. */
export async function receiveLink(URL: string) {
  try {
    await handler?.(URL);
  } catch (error) {
    log.error('Failed handle deeplink call', error);
  }
}

/** Serves the link that opened the app, once, and then every later one. */
export async function registerLinks(handle: Handler) {
  const isFirst = !handler;
  const opening = isOpened ? null : await Linking.getInitialURL();
  isOpened = true;
  if (opening) await handle(opening);
  handler = handle;
  if (isFirst) Linking.addEventListener('url', ({ url }) => void receiveLink(url));
}
