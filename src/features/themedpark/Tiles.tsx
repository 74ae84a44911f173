import './look';
import { Image, List, part, Tap, Text } from '../../kit';
import type { Attraction, Facility } from './model';

type Shown = Attraction | Facility;

/** Pictures with their names, three in a line. */
export const Tiles = part(<One extends Shown>({ of, run }: { of: readonly One[]; run: (one: One) => unknown }) => (
  <List of={of} columns={3} page={18}>
    {one => (
      <Tap look="lumericTile" run={() => run(one)}>
        <Image source={one.Icon} look="lumericIcon" />
        <Text look="note lumericName" text={one.Title} />
      </Tap>
    )}
  </List>
)) as <One extends Shown>(props: { of: readonly One[]; run: (one: One) => unknown }) => React.ReactNode;
