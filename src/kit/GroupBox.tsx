import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import type { Pair } from '../runtime/language';
import { part } from '../runtime/screens/Screens';
import { look } from '../theme';
import type { IconName } from '../theme/icons';
import { Container, Row } from './Container';
import { Icon } from './Icon';
import { Tap } from './Tap';
import { Text } from './Text';

interface Props {
  title: Pair | string;
  icon?: IconName;
  /** Unfolded from the start. */
  open?: boolean;
  /** Folds it and unfolds it, where an object keeps whether it is `open`. */
  fold?: () => unknown;
  look?: string;
  children: ReactNode;
}

/** A part of a screen that folds away under its heading; folded, it isn't built. */
export const GroupBox = part(({ title, icon, open = false, fold, look: classes = '', children }: Props) => {
  const [own, show] = useState(open);
  const isOpen = fold ? open : own;
  const colour = look(`GroupBox ${classes}`).icon?.color as string;
  return (
    <Container look={`GroupBox ${classes}`}>
      <View role="heading" aria-level={2}>
        <Tap look="groupHead" expanded={isOpen} run={fold ?? (() => show(!isOpen))}>
          <Row look="groupHeadLine">
            {icon && <Icon name={icon} color={colour} />}
            <Container look="fillsLine">
              <Text look={`GroupBox ${classes}`} part="label" text={title} />
            </Container>
            <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} color={colour} />
          </Row>
        </Tap>
      </View>
      {isOpen && <Container look="groupContent">{children}</Container>}
    </Container>
  );
});
