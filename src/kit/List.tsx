import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Pair } from '../runtime/language';
import { internals, type Domain } from '../runtime/objects/types';
import { Container, Row as Line } from './Container';
import { useRows } from './pages';
import { Box } from './plain';
import { Text } from './Text';

interface Props<Item> {
  /** The rows; nothing while they are on their way. */
  of?: readonly Item[];
  children: (item: Item) => ReactNode;
  /** What stands here when there are no rows. */
  empty?: Pair | ReactNode;
  columns?: 1 | 2 | 3;
  page?: number;
  look?: string;
}

/** Drawn again alone when something in it changes. */
export const Row = observer(({ draw, item }: { draw: (item: any) => ReactNode; item: unknown }) => draw(item));
const isPair = (empty: unknown): empty is Pair => Array.isArray(empty) && typeof empty[0] === 'string';

/** Plain rows inside the layout's own scrolling; the next page comes when the layout nears its end. */
export const List = observer(<Item extends Domain>({ of, children, empty, columns = 1, page = 30, look: classes = '' }: Props<Item>) => {
  const count = useRows(of?.length ?? 0, page);
  if (!of) return null;
  if (!of.length) return isPair(empty) ? <Text role="status" look="emptyList" text={empty} /> : empty;
  const shown = of.slice(0, count);
  const draw = (item: Item) => (
    <Box role="listitem" key={item[internals].id} style={columns > 1 && { flex: 1 }}>
      <Row draw={children} item={item} />
    </Box>
  );
  return (
    <Container role="list" look={classes}>
      {columns === 1
        ? shown.map(draw)
        : inLines(shown, columns).map((line, i) => (
            <Line key={i} look="listLine">
              {line.map((item, place) => (item ? draw(item) : <Box key={place} style={{ flex: 1 }} />))}
            </Line>
          ))}
    </Container>
  );
}) as <Item extends Domain>(props: Props<Item>) => ReactNode;

const inLines = <Item,>(items: readonly Item[], columns: number) =>
  Array.from({ length: Math.ceil(items.length / columns) }, (_, line) =>
    Array.from({ length: columns }, (_, place) => items[line * columns + place]),
  );
