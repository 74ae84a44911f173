import { Platform } from 'react-native';

/** The system of the phone that the app runs on. */
export const phoneOS: 'ios' | 'android' = Platform.OS === 'ios' ? 'ios' : 'android';
export const isBrowser = false;
