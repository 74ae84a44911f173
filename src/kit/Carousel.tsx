import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Pair } from '../runtime/language';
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
  look?: string;
}

/** One slide at a time. The arrows below are the way on for those who don't swipe. */
export const Carousel = observer(<Item,>({ of = [], children, label, look: classes = '' }: Props<Item>) => {
  const slides = useSlides(of.length);
  const { place, step } = slides;
  if (!of.length) return null;
  return (
    <Container role="group" label={label} look={`Carousel ${classes}`}>
      <Slides slides={slides} of={of}>{children}</Slides>
      {of.length > 1 && (
        <Row look="slideSteps">
          <Tap look="slideStep" label={['Previous', 'السابق']} disabled={place === 0} run={() => step(-1)}>
            <Icon name="chevron-left" directional color={place === 0 ? resting : ready} />
          </Tap>
          <SlidePlace place={place} count={of.length} />
          <Tap look="slideStep" label={['Next', 'التالي']} disabled={place === of.length - 1} run={() => step(1)}>
            <Icon name="chevron-right" directional color={place === of.length - 1 ? resting : ready} />
          </Tap>
        </Row>
      )}
    </Container>
  );
}) as <Item>(props: Props<Item>) => ReactNode;
const resting = '#bcbcbc';
const ready = '#9a102a';
