import type { ReactNode } from 'react';
import { Button, Container, part, ProgressBar, Row, Scroll, Text } from '../kit';
import type { Pair, Screen } from '../runtime';
import { HeaderLayout } from './HeaderLayout';
import { Price, type Amount } from './Price';

interface Props {
  title: Pair | string;
  /** The page's one main button, `<NextStep>`: it stays in sight below what scrolls. */
  next?: ReactNode;
  children: ReactNode;
}

/** A page with its margins, and the same room between all that stands on it. */
export const Page = ({ title, next, children }: Props) => (
  <HeaderLayout title={title} scroll="none">
    <Scroll look="pageGround">
      <Container look="pageInside" role="main">{children}</Container>
    </Scroll>
    {next}
  </HeaderLayout>
);

interface Next {
  text: Pair;
  run(here: Screen): unknown;
  /** What the words beside the button are: "To pay", "Next". */
  label?: Pair;
  /** What it costs, or where it leads. */
  price?: Amount;
  value?: Pair | string;
}

/** The main button of a page, beside what it costs or leads to. */
export const NextStep = ({ text, run, label, price, value }: Next) => (
  <Row look="nextStep">
    {label && (
      <Container look="nextStepTells">
        <Text look="note" text={label} />
        {price === undefined ? <Text look="strong" text={value} /> : <Price of={price} look="amount" />}
      </Container>
    )}
    <Container look="nextStepButton">
      <Button text={text} run={run} />
    </Container>
  </Row>
);

/** Where a person is in a form of several pages, and what this one is about. */
export const Steps = part(({ at, of, title }: { at: number; of: number; title: Pair }) => {
  const place: Pair = [`Step ${at} of ${of}`, `الخطوة ${at} من ${of}`];
  return (
    <Container look="steps">
      <Text look="note" text={place} />
      <Text role="heading" look="headline" text={title} />
      <ProgressBar to={of} value={at} label={place} />
    </Container>
  );
});
