import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Pair } from '../runtime/language';
import { space } from '../theme/scale';
import { Container, Row } from './Container';
import { Icon } from './Icon';
import { Slides, useSlides } from './slides';
import { SlidePlace } from './SlidePlace';
import { Tap } from './Tap';

interface Props<Item> {
  /** What the slides show; nothing while it is on its way. */
  of?: readonly Item[];
  children: (item: Item) => ReactNode;
  label: Pair;
  /** Stands above, beside the arrows; without it they stand below. */
  head?: ReactNode;
  /** How much of the line a slide takes: less than 1 leaves the next one in sight. */
  share?: number;
  look?: string;
}

/** Slides to swipe. The arrows are the way on for those who don't. */
export const Carousel = observer(<Item,>({ of = [], children, label, head, share, look: classes = '' }: Props<Item>) => {
  const slides = useSlides(of.length, share);
  const { place, last, step } = slides;
  if (!of.length) return null;
  const isMany = last > 0;
  const back = isMany && <Arrow icon="chevron-left" label={['Previous', 'السابق']} disabled={place === 0} run={() => step(-1)} />;
  const on = isMany && <Arrow icon="chevron-right" label={['Next', 'التالي']} disabled={place === last} run={() => step(1)} />;
  return (
    <Container role="group" label={label} look={`Carousel ${classes}`}>
      {head && (
        <Row look="slideHead">
          <Container look="fillsLine">{head}</Container>
          {back}
          {on}
        </Row>
      )}
      <Slides slides={slides} of={of} beyond={share ? undefined : space.l}>
        {children}
      </Slides>
      {!head && isMany && (
        <Row look="slideSteps">
          {back}
          <SlidePlace place={place} count={of.length} />
          {on}
        </Row>
      )}
    </Container>
  );
}) as <Item>(props: Props<Item>) => ReactNode;

interface ArrowProps {
  icon: 'chevron-left' | 'chevron-right';
  label: Pair;
  disabled: boolean;
  run(): void;
}
const Arrow = ({ icon, ...tap }: ArrowProps) => (
  <Tap look="slideStep" {...tap}>
    <Icon name={icon} directional color={tap.disabled ? '#bcbcbc' : '#9a102a'} />
  </Tap>
);
