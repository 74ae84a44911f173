/*
 * Builds two map links from coordinates given as text, and adds a walking target to both where
 * there is one.
 */
import { create, setting } from '../runtime';
import { getlanguagEenORar } from './language';
import { NavParams, PlainString } from './model';

export function getMapUrlFromVXparkLoc({ origin_lat, origin_lng, dest_lat, dest_lng, onFootTo }: NavParams) {
  const links = getMapUrlFromRawData(origin_lat, origin_lng, dest_lat, dest_lng);
  if (!onFootTo) return links;
  // Encoded, so that an & in the target can't begin another parameter.
  const walk = `&onFootTo=${encodeURIComponent(onFootTo)}`;
  return Object.assign(links, { first: links.first + walk, second: links.second + walk });
}

/** The directions page of a route, and the link that starts the navigation. */
export function getMapUrlFromRawData(origin_lat = '', origin_long = '', dest_lat = '', dest_long = '') {
  // Degrees are encoded one by one to keep the comma between them plain: '25.2' and '55.3' give
  // 25.2,55.3.
  const place = (...degrees: string[]) => degrees.map(encodeURIComponent).join(',');
  const [from, to] = [place(origin_lat, origin_long), place(dest_lat, dest_long)];
  return create(PlainString, {
    first: `${setting('CommonModule.MAP_DIRECTIONS_URL')}/maps/dir/${from}/${to}?hl=${getlanguagEenORar()}`,
    second: `${setting('CommonModule.MAP_ROUTE_URL')}/maps?saddr=${from}&daddr=${to}`,
  });
}
