/*
 * Finds places, districts and main roads by words or by id, in one list built at load, and sorts
 * places of a kind by distance.
 */
import { normalizeText } from '../writing';
import { cityName, districts } from './ground/districts';
import { centreOf } from './ground/plots';
import { mainRoads } from './ground/roads';
import { metresBetween, positionOf, type Position } from './ground/sheet';
import { places, type Place, type PlaceKind } from './places';

type Found = Pick<Place, 'id' | 'name' | 'position' | 'address'>;

/**
 * A road is pinned at its middle, but a start over 50 km to either side counts as 0, and an end
 * over 50 km inland as 6000 metres.
 */
const searched: Found[] = [
  ...places,
  ...districts.map(({ number, name, ...area }): Found => ({
    id: `district-${number}`,
    name,
    position: positionOf(centreOf(area)),
    address: cityName,
  })),
  ...mainRoads.map(({ name, from, to }, index): Found => ({
    id: `road-${index + 1}`,
    name,
    address: cityName,
    position: positionOf([Math.abs(from[0]) > 50_000 ? 0 : (from[0] + to[0]) / 2, to[1] > 50_000 ? 6000 : (from[1] + to[1]) / 2]),
  })),
];

/** Names that begin with the words come first. */
export function search(words: string): Found[] {
  const wanted = normalizeText(words);
  // An empty text would be a prefix of every name.
  if (!wanted) return [];
  // The better language counts: normalized `al khor` ranks 1 for `khor`.
  const rank = ({ name }: Found) =>
    Math.min(
      ...name
        .map(normalizeText)
        .map(each => (each.startsWith(wanted) ? 0 : each.includes(` ${wanted}`) ? 1 : each.includes(wanted) ? 2 : 3)),
    );
  // The sort is stable, so equal ranks keep places before districts before roads.
  return searched
    .map(found => ({ found, rank: rank(found) }))
    .filter(each => each.rank < 3)
    .sort((one, other) => one.rank - other.rank)
    .map(each => each.found);
}

export const placeNamed = (id: string) => searched.find(each => each.id === id);

/**
 * `filter` makes a new array, so sorting leaves `places` in order.
 */
export const nearest = (kind: PlaceKind, position: Position) =>
  places
    .filter(place => place.kind === kind)
    .sort((one, other) => metresBetween(one.position, position) - metresBetween(other.position, position));
