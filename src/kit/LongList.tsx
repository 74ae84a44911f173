/*
 * Draws a long list in pages of rows, with an empty view above and below that stands in for the
 * pages left out. Scrolling and layout call follow, which chooses the pages round the window. Each
 * drawn page reports its height to measured, and those heights size the empty views and guide the
 * next choice.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { internals, type Domain } from '../runtime/objects/types';
import { look } from '../theme';
import { Row } from './List';
import { Box } from './plain';

interface Props<Item> {
  of: readonly Item[];
  children: (item: Item) => ReactNode;
  look?: string;
}

/** Rows come and go by so many, and are there a window before they are in sight: an old phone keeps up with the finger. */
const pageLength = 20;

/** Thousands of rows that scroll by themselves: only those round the window are drawn. */
export const LongList = observer(<Item extends Domain>({ of, children, look: classes = '' }: Props<Item>) => {
  const [{ first, end }, draw] = useState({ first: 0, end: 2 });
  // The height of the first page, used as the estimate for pages not yet measured. As state, it
  // draws the list again once it is known.
  const [usual, setUsual] = useState(0);
  // Heights and view live in refs: a change to them alone draws nothing again.
  const heights = useRef<number[]>([]).current;
  const view = useRef({ top: 0, height: 0 }).current;
  const count = Math.ceil(of.length / pageLength);
  const rowsOn = (page: number) => Math.min(pageLength, of.length - page * pageLength);
  // A short last page counts by its share: with a usual height of 1000 and 5 rows, 1000 * 5 / 20 =
  // 250.
  const heightOf = (page: number) => heights[page] ?? (usual * rowsOn(page)) / pageLength;
  const heightOfAll = (from: number, to: number) => {
    let sum = 0;
    for (let page = from; page < to; page++) sum += heightOf(page);
    return sum;
  };

  function follow(now: Partial<typeof view>) {
    const { top, height } = Object.assign(view, now);
    let [page, above] = [0, 0];
    // page and above carry on from one call to the next, so the lines must be asked for from top
    // to bottom.
    const passTo = (line: number) => {
      while (page < count && above + heightOf(page) < line) above += heightOf(page++);
      return page;
    };
    // With pages 1000 high, a window of 800 and top at 3000, the lines are 2200 and 4600. passTo
    // gives 2 and 4, so pages 2, 3 and 4 are drawn and end is 5.
    const round = { first: passTo(top - height), end: Math.min(count, passTo(top + 2 * height) + 1) };
    // Before the first page is measured the others count as 0 high, and passTo would run on to the
    // end of the list.
    if (usual && (round.first !== first || round.end !== end)) draw(round);
  }
  function measured(page: number, height: number) {
    heights[page] = height;
    if (page === 0) setUsual(height);
  }
  const { container } = look(classes);
  return (
    <ScrollView
      style={{ flex: 1 }}
      contentContainerStyle={container}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow({ top: nativeEvent.contentOffset.y })}
      onLayout={({ nativeEvent }) => follow({ height: nativeEvent.layout.height })}
    >
      <Box role="list">
        <View style={{ height: heightOfAll(0, first) }} />
        {Array.from({ length: Math.min(end, count) - first }, (_, i) => first + i).map(page => (
          <View key={page} onLayout={({ nativeEvent }) => measured(page, nativeEvent.layout.height)}>
            {of.slice(page * pageLength, (page + 1) * pageLength).map((item, i) => (
              <Box key={item[internals].id} role="listitem" {...{ 'aria-posinset': page * pageLength + i + 1, 'aria-setsize': of.length }}>
                <Row draw={children} item={item} />
              </Box>
            ))}
          </View>
        ))}
        <View style={{ height: heightOfAll(end, count) }} />
      </Box>
    </ScrollView>
  );
}) as <Item extends Domain>(props: Props<Item>) => ReactNode;
