/*
 * Shows a labelled modal box that takes touches only once `useReadyForTaps` allows it.
 */
import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { AccessibilityInfo, View } from 'react-native';
import { look } from '../theme';
import { useReadyForTaps } from './useReadyForTaps';

export interface DialogBoxProps {
  role: 'alertdialog' | 'dialog';
  label: string;
  look?: string;
  children: ReactNode;
}

/** A box that has just opened over the screen: the screen reader goes there. */
export function DialogBox({ role, label, look: classes = '', children }: DialogBoxProps) {
  const box = useRef<View>(null);
  const taps = { pointerEvents: useReadyForTaps() ? 'auto' : 'none' } as const;
  // The empty list makes this run on mounting only, so redrawing the children doesn't pull the
  // screen reader back to the box.
  useLayoutEffect(() => {
    if (box.current) AccessibilityInfo.sendAccessibilityEvent(box.current, 'focus');
  }, []);
  return (
    <View ref={box} role={role} aria-label={label} aria-modal style={[look(classes).container, taps]}>
      {children}
    </View>
  );
}
