import { Platform } from 'react-native';

/** The phone that the app runs on. */
export const phoneOS: 'ios' | 'android' = Platform.OS === 'ios' ? 'ios' : 'android';
export const isBrowser = false;
