import Big from 'big.js';
import { create, open, say, setting } from '../../../runtime';
import { ByLocation_JsonObject } from './model';

/** Every way inside the park begins at its gate. */
export const parkGate = { GateLat: Big('25.318255'), GateLong: Big('55.347574') };

/** Shows the way from the target's `GateLat` and `GateLong` to its `PlaceLatitude` and `PlaceLongitude`. */
export function openDirections(target: ByLocation_JsonObject) {
  target.PlaceArea = setting('CommonModule.GoogleMapURL');
  open(say(['Al_Sorvel.ShowNavigationDetails_EN', 'Al_Sorvel.ShowNavigationDetails_AR']), target, ['Navigation', 'Navigation']);
}

type Place = Pick<ByLocation_JsonObject, 'PlaceLatitude' | 'PlaceLongitude'>;
const showWayFromGate = ({ PlaceLatitude, PlaceLongitude }: Place) =>
  openDirections(create(ByLocation_JsonObject, { ...parkGate, PlaceLatitude, PlaceLongitude }));
export const ACT_NavigateToPlace_ByDetails = showWayFromGate;
export const ACT_NavigateToChalet_ByDetails = showWayFromGate;
/** A place of the guide is its own target. */
export const ACT_NavigateToPlace = (place: ByLocation_JsonObject) => openDirections(Object.assign(place, parkGate));

const degrees = (value?: Big) => (value ?? Big(0)).toFixed(10);
/** The page with the route, and what hands it over to the phone's own maps. */
export function routeLinks({ PlaceArea = '', GateLat, GateLong, PlaceLatitude, PlaceLongitude }: ByLocation_JsonObject, language: string) {
  const [from, to] = [`${degrees(GateLat)},${degrees(GateLong)}`, `${degrees(PlaceLatitude)},${degrees(PlaceLongitude)}`];
  return { url: `${PlaceArea}/dir/${from}/${to}?hl=${language}`, urlNavigate: `${PlaceArea}?saddr=${from}&daddr=${to}` };
}
