import { Keyboard } from 'react-native';

/** Tells whenever the keyboard on the screen comes up or goes, until the returned function is called. */
export function followKeyboard(told: (isUp: boolean) => void) {
  const listening = [Keyboard.addListener('keyboardDidShow', () => told(true)), Keyboard.addListener('keyboardDidHide', () => told(false))];
  return () => listening.forEach(listener => listener.remove());
}
