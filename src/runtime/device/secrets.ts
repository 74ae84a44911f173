import * as SecureStore from 'expo-secure-store';

/** What the phone keeps under lock: the session's token and the device's own key. */
export const secrets = {
  get: async (key: string) => (await SecureStore.getItemAsync(key)) ?? undefined,
  set: (key: string, value: string) => SecureStore.setItemAsync(key, value),
  remove: (key: string) => SecureStore.deleteItemAsync(key),
};
