import { setting } from '../runtime';
import { openAddress } from '../runtime/device/addresses';

/** Opens the messenger, with a chat that begins with this number. */
export const writeByMessenger = (number = '') => openAddress(`${setting('Main.MESSENGER_SEND_URL')}${encodeURIComponent(number)}`);
