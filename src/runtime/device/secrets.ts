import * as SecureStore from 'expo-secure-store';
import { lasting } from './lasting';

/** A phone that is just being unlocked refuses for a moment. */
async function read(key: string, tries = 3): Promise<string | null> {
  try {
    return await SecureStore.getItemAsync(key);
  } catch (error) {
    if (tries === 1) throw error;
    await new Promise(passed => setTimeout(passed, 200));
    return read(key, tries - 1);
  }
}

/** What the phone keeps under lock: the session's token and the device's own key. */
export const secrets = lasting({
  read,
  write: (key, value) => SecureStore.setItemAsync(key, value),
  remove: key => SecureStore.deleteItemAsync(key),
});
