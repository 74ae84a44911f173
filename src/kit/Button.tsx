import type { Pair } from '../runtime/language';
import { look } from '../theme';
import type { IconName } from '../theme/icons';
import { Icon } from './Icon';
import { Tap, type TapProps } from './Tap';
import { Text } from './Text';

interface Props extends Omit<TapProps, 'children' | 'holdsControls'> {
  text: Pair | string;
  icon?: IconName;
}

export const Button = ({ text, icon, look: classes = 'btn', ...tap }: Props) => {
  const { icon: iconLook, settings } = look(`Button ${classes}`);
  return (
    <Tap {...tap} look={`Button ${classes}`}>
      {icon && <Icon name={icon} size={settings.size} color={iconLook?.color as string} />}
      <Text look={`Button ${classes}`} part="caption" text={text} />
    </Tap>
  );
};
