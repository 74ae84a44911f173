import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { useHere } from '../runtime/screens/source';
import { choose, type Bound } from './bound';
import { Close } from './Close';
import { Container, Row } from './Container';
import { Hold } from './Hold';
import { Scroll } from './Scroll';
import { Text } from './Text';

interface Props<Of extends Domain> extends Bound<Of, boolean> {
  label: Pair;
  children: ReactNode;
}

/** A card over the screen while a flag is up; its own control, going back and Escape take the flag down. */
export const Popup = observer(<Of extends Domain>({ of, at, label, children }: Props<Of>) => {
  const here = useHere();
  if (!of[at] || !here.isTop) return null;
  const close = () => choose(of, at, false);
  return (
    <Hold label={label} look="Popup" back={close}>
      <Row look="popupHead">
        <Container look="fillsLine">
          <Text role="heading" look="popupTitle" text={label} />
        </Container>
        <Close run={close} />
      </Row>
      <Scroll>{children}</Scroll>
    </Hold>
  );
}) as <Of extends Domain>(props: Props<Of>) => ReactNode;
