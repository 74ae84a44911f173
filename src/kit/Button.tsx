/*
 * Draws a tappable caption, with an icon before it in the same row where one is given.
 */
import type { Pair } from '../runtime/language';
import { look } from '../theme';
import type { IconName } from '../theme/icons';
import { Row } from './Container';
import { Icon } from './Icon';
import { Tap, type TapProps } from './Tap';
import { Text } from './Text';

interface Props extends Omit<TapProps, 'children' | 'holdsControls'> {
  text: Pair | string;
  icon?: IconName;
}

export const Button = ({ text, icon, look: given = 'btn', ...tap }: Props) => {
  // One string styles both the tap and its caption: a disabled button without a look of its own
  // gets 'Button btn btnDisabled'.
  const classes = `Button ${given}${tap.disabled ? ' btnDisabled' : ''}`;
  const { icon: iconLook, settings } = look(classes);
  const caption = <Text look={classes} part="caption" text={text} />;
  return (
    <Tap {...tap} look={classes}>
      {icon ? (
        <Row look="buttonLine">
          <Icon name={icon} size={settings.size} color={iconLook?.color as string} />
          {caption}
        </Row>
      ) : (
        caption
      )}
    </Tap>
  );
};
