import './look';
import { isValidElement, useContext, useEffect, type ReactElement } from 'react';
import { Button, Container, part, ProgressBar, Row, Text, useReadyForTaps, useScreen } from '../kit';
import { ScrollContext } from '../kit/Scroll';
import type { TapProps } from '../kit/Tap';
import type { Pair } from '../runtime';
import { isKeyboardUp } from '../runtime/screens/keyboardState';
import { isTight } from '../theme';
import { Price, type Amount } from './Price';

interface Next extends Pick<TapProps, 'run' | 'roles' | 'disabled'> {
  text: Pair;
  /** What the words beside the button are: "To pay", "Next". */
  label?: Pair;
  /** What it costs, or where it leads. */
  price?: Amount;
  value?: Pair | string | ReactElement;
  /** Another way on, beside the main one. */
  other?: Pick<TapProps, 'run'> & { text: Pair };
  /** A line above it all: what the person is about to do, in sight until it is done. */
  about?: Pair | string;
}

/** The main button of a page, beside what it costs or leads to. It gives way to the keyboard where both would hide the field. */
export const NextStep = part((next: Next) => (isTight && isKeyboardUp() ? null : <NextStepBar {...next} />));
const NextStepBar = part(({ label, price, value, other, about, ...button }: Next) => {
  const isReady = useReadyForTaps(useScreen().isTop ? button.text[0] : ''); // anew when somebody comes back to the page
  return (
    <Row look="nextStep">
      {about && (
        <Container look="nextStepAbout">
          <Text look="strong" text={about} />
        </Container>
      )}
      {label && (
        <Container look="nextStepTells">
          <Text look="note" text={label} />
          {price !== undefined ? <Price of={price} look="amount" /> : isValidElement(value) ? value : <Text look="strong" text={value} />}
        </Container>
      )}
      {other && (
        <Container look="nextStepButton nextStepHalf">
          <Button look="btnSecondary nextStepShares" {...other} />
        </Container>
      )}
      <Container look={`nextStepButton${other ? ' nextStepHalf' : ''}${isReady ? '' : ' notReady'}`}>
        <Button {...button} look={other || label ? 'btn nextStepShares' : undefined} />
      </Container>
    </Row>
  );
});

interface Props {
  at: number;
  of: number;
  title: Pair;
  /** Where one screen shows several steps: the way to the one before, which going back then takes. */
  back?: () => unknown;
}

/** Where a person is in a form of several pages, and what this one is about. */
export const Steps = part(({ at, of, title, back }: Props) => {
  const here = useScreen();
  const end = useContext(ScrollContext);
  useEffect(() => {
    here.setStepBefore(back && (() => void back()));
    end.scroll?.scrollTo({ y: 0, animated: false }); // each step begins at its top
    return () => here.setStepBefore(undefined);
  }, [at]);
  const place: Pair = [`Step ${at} of ${of}`, `الخطوة ${at} من ${of}`];
  return (
    <Container look="steps">
      <Text look="note" text={place} />
      <Text role="heading" look="headline" text={title} />
      <ProgressBar to={of} value={at} label={place} />
    </Container>
  );
});
