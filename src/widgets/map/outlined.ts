import { column } from '../../theme';
import type { Attribute, Style } from '../widget';
import type { MapType } from './CityMap';
import type { Coordinate } from './region';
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
export const defaults = { container: { ...room, width: column.width - 30, maxWidth: '100%', alignSelf: 'center' }, map: { flex: 1 }, trace: {} } as const;

/** As close as a plot is looked at. */
export const regionOf = ({ latitude, longitude }: Coordinate) => ({ latitude, longitude, latitudeDelta: 0.0001, longitudeDelta: 0.0012 });
