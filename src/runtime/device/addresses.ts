import { Linking } from 'react-native';
import type { Pair } from '../language';
import { log } from '../log';
import { message } from '../screens/messages';
import { fullAddress } from '../server/connection';
import { isRefused, withFreshTap } from './freshTap';
import { scheme } from './links';
import { isBrowser } from './platform';

const usual = ['http:', 'https:', 'mailto:', 'tel:', `${scheme}:`];

/** An address from outside is data: it opens only when it is one of the kinds that a person expects, or that the caller names. */
function isAllowed(address: string | undefined, alsoAllowed: readonly string[] = []): address is string {
  const kind = /^[a-z][a-z0-9+.-]*:/i.exec(address?.trim() ?? '')?.[0].toLowerCase();
  return !!kind && (usual.includes(kind) || alsoAllowed.includes(kind));
}

/** A page of the web, or of the app's own server. */
export const isWebPage = (address?: string): address is string => /^https?:/i.test(fullAddress(address ?? ''));

/** Opens a page, a phone call, a mail or another app. Answers whether it could, or the person knows why not. */
export async function openAddress(given: string | undefined, alsoAllowed?: readonly string[]): Promise<boolean> {
  const address = given && fullAddress(given.trim());
  if (!isAllowed(address, alsoAllowed)) {
    log.warning('An address was not opened');
    return false;
  }
  if (isBrowser && !isAllowed(address)) return false; // a browser can't tell whether it has opened another app
  try {
    await (isBrowser && isWebPage(address) ? openWindow(address) : Linking.openURL(address));
    return true;
  } catch (error) {
    if (isRefused(error)) {
      await message(noWindow);
      return true;
    }
    log.warning('An address could not be opened'); // the error would name it, with the key that it may hold
    return false;
  }
}
const openWindow = (address: string) =>
  withFreshTap(
    () => {
      const opened = window.open(address, '_blank'); // "noopener" would keep back whether it came
      if (!opened) throw new DOMException('No window came', 'NotAllowedError');
      opened.opener = null;
    },
    ['The page is ready.', 'الصفحة جاهزة.'],
    ['Open', 'فتح'],
  );
const noWindow: Pair = [
  'This browser opens no new window. Please allow it to, or open the app in another browser.',
  'لا يفتح هذا المتصفح نافذة جديدة. يرجى السماح له بذلك، أو فتح التطبيق في متصفح آخر.',
];

/** For an address that is to lead to a page and nowhere else. */
export const openPage = async (address: string | undefined) => !!address && isWebPage(address) && openAddress(address);
/** Dials only the digits and the "+" of a number. */
export const dial = (number = '') => openAddress(`tel:${number.replace(/[^0-9+]/g, '')}`);
/** Begins a mail to somebody. */
export const writeTo = (mail = '') => openAddress(`mailto:${encodeURIComponent(mail).replace('%40', '@')}`);
