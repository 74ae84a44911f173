import { useState, type KeyboardEvent, type MouseEvent } from 'react';
import { StyleSheet } from 'react-native';
import { raw, resolve } from './plain.web';
import { down, type TouchableProps } from './TouchableProps';

const { touchable } = StyleSheet.create({ touchable: { cursor: 'pointer', touchAction: 'manipulation' } as object });

/** An element of the browser's own: React Native's would be drawn anew for each hover, focus and press. */
export function Touchable({ role, onPress, style, children, ...rest }: TouchableProps) {
  const [isDown, setDown] = useState(false);
  const [className, inline] = resolve([raw, touchable, style, isDown && down], {});
  const lift = () => setDown(false);
  const shared = {
    ...rest,
    role,
    className,
    style: inline,
    onClick(event: MouseEvent) {
      event.stopPropagation(); // from a control that stands inside another
      onPress();
    },
    onPointerDown: () => setDown(true),
    onPointerUp: lift,
    onPointerLeave: lift,
    onPointerCancel: lift,
  };
  if (role === 'button')
    return (
      <button type="button" tabIndex={0} {...shared}>
        {children}
      </button>
    );
  function type(event: KeyboardEvent) {
    const isPress = event.key === 'Enter' || (event.key === ' ' && role && role !== 'link');
    if (!isPress || event.target !== event.currentTarget) return; // a blank typed in a field inside presses nothing
    event.preventDefault();
    onPress();
  }
  return (
    <div tabIndex={0} {...shared} onKeyDown={type}>
      {children}
    </div>
  );
}
