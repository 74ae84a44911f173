/*
 * Leads a person through slides, with Skip and Next below until the last one, where Done takes
 * their place. The state from useSlides is shared: Slides receives it whole, SlidePlace gets the
 * place, and Next steps it by one. Skip and Done run the same function, so the caller isn't told
 * which was pressed.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Screen } from '../runtime/screens/stack';
import { Button } from './Button';
import { Container, Row } from './Container';
import { Slides, useSlides } from './slides';
import { SlidePlace } from './SlidePlace';

interface Props<Item> {
  of: readonly Item[];
  children: (item: Item) => ReactNode;
  /** Runs when the person has seen them all, or skips the rest. */
  done: (here: Screen) => unknown;
}

/** Slides that fill the screen and introduce something. */
export const IntroSlides = observer(<Item,>({ of, children, done }: Props<Item>) => {
  const slides = useSlides(of.length);
  const { place, step } = slides;
  // Places count from 0, so of three slides the last is 2. Skip goes there, but its container
  // stays in the row.
  const isLast = place === of.length - 1;
  return (
    <Container look="introSlides">
      <Slides fills slides={slides} of={of}>
        {children}
      </Slides>
      <Row look="introSteps">
        <Container look="introStep">{!isLast && <Button look="btnText" text={['Skip', 'تخطي']} run={done} />}</Container>
        <SlidePlace place={place} count={of.length} />
        <Container look="introStep">
          {isLast ? <Button text={['Done', 'تم']} run={done} /> : <Button text={['Next', 'التالي']} run={() => step(1)} />}
        </Container>
      </Row>
    </Container>
  );
}) as <Item>(props: Props<Item>) => ReactNode;
