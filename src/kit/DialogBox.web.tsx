import { useLayoutEffect, useRef, type KeyboardEvent } from 'react';
import { View } from 'react-native';
import { controls as focusable, goTo, placeNow } from '../runtime/screens/focus';
import { guardLastPress } from '../runtime/screens/press';
import { look } from '../theme';
import type { DialogBoxProps } from './DialogBox';
import { useReadyForTaps } from './useReadyForTaps';

/** A box that has just opened over the screen: it takes the focus, keeps it, and gives it back when it closes. */
export function DialogBox({ role, label, look: classes = '', children }: DialogBoxProps) {
  const box = useRef<View>(null);
  const isReady = useReadyForTaps() || role === 'dialog'; // whoever taps on while the city thinks answers nothing unread
  const find = () => {
    const element = box.current as unknown as HTMLElement;
    return { element, controls: [...element.querySelectorAll<HTMLElement>(focusable)] };
  };
  useLayoutEffect(() => {
    const before = placeNow();
    const { element, controls } = find();
    const first = role === 'alertdialog' ? controls.at(-1) : controls.find(control => control.ariaChecked === 'true');
    (first ?? element).focus({ preventScroll: true });
    guardLastPress();
    return () => {
      const now = placeNow();
      goTo(now.includes(element) ? before : now); // a page that opened beneath has a place of its own already
      guardLastPress();
    };
  }, [role]);

  const stay = (event: KeyboardEvent) => {
    if (event.key !== 'Tab') return;
    const { element, controls } = find();
    const leaves = event.shiftKey ? [controls[0], element] : [controls.at(-1)];
    if (!leaves.includes(document.activeElement as HTMLElement)) return;
    event.preventDefault();
    (event.shiftKey ? controls.at(-1) : controls[0])?.focus();
  };
  return (
    <View
      ref={box}
      role={role as 'alert'}
      aria-label={label}
      aria-modal
      tabIndex={-1}
      style={[look(classes).container, noRing, !isReady && untouchable]}
      {...({ onKeyDown: stay } as object)}
    >
      {children}
    </View>
  );
}
const noRing = { outlineStyle: 'none' } as object;
const untouchable = { pointerEvents: 'none' } as const;
