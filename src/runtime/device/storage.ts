import AsyncStorage from '@react-native-async-storage/async-storage';

/** The device's key-value storage: texts under keys. */
export const storage = {
  get: async (key: string) => (await AsyncStorage.getItem(key)) ?? undefined,
  has: async (key: string) => (await AsyncStorage.getItem(key)) !== null,
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: string) => AsyncStorage.removeItem(key),
};
