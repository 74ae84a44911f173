import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { BeneathProps } from './Beneath';
import { putOutOfReach } from './focus';

const moment = 300;

/** What lies beneath something else: neither keyboard nor screen reader reaches it while it is covered. */
export function Beneath({ isCovered, style, children }: BeneathProps) {
  const part = useRef<View>(null);
  useLayoutEffect(() => {
    if (!isCovered) return;
    const element = part.current as unknown as HTMLElement;
    let giveBack = () => {};
    const cover = () => void (giveBack = putOutOfReach(element));
    // Who is typing goes on until the cover can be seen: quick steps must not close a phone's keyboard.
    const isTyping = document.activeElement?.matches('input, textarea') && element.contains(document.activeElement);
    const timer = isTyping ? setTimeout(cover, moment) : void cover();
    return () => {
      clearTimeout(timer);
      giveBack();
    };
  }, [isCovered]);
  return (
    <View ref={part} style={style}>
      {children}
    </View>
  );
}
