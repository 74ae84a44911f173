/*
 * Sends the phone's back button to the stack until the returned function is called.
 */
import { BackHandler } from 'react-native';
import { back, isBlocked, stack } from './stack';

export function followBack() {
  const listening = BackHandler.addEventListener('hardwareBackPress', () => {
    // A blocked last screen still goes through back().
    if (stack.length === 1 && !isBlocked()) return false; // leaves the app
    back();
    return true;
  });
  return () => listening.remove();
}
