import { observer } from 'mobx-react-lite';
import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { language } from '../runtime/language';
import { inside, type Domain } from '../runtime/objects/types';
import { column } from '../theme/column';
import { useDrawn } from './useDrawn';

/** Where the person is in a strip of slides, and the way to others. */
export function useSlides(count: number) {
  const strip = useRef<ScrollView>(null);
  const [width, setWidth] = useState(column.width);
  const [place, setPlace] = useState(0);
  const [furthest, setFurthest] = useState(0);
  const last = count - 1;
  /** Where the strip is going: who taps quickly goes on from there. */
  const aim = useRef(0);
  // The first slide of an Arabic strip stands at its right end.
  const turned = (at: number) => (language.code === 'ar' ? last - at : at);
  const go = (to: number, animated = true) => {
    aim.current = Math.min(last, Math.max(0, to));
    strip.current?.scrollTo({ x: turned(aim.current) * width, animated });
  };
  const step = (by: 1 | -1) => go(aim.current + by);
  const arrive = (x: number) => {
    const here = Math.min(last, Math.max(0, turned(Math.round(x / width))));
    const isAtRest = Math.abs(x - turned(here) * width) < 1;
    if (isAtRest) aim.current = here;
    setPlace(here);
    setFurthest(seen => Math.max(seen, here));
  };
  return { strip, width, setWidth, place, furthest, go, step, arrive };
}

interface Props<Item> {
  slides: ReturnType<typeof useSlides>;
  of: readonly Item[];
  children: (item: Item) => ReactNode;
  fills?: boolean;
}

const Slide = observer(({ draw, item }: { draw: (item: any) => ReactNode; item: unknown }) => draw(item));
const keyOf = (item: unknown, place: number) => (item as Partial<Domain>)[inside]?.id ?? place;

/** Slides side by side, swiped in the direction of reading. Each is built when the person is one slide away. */
export const Slides = observer(<Item,>({ slides, of, children, fills }: Props<Item>) => {
  const { strip, width, setWidth, place, furthest, go, arrive } = slides;
  const ahead = useDrawn() ? 1 : 0; // the first slide comes first
  return (
    <ScrollView
      ref={strip}
      horizontal
      tabIndex={0} // the keyboard's arrows move it too
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={50}
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
      onContentSizeChange={() => go(place, false)}
      onScroll={event => arrive(event.nativeEvent.contentOffset.x)}
      style={fills && { flex: 1 }}
      contentContainerStyle={[fills && { height: '100%' }, language.code === 'ar' && { flexDirection: 'row-reverse' }]}
    >
      {of.map((item, at) => (
        <View key={keyOf(item, at)} style={{ width, flexGrow: 1, flexShrink: fills ? 1 : 0 }}>
          {at <= furthest + ahead && <Slide draw={children} item={item} />}
        </View>
      ))}
    </ScrollView>
  );
}) as <Item>(props: Props<Item>) => ReactNode;
