import { column } from '../../theme';
import type { Attribute, Style } from '../widget';
import type { MapType } from './CityMap';
import type { Coordinate, Region } from './region';
import { room } from './room';

/** What both maps of outlines are given. */
export interface Outlined {
  /** Outlines as a text of coordinates. */
  polygon: Attribute;
  /** Whether the longitude comes first. */
  reverseMode: boolean;
  /** "#" and eight digits: red, green, blue and opacity. */
  strokeColor: string;
  provider: string;
  mapType: MapType;
  /** Stands in place of the map when there is nothing to draw. */
  locationData: string;
  debugMode?: boolean;
  style?: Style;
}
export const defaults = {
  container: { ...room, width: column.width - 30, maxWidth: '100%', alignSelf: 'center' },
  map: { flex: 1 },
  trace: {},
} as const;

/** The map takes the whole zoom that comes nearest, up to two thirds of a step too close. A house may reach beyond its sides; a park or a community, in degrees, may not, and nothing beyond a low map's top. */
const shareOf = (size: number, along: keyof Coordinate) => (along === 'latitude' || size > 0.004 ? 1.6 : 1.1);
/**
 * As close as a plot is looked at, as far away as it takes to see all of a larger outline, and a neighbourhood where there is
 * none. Its middle is the centre, where no other is given.
 */
export function regionShowing(outlines: Coordinate[][], centre?: Coordinate): Region {
  const points = outlines.flat();
  const reach = (along: keyof Coordinate, least: number) => {
    const values = points.map(point => point[along]);
    const [from, to] = [Math.min(...values), Math.max(...values)];
    const middle = centre?.[along] ?? (from + to) / 2;
    return { middle, span: Math.max(least, 2 * shareOf(to - from, along) * Math.max(to - middle, middle - from)) };
  };
  const [lat, lng] = points.length ? ([0.0001, 0.0012] as const) : ([0.01, 0.01] as const);
  const [up, right] = [reach('latitude', lat), reach('longitude', lng)];
  return { latitude: up.middle, longitude: right.middle, latitudeDelta: up.span, longitudeDelta: right.span };
}
