/*
 * Converts between spots on the city's flat sheet and pixels in one map tile. `viewOf` ties the
 * conversions to a tile, and the small functions after it compare and combine areas on the sheet.
 */
import { metresPerPixel, toPoint, toSpot, type Area, type Spot } from '../ground/sheet';

export type Tile = { zoom: number; x: number; y: number };
export type Pixel = [x: number, y: number];
export const tileSize = 256;

/** One tile's window on the sheet. */
export function viewOf({ zoom, x, y }: Tile) {
  const scale = tileSize * 2 ** zoom;
  // At zoom 1 the whole map is 512 pixels wide, so a point at 0.75 lies at 384, which is pixel 128
  // of tile x = 1.
  const pixel = (spot: Spot): Pixel => {
    const point = toPoint(spot);
    return [point[0] * scale - x * tileSize, point[1] * scale - y * tileSize];
  };

  /** What the tile shows, and `margin` pixels around it. */
  const area = (margin: number): Area => {
    // Nine samples, not four corners: a bent edge may reach furthest at its middle.
    const ends = [-margin, tileSize / 2, tileSize + margin];
    const spots = ends.flatMap(right => ends.map(down => toSpot([(x * tileSize + right) / scale, (y * tileSize + down) / scale])));
    const [alongs, inlands] = [spots.map(spot => spot[0]), spots.map(spot => spot[1])];
    return { from: [Math.min(...alongs), Math.min(...inlands)], to: [Math.max(...alongs), Math.max(...inlands)] };
  };

  // Pixels to a metre, so `9 / metre` is the length of nine pixels.
  const metre = 1 / metresPerPixel(zoom);
  const piece = Math.max(40, 9 / metre);

  /** Straight on the sheet is bent on the map: long lines go in pieces. */
  const bent = (spots: readonly Spot[], closed: boolean) => {
    const line: Pixel[] = [];
    spots.forEach((from, index) => {
      const to = spots[index + 1] ?? (closed ? spots[0]! : undefined);
      line.push(pixel(from));
      if (!to) return;
      // A line of 100 with pieces of 40 gets a count of 3, hence two points between its ends. Two
      // equal spots give 0 and add none.
      const count = Math.ceil(Math.hypot(to[0] - from[0], to[1] - from[1]) / piece);
      for (let step = 1; step < count; step++) {
        line.push(pixel([from[0] + ((to[0] - from[0]) * step) / count, from[1] + ((to[1] - from[1]) * step) / count]));
      }
    });
    return line;
  };

  const path = (spots: readonly Spot[], closed = true) =>
    `M${bent(spots, closed)
      .map(([right, down]) => `${short(right)} ${short(down)}`)
      .join('L')}${closed ? 'Z' : ''}`;

  return { zoom, metre, pixel, area, path };
}
export type View = ReturnType<typeof viewOf>;

export const short = (length: number) => Math.round(length * 10) / 10;

/**
 * Areas that merely touch count as meeting.
 */
export const meet = (one: Area, other: Area) =>
  one.from[0] <= other.to[0] && one.to[0] >= other.from[0] && one.from[1] <= other.to[1] && one.to[1] >= other.from[1];

/**
 * Use it on areas that meet; otherwise `from` can lie beyond `to`.
 */
export const common = (one: Area, other: Area): Area => ({
  from: [Math.max(one.from[0], other.from[0]), Math.max(one.from[1], other.from[1])],
  to: [Math.min(one.to[0], other.to[0]), Math.min(one.to[1], other.to[1])],
});

/**
 * No spots give an area from Infinity to -Infinity, which meets nothing.
 */
export const around = (spots: readonly Spot[]): Area => ({
  from: [Math.min(...spots.map(spot => spot[0])), Math.min(...spots.map(spot => spot[1]))],
  to: [Math.max(...spots.map(spot => spot[0])), Math.max(...spots.map(spot => spot[1]))],
});
