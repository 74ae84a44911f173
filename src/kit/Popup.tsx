/*
 * Shows its children on a titled card for as long as a boolean attribute of an object is true. The
 * attribute is the single source of that state: the close control and the modal's way back both
 * set it to false, and the observer then renders nothing.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { useScreen } from '../runtime/screens/source';
import { choose, type Bound } from './bound';
import { Close } from './Close';
import { Container, Row } from './Container';
import { Modal } from './Modal';
import { Scroll } from './Scroll';
import { Text } from './Text';

interface Props<Of extends Domain> extends Bound<Of, boolean> {
  label: Pair;
  children: ReactNode;
}

/** A card over the screen while a flag is up; its own control, going back and Escape take the flag down. */
export const Popup = observer(<Of extends Domain>({ of, at, label, children }: Props<Of>) => {
  const here = useScreen();
  // The flag alone isn't enough: when another screen lies on top, the card disappears, but the
  // flag stays up, so the card returns once this screen is the top one again.
  if (!of[at] || !here.isTop) return null;
  const close = () => choose(of, at, false);
  return (
    <Modal label={label} look="Popup" back={close}>
      <Row look="popupHead">
        <Container look="fillsLine">
          <Text role="heading" look="popupTitle" text={label} />
        </Container>
        <Close run={close} />
      </Row>
      <Scroll>{children}</Scroll>
    </Modal>
  );
}) as <Of extends Domain>(props: Props<Of>) => ReactNode;
