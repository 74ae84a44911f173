import { Linking } from 'react-native';

let isRead = false;
/** The link that opened the app, once. */
export async function openingLink() {
  const link = isRead ? undefined : await Linking.getInitialURL();
  isRead = true;
  return link ?? undefined;
}
export const followLinks = (receive: (URL: string) => unknown) => void Linking.addEventListener('url', ({ url }) => receive(url));
