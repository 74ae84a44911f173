import { log } from '../runtime';
import { reverseGeocode } from '../runtime/device/geocoding';

/** A coordinate as exact as an address needs it. */
export const rounded = (degrees = '') => String(Math.round(Number(degrees) * 10_000) / 10_000);
/** The address of a point; where none comes, the point itself. */
export async function placeAt(latitude: string, longitude: string) {
  const point = [rounded(latitude), rounded(longitude)] as const;
  const address = await reverseGeocode(Number(point[0]), Number(point[1]), 5000).catch(error =>
    log.warning('The point has no address', error),
  );
  return address || point.join(', ');
}
