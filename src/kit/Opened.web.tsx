/*
 * Draws a dialog in the browser and looks after the keyboard focus: mounting moves it inside, stay
 * keeps Tab going round within the box, and unmounting returns it to the element that had it
 * before.
 */
import { useLayoutEffect, useRef, type KeyboardEvent, type ReactNode } from 'react';
import { View } from 'react-native';
import { look } from '../theme';

interface Props {
  role: 'alertdialog' | 'dialog';
  label: string;
  look?: string;
  children: ReactNode;
}

const focusable = 'button, input, textarea, select, a[href], [tabindex="0"]';

/** A box that has just opened over the screen: it takes the focus, keeps it, and gives it back when it closes. */
export function Opened({ role, label, look: classes = '', children }: Props) {
  const box = useRef<View>(null);
  useLayoutEffect(() => {
    const before = document.activeElement as HTMLElement | null;
    const element = box.current as unknown as HTMLElement;
    // The last control gets the focus; without any, the box itself does, which its tabIndex of -1
    // allows.
    ([...element.querySelectorAll<HTMLElement>(focusable)].at(-1) ?? element).focus({ preventScroll: true });
    return () => before?.focus({ preventScroll: true });
  }, []);

  const stay = (event: KeyboardEvent) => {
    if (event.key !== 'Tab') return;
    // Looked up at each Tab, since the controls may have changed since the box opened.
    const controls = [...(box.current as unknown as HTMLElement).querySelectorAll<HTMLElement>(focusable)];
    const leaves = event.shiftKey ? controls[0] : controls.at(-1);
    // Between the ends the browser moves the focus by itself. Only Tab on the last control or
    // Shift+Tab on the first is turned round.
    if (document.activeElement !== leaves) return;
    event.preventDefault();
    (event.shiftKey ? controls.at(-1) : controls[0])?.focus();
  };
  return (
    <View ref={box} role={role as 'alert'} aria-label={label} aria-modal tabIndex={-1} style={look(classes).container} {...({ onKeyDown: stay } as object)}>
      {children}
    </View>
  );
}
