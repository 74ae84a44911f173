import { Button, Container, Row, Text } from '../kit';
import type { Pair, Screen } from '../runtime';
import { Price, type Amount } from './Price';

interface Props {
  price?: Amount;
  /** What the price is, above it. */
  priceLabel?: Pair;
  text?: Pair;
  run?: (here: Screen) => unknown;
}

/** The end of a card in a list: what it costs, beside what can be done about it. */
export const CardFoot = ({ price, priceLabel, text, run }: Props) => (
  <Row look="cardFoot">
    {price !== undefined && (
      <Container>
        {priceLabel && <Text look="note" text={priceLabel} />}
        <Price of={price} look="amount" />
      </Container>
    )}
    {text && run && <Button look="btnSecondary cardFootButton" text={text} run={run} />}
  </Row>
);
