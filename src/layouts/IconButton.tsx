/*
 * Wraps an icon in a `Tap` and passes all other `Tap` properties through, with a look that follows
 * its state.
 */
import { Icon, Tap } from '../kit';
import type { TapProps } from '../kit/Tap';
import type { Pair } from '../runtime';
import { look } from '../theme';
import type { IconName } from '../theme/icons';

interface Props extends Omit<TapProps, 'children' | 'look'> {
  icon: IconName;
  label: Pair;
  directional?: boolean;
}

/** A control of nothing but an icon that everybody knows. */
export const IconButton = ({ icon, directional, ...tap }: Props) => {
  // Disabled wins over pressed. `Tap` and the icon's colour both use this string, so they change
  // together.
  const classes = `iconButton ${tap.disabled ? 'iconButtonOff' : tap.pressed ? 'iconButtonPressed' : ''}`;
  return (
    <Tap {...tap} look={classes}>
      <Icon name={icon} size={22} color={look(classes).icon?.color as string} directional={directional} />
    </Tap>
  );
};
