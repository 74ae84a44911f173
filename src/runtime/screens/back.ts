import { BackHandler } from 'react-native';
import { back, isHeld, stack } from './stack';

export function followBack() {
  const listening = BackHandler.addEventListener('hardwareBackPress', () => {
    if (stack.length === 1 && !isHeld()) return false; // leaves the app
    back();
    return true;
  });
  return () => listening.remove();
}
