import { observer } from 'mobx-react-lite';
import { useRef, useState, type ReactNode } from 'react';
import { Platform, ScrollView, View, type ViewStyle } from 'react-native';
import { language } from '../runtime/language';
import { internals, type Domain } from '../runtime/objects/types';
import { column } from '../theme/column';
import { space } from '../theme/scale';
import { useDrawn } from './useDrawn';

/** Room at both ends of a strip whose slides leave the next one in sight. */
const edge = 8;

/** Where the person is in a strip of slides, and the way to others. Each slide takes a share of the line: less than 1 leaves the next one in sight. */
export function useSlides(count: number, share = 1) {
  const strip = useRef<ScrollView>(null);
  const [width, setWidth] = useState(column.width);
  const [place, setPlace] = useState(0);
  const [furthest, setFurthest] = useState(0);
  const slide = width * share;
  const room = share < 1 ? edge : 0;
  /** Where a tap sends the strip, until it is there or a finger takes it: who taps quickly goes on from there. */
  const aim = useRef<number>(undefined);
  const most = Math.max(0, count * slide + 2 * room - width);
  /** How far the strip has moved when a slide begins the line; the first slide of an Arabic strip stands at its right end. */
  const offsets = Array.from({ length: count }, (_, at) =>
    language.code === 'ar' ? Math.max(0, most - at * slide) : Math.min(most, at * slide),
  );
  /** The place from which the last slide is in sight: the strip goes no further. */
  const last = Math.max(0, offsets.indexOf(offsets[count - 1]!));
  const go = (to: number, animated = true) => {
    const next = Math.min(last, Math.max(0, to));
    aim.current = animated && next !== place ? next : undefined;
    strip.current?.scrollTo({ x: offsets[next], animated });
  };
  const step = (by: 1 | -1) => go((aim.current ?? place) + by);
  const take = () => void (aim.current = undefined);
  const arrive = (x: number) => {
    const far = offsets.map(offset => Math.abs(x - offset));
    const here = far.indexOf(Math.min(...far));
    const isThere = aim.current !== undefined && far[aim.current]! < 1;
    if (isThere) aim.current = undefined;
    setPlace(here);
    setFurthest(seen => Math.max(seen, here));
  };
  const abreast = Math.floor(1 / share);
  return { strip, slide, room, offsets, setWidth, place, last, furthest, abreast, go, step, take, arrive };
}

interface Props<Item> {
  slides: ReturnType<typeof useSlides>;
  of: readonly Item[];
  children: (item: Item) => ReactNode;
  fills?: boolean;
  /** The strip reaches that far beyond the page's margins, so that nothing cuts the shadows of its slides. */
  beyond?: number;
}

// Phones snap by the offsets, browsers by these.
const snapping = (room: number) =>
  Platform.OS === 'web' && ({ scrollSnapType: 'x mandatory', scrollPaddingLeft: room, scrollPaddingRight: room } as ViewStyle);
const snapsBy = { en: { scrollSnapAlign: 'start' } as ViewStyle, ar: { scrollSnapAlign: 'end' } as ViewStyle };

const Slide = observer(({ draw, item }: { draw: (item: any) => ReactNode; item: unknown }) => draw(item));
const keyOf = (item: unknown, place: number) => (item as Partial<Domain>)[internals]?.id ?? place;

/** Slides side by side, swiped in the direction of reading. Each is built when the person is one slide away. */
export const Slides = observer(<Item,>({ slides, of, children, fills, beyond }: Props<Item>) => {
  const { strip, slide, room, offsets, setWidth, place, furthest, abreast, go, take, arrive } = slides;
  const isArabic = language.code === 'ar';
  const ahead = useDrawn() ? abreast : 0; // the first slide comes first
  return (
    <ScrollView
      ref={strip}
      horizontal
      tabIndex={fills ? 0 : undefined} // where nothing stands on the slides that leads the keyboard there
      snapToOffsets={offsets}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={50}
      onLayout={event => setWidth(event.nativeEvent.layout.width)}
      onContentSizeChange={() => go(place, false)}
      onTouchStart={take}
      onScroll={event => arrive(event.nativeEvent.contentOffset.x)}
      style={[snapping(room), fills && { flex: 1 }, !!beyond && { marginHorizontal: -beyond, marginVertical: -space.s }]}
      contentContainerStyle={[
        { flexGrow: 1, paddingHorizontal: room },
        fills && { height: '100%' },
        isArabic && { flexDirection: 'row-reverse' },
      ]}
    >
      {of.map((item, at) => (
        <View
          key={keyOf(item, at)}
          style={[
            { width: slide, flexGrow: 1, flexShrink: fills ? 1 : 0 },
            !!beyond && { paddingHorizontal: beyond, paddingVertical: space.s },
            snapsBy[language.code],
          ]}
        >
          {at <= furthest + ahead && <Slide draw={children} item={item} />}
        </View>
      ))}
    </ScrollView>
  );
}) as <Item>(props: Props<Item>) => ReactNode;
