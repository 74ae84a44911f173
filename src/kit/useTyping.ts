import { useEffect, useState } from 'react';
import { followKeyboard } from '../runtime/device/keyboard';

/** Whether the keyboard is on the screen. */
export function useTyping() {
  const [isTyping, setTyping] = useState(false);
  useEffect(() => followKeyboard(setTyping), []);
  return isTyping;
}
