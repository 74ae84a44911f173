/**
 * The city is planned on a sheet of its own: `along` follows the coast towards the north-east, `inland` leads
 * away from it, both in metres, and the coast is the line inland = 0. Whatever is straight on the sheet bends
 * gently on the map.
 */
export type Spot = readonly [along: number, inland: number];
/** A place on the square web map, from 0 to 1 in both directions. */
type Point = readonly [x: number, y: number];
export type Position = { lat: number; lng: number };
export type Area = { from: Spot; to: Spot };

const centre: Position = { lat: 25.2646, lng: 55.3116 };
const metresRound = 40_075_016.686 * Math.cos(radians(centre.lat));
const coastHeading = radians(38);
const [east, north] = [Math.sin(coastHeading), Math.cos(coastHeading)];
const middle = pointAt(centre);

function radians(degrees: number) {
  return (degrees * Math.PI) / 180;
}

export function pointAt({ lat, lng }: Position): Point {
  const stretched = Math.log(Math.tan(Math.PI / 4 + radians(lat) / 2));
  return [lng / 360 + 0.5, 0.5 - stretched / (2 * Math.PI)];
}

/** "25.2646,55.3116" as a position; the map ends before the poles. */
export function parsePosition(text: string): Position | undefined {
  const [, lat, lng] = /^\s*(-?\d+(?:\.\d+)?)\s*,\s*(-?\d+(?:\.\d+)?)\s*$/.exec(text) ?? [];
  const position = { lat: Number(lat), lng: Number(lng) };
  return Math.abs(position.lat) <= 85 && Math.abs(position.lng) <= 180 ? position : undefined;
}

function positionAt([x, y]: Point): Position {
  const lat = (2 * Math.atan(Math.exp((0.5 - y) * 2 * Math.PI)) - Math.PI / 2) * (180 / Math.PI);
  return { lat: round(lat), lng: round((x - 0.5) * 360) };
}

const round = (degrees: number) => Math.round(degrees * 1e6) / 1e6;

const bays = (along: number) =>
  430 * Math.sin(along / 4300 - 0.2) + 240 * Math.sin(along / 1900 + 2.6) + 800 * Math.sin(along / 17_000 - 0.4);

function bend([along, inland]: Spot): Spot {
  const nearCoast = Math.exp(-((Math.max(inland, 0) / 7000) ** 2));
  return [
    along + 620 * Math.sin(inland / 4100 + 0.5) + 160 * Math.sin(inland / 1500),
    inland - 2000 + bays(along) * nearCoast + 900 * Math.sin(along / 5200 + 1) * (1 - nearCoast),
  ];
}

export function toPoint(spot: Spot): Point {
  const [along, inland] = bend(spot);
  return [middle[0] + (along * east + inland * north) / metresRound, middle[1] - (along * north - inland * east) / metresRound];
}

/** Bending moves a spot by little and changes slowly, so a few corrections find the way back. */
export function toSpot([x, y]: Point): Spot {
  const eastward = (x - middle[0]) * metresRound;
  const northward = (middle[1] - y) * metresRound;
  const target: Spot = [eastward * east + northward * north, eastward * north - northward * east];
  let spot: Spot = target;
  for (let step = 0; step < 12; step++) {
    const bent = bend(spot);
    spot = [spot[0] + target[0] - bent[0], spot[1] + target[1] - bent[1]];
  }
  return spot;
}

export const spotAt = (position: Position) => toSpot(pointAt(position));
export const positionOf = (spot: Spot) => positionAt(toPoint(spot));

/** A line through some spots, or all round an area, as it lies on the map: long straight pieces bend there. */
export const lineThrough = (spots: readonly Spot[]): Position[] =>
  spots.flatMap((spot, i) => {
    const next = spots[i + 1] ?? spot;
    const way = [next[0] - spot[0], next[1] - spot[1]] as const;
    const pieces = Math.max(1, Math.round(Math.hypot(...way) / 300));
    return Array.from({ length: pieces }, (_, piece) =>
      positionOf([spot[0] + (way[0] * piece) / pieces, spot[1] + (way[1] * piece) / pieces]),
    );
  });

export const metresBetween = (one: Position, other: Position) => {
  const [from, to] = [pointAt(one), pointAt(other)];
  return Math.hypot(to[0] - from[0], to[1] - from[1]) * metresRound;
};

export const metresPerPixel = (zoom: number) => metresRound / (256 * 2 ** zoom);
