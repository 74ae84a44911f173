import { districtAt, type Name } from './ground/districts';
import { centreOf, plotAt, type Plot } from './ground/plots';
import { metresBetween, positionOf, spotAt, type Position, type Spot } from './ground/sheet';
import { addressOf, places } from './places';

/** Ten digits: how far along the coast and how far inland a building stands, in metres. */
export interface GeoAddress {
  number: string;
  community: number;
  position: Position;
  /** "Acacia Street - Building 33 - Al Marsa - Varno". */
  address: Name;
}
const origin = 40_000;
/** Further along the coast lies another emirate. */
const border = 65_000;

const numberOf = (spot: Spot) => spot.map(metres => String(Math.round(origin + metres)).padStart(5, '0')).join('');
const spotOf = (number: string): Spot | undefined =>
  /^\d{10}$/.test(number) ? [Number(number.slice(0, 5)) - origin, Number(number.slice(5)) - origin] : undefined;
export const isAbroad = (number: string) => !!spotOf(number) && Number(number.slice(0, 5)) > border;

const ofPlot = (plot: Plot): GeoAddress => ({
  number: numberOf(centreOf(plot)),
  community: plot.block.district.number,
  position: positionOf(centreOf(plot)),
  address: addressOf(plot),
});

const nearby = 30;
const isAt = ({ from, to }: Plot, spot: Spot) => spot.every((metres, axis) => metres > from[axis]! - nearby && metres < to[axis]! + nearby);

/** Any number inside a plot leads to it. */
export function plotWithGeoAddress(number = ''): Plot | undefined {
  const spot = spotOf(number);
  const plot = spot && plotAt(positionOf(spot));
  return plot && isAt(plot, spot) ? plot : undefined;
}

/** The building of a geo-address, or a sight that stands on no plot. */
export function geoAddressNumbered(number = ''): GeoAddress | undefined {
  const spot = spotOf(number);
  if (!spot) return;
  const position = positionOf(spot);
  const plot = plotWithGeoAddress(number);
  if (plot) return ofPlot(plot);
  const sight = places.find(place => metresBetween(place.position, position) < nearby);
  const district = districtAt(spot);
  if (!sight || !district) return;
  const [english, arabic] = sight.address;
  return { number, community: district.number, position, address: [`${sight.name[0]} - ${english}`, `${sight.name[1]} - ${arabic}`] };
}

export const geoAddressAt = (position: Position) => geoAddressNumbered(numberOf(spotAt(position)));

/** The five round a position, the nearest first. */
export function geoAddressesNear(position: Position): GeoAddress[] {
  const [along, inland] = spotAt(position);
  const plots = new Map<number, Plot>();
  for (const reach of [0, 25, 50, 75]) {
    for (const [x, y] of [
      [0, 0],
      [1, 0],
      [-1, 0],
      [0, 1],
      [0, -1],
    ] as const) {
      const plot = plotAt(positionOf([along + x * reach, inland + y * reach]));
      if (plot) plots.set(plot.number, plot);
    }
  }
  const distance = (plot: Plot) => metresBetween(positionOf(centreOf(plot)), position);
  return [...plots.values()]
    .sort((one, other) => distance(one) - distance(other))
    .slice(0, 5)
    .map(ofPlot);
}
