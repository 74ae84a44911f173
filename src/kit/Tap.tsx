import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { say, type Pair } from '../runtime/language';
import type { Screen } from '../runtime/screens/stack';
import { session, type Role } from '../runtime/server/session';
import { look } from '../theme';
import { Touchable } from './Touchable';
import { useFlow } from './useFlow';

export interface TapProps {
  /** Runs for each tap, handed the screen that the control stands on. A tap while it runs does nothing. */
  run: (here: Screen) => unknown;
  /** The spoken name, where the content doesn't say it. */
  label?: Pair;
  look?: string;
  /** For whom the control is, when it isn't for everyone. */
  roles?: Role[];
  /** Whether other controls stand inside: a browser would press this one for a blank typed in a field. */
  holdsControls?: boolean;
  role?: 'button' | 'link' | 'tab' | 'menuitem';
  selected?: boolean;
  /** Stays in its place, but a tap does nothing. */
  disabled?: boolean;
  /** Whether it is the choice that holds now. */
  pressed?: boolean;
  /** Whether what it unfolds is open. */
  expanded?: boolean;
  children?: ReactNode;
}

export const Tap = observer(
  ({
    run,
    label,
    look: classes = '',
    roles,
    holdsControls,
    role = 'button',
    selected,
    disabled,
    pressed,
    expanded,
    children,
  }: TapProps) => {
    const { begin, isBusy } = useFlow(run);
    if (roles && !roles.some(allowed => session.roles.includes(allowed))) return null;
    const tapped = () => {
      if (!disabled) begin();
    };
    return (
      <Touchable
        role={holdsControls ? undefined : (role as 'button')}
        aria-label={label && say(label)}
        aria-busy={isBusy}
        aria-selected={selected}
        aria-disabled={disabled}
        aria-expanded={expanded}
        aria-pressed={pressed}
        style={look(classes).container}
        onPress={tapped}
      >
        {children}
      </Touchable>
    );
  },
);
