import './look.more';
import type { ReactNode } from 'react';
import { part, Tap, Text } from '../kit';
import type { TapProps } from '../kit/Tap';
import type { Pair } from '../runtime';

interface Props extends Pick<TapProps, 'run' | 'roles'> {
  /** An `Image` with the look "tilePicture", or a mark. */
  picture: ReactNode;
  title?: Pair | string;
}

/** One of many things that are told apart by their pictures: a `List` sets three in a line. */
export const Tile = part(({ picture, title, ...tap }: Props) => (
  <Tap look="tile" {...tap}>
    {picture}
    <Text look="note tileName" text={title} />
  </Tap>
));
