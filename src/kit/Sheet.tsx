import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from '../runtime/device/safeArea';
import type { Pair } from '../runtime/language';
import { look } from '../theme';
import type { IconName } from '../theme/icons';
import { Close } from './Close';
import { Container, Row } from './Container';
import { Modal } from './Modal';
import { Icon } from './Icon';
import { Rising } from './Rising';
import { Tap, type TapProps } from './Tap';
import { Text } from './Text';

interface Props {
  title: Pair;
  /** The person turned back, or touched the screen beside the sheet. */
  back(): void;
  /** One of its choices is to turn back. */
  hasCancel?: boolean;
  children: ReactNode;
}

/** A card that comes up from below, over the whole app. */
export function Sheet({ title, back, hasCancel, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal label={title} look="sheetGround" back={back}>
      <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={back} />
      <Rising from={300} style={[look('sheet').container, { paddingBottom: 16 + bottom }]}>
        <Row look="popupHead">
          <Container look="fillsLine">
            <Text role="heading" look="sheetTitle" text={title} />
          </Container>
          {!hasCancel && <Close run={back} />}
        </Row>
        {children}
      </Rising>
    </Modal>
  );
}

/** One of the things to choose from in a sheet. */
export const SheetChoice = ({ text, icon, ...tap }: TapProps & { text: Pair; icon?: IconName }) => (
  <Tap {...tap} look="sheetChoice">
    <Row look="sheetChoiceLine">
      {icon && <Icon name={icon} color={look('sheetChoice').icon?.color as string} />}
      <Text look="sheetChoice" text={text} />
    </Row>
  </Tap>
);
