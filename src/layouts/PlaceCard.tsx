import type { ReactNode } from 'react';
import { Container, IconButton, Row, Text } from '../kit';
import type { Pair, Screen } from '../runtime';
import { CardFoot } from './CardFoot';
import type { Amount } from './Price';

interface Props {
  picture?: ReactNode;
  title: Pair | string;
  line?: Pair | string;
  /** The way there. */
  navigate?: (here: Screen) => unknown;
  /** Its facts. */
  children?: ReactNode;
  price?: Amount;
  /** What the price is, above it. */
  priceLabel?: Pair;
  /** What can be done there: book it, see more of it. */
  text?: Pair;
  run?: (here: Screen) => unknown;
}

/** A place that people go to. */
export const PlaceCard = ({ picture, title, line, navigate, children, price, priceLabel, text, run }: Props) => (
  <Container look="pageCard placeCard">
    <Row look="placeHead">
      {picture}
      <Container look="fillsLine">
        <Text role="heading" look="heading" text={title} />
        {line && <Text look="note" text={line} />}
      </Container>
      {navigate && <IconButton icon="navigation" label={['Navigate', 'الاتجاهات']} run={navigate} />}
    </Row>
    {children}
    {(price !== undefined || run) && <CardFoot price={price} priceLabel={priceLabel} text={text} run={run} />}
  </Container>
);
