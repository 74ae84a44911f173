import { Keyboard } from 'react-native';

/** Tells whenever the keyboard on the screen comes up or goes, until the returned function is called. */
export function followKeyboard(onChange: (isUp: boolean) => void) {
  const listening = [
    Keyboard.addListener('keyboardDidShow', () => onChange(true)),
    Keyboard.addListener('keyboardDidHide', () => onChange(false)),
  ];
  return () => listening.forEach(listener => listener.remove());
}
