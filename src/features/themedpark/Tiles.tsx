/*
 * Draws attractions or facilities as a grid of pressable pictures; the caller's run receives the
 * very item whose tile was pressed.
 */
import { Image, List, part } from '../../kit';
import { Tile } from '../../layouts/Tile';
import type { Attraction, Facility } from './model';

/**
 * Both carry the Icon and Title that a tile reads.
 */
type Shown = Attraction | Facility;

/** Pictures with their names, three in a line. */
export const Tiles = part(<One extends Shown>({ of, run }: { of: readonly One[]; run: (one: One) => unknown }) => (
  <List of={of} columns={3} page={18}>
    {one => <Tile picture={<Image source={one.Icon} look="tilePicture" />} title={one.Title} run={() => run(one)} />}
  </List>
)) as <One extends Shown>(props: { of: readonly One[]; run: (one: One) => unknown }) => React.ReactNode;
