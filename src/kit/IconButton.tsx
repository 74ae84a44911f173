import type { Pair } from '../runtime/language';
import { look } from '../theme';
import type { IconName } from '../theme/icons';
import { Icon } from './Icon';
import { Tap, type TapProps } from './Tap';

interface Props extends Omit<TapProps, 'children' | 'look'> {
  icon: IconName;
  label: Pair;
  directional?: boolean;
  filled?: boolean;
  /** Without a ground: in a list, where each row has several. */
  plain?: boolean;
}

/** A control of nothing but an icon that everybody knows. */
export const IconButton = ({ icon, directional, filled, plain, ...tap }: Props) => {
  const classes = `iconButton ${tap.disabled ? 'iconButtonOff' : tap.pressed ? 'iconButtonPressed' : plain ? 'iconButtonPlain' : ''}`;
  return (
    <Tap {...tap} look={classes}>
      <Icon name={icon} size={22} color={look(classes).icon?.color as string} directional={directional} filled={filled} />
    </Tap>
  );
};
