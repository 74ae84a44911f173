import * as SecureStore from 'expo-secure-store';
import { lasting } from './lasting';

/** What the phone keeps under lock: the session's token and the device's own key. */
export const secrets = lasting({
  read: key => SecureStore.getItemAsync(key),
  write: (key, value) => SecureStore.setItemAsync(key, value),
  remove: key => SecureStore.deleteItemAsync(key),
});
