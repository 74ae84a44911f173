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
  labelHidden?: boolean;
  /** Runs when the person has closed it. */
  closed?: () => unknown;
  look?: string;
  children: ReactNode;
}

/** A card over the screen while a flag is up; its own control, going back and Escape take the flag down. */
export const Popup = observer(<Of extends Domain>({ of, at, label, labelHidden, closed, look: classes = '', children }: Props<Of>) => {
  const here = useHere();
  if (!of[at] || !here.isTop) return null;
  const close = () => choose(of, at, false, closed);
  return (
    <Hold label={label} look={`Popup ${classes}`} back={close}>
      <Row look="popupHead">
        <Container look="fillsLine">{!labelHidden && <Text role="heading" look="popupTitle" text={label} />}</Container>
        <Close run={close} />
      </Row>
      <Scroll>{children}</Scroll>
    </Hold>
  );
}) as <Of extends Domain>(props: Props<Of>) => ReactNode;
