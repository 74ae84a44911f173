import AsyncStorage from '@react-native-async-storage/async-storage';
import { lasting } from './lasting';

/** The device's key-value storage: texts under keys. It never fails. */
export const storage = lasting({
  read: key => AsyncStorage.getItem(key),
  write: (key, value) => AsyncStorage.setItem(key, value),
  remove: key => AsyncStorage.removeItem(key),
});
