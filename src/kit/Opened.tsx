/*
 * Draws a dialog on a phone and sends the screen reader to it; touches on it count only once
 * useReady gives true.
 */
import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { AccessibilityInfo, View } from 'react-native';
import { look } from '../theme';
import { useReady } from './useReady';

export interface OpenedProps {
  role: 'alertdialog' | 'dialog';
  label: string;
  look?: string;
  children: ReactNode;
}

/** A box that has just opened over the screen: the screen reader goes there. */
export function Opened({ role, label, look: classes = '', children }: OpenedProps) {
  const box = useRef<View>(null);
  const taps = { pointerEvents: useReady() ? 'auto' : 'none' } as const;
  // The empty list limits this to the first time: drawing the box again doesn't pull the screen
  // reader back to it.
  useLayoutEffect(() => {
    if (box.current) AccessibilityInfo.sendAccessibilityEvent(box.current, 'focus');
  }, []);
  return (
    <View ref={box} role={role} aria-label={label} aria-modal style={[look(classes).container, taps]}>
      {children}
    </View>
  );
}
