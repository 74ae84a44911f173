/*
 * Draws a pressable element in the browser: a real button for that role, else a div that is given
 * focus and keys here. Pointer events only drive the pressed look; click, or type on a div, calls
 * press.
 */
import { useState, type KeyboardEvent, type MouseEvent } from 'react';
import { StyleSheet } from 'react-native';
import { raw, resolve } from './plain.web';
import { down, type TouchProps } from './TouchProps';

const { touchable } = StyleSheet.create({ touchable: { cursor: 'pointer', touchAction: 'manipulation' } as object });
/**
 * Space presses a div only in these roles; in others, such as a link, Enter alone does.
 */
const pressedBySpace = ['tab', 'menuitem'];

/** An element of the browser's own: React Native's would be drawn anew for each hover, focus and press. */
export function Touch({ role, press, style, children, ...told }: TouchProps) {
  const [isDown, setDown] = useState(false);
  const [className, inline] = resolve([raw, touchable, style, isDown && down], {});
  const lift = () => setDown(false);
  const shared = {
    ...told,
    role,
    className,
    style: inline,
    onClick(event: MouseEvent) {
      event.stopPropagation(); // from a control that stands inside another
      press();
    },
    onPointerDown: () => setDown(true),
    onPointerUp: lift,
    onPointerLeave: lift,
    onPointerCancel: lift,
  };
  // The browser itself turns Enter and Space on a button into a click, so a key handler here would
  // press twice.
  if (role === 'button') return <button type="button" {...shared}>{children}</button>;
  function type(event: KeyboardEvent) {
    const isPress = event.key === 'Enter' || (event.key === ' ' && pressedBySpace.includes(role!));
    // A key pressed in an element inside bubbles up to here and must not press this one too.
    if (!isPress || event.target !== event.currentTarget) return;
    event.preventDefault();
    press();
  }
  return <div tabIndex={0} {...shared} onKeyDown={type}>{children}</div>;
}
