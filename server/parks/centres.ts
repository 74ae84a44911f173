/*
 * Answers a search for service centres in two steps. The action turns the person's position and
 * language into an address on this server, and the page at that address reads them back and lists
 * what nearest finds, as JSON.
 */
import * as model from '../../src/features/parks/centres/model';
import { metresBetween } from '../maps/ground/sheet';
import { nearest } from '../maps/search';
import { answers, json, type Feature } from '../serve';

// The service centres around a person, nearest first.

const path = '/service-centres';

export const actions = answers(model, {
  MF_GOOGLE_API_KEY: ({ CurrentUserLocation_Latitude: lat, CurrentUserLocation_Longitude: lng, userLang_var }) =>
    lat && lng && `${path}?location=${lat.toFixed()},${lng.toFixed()}&language=${userLang_var === 'ar' ? 'ar' : 'en'}`,
});

export const pages: Feature['pages'] = {
  [path]({ query }) {
    // An empty location gives lat 0, as Number('') is 0, but lng stays NaN.
    const [lat = NaN, lng = NaN] = (query.get('location') ?? '').split(',').map(Number);
    const half = query.get('language') === 'ar' ? 1 : 0;
    // One NaN spoils the sum, so a single test covers both.
    const centres = Number.isFinite(lat + lng) ? nearest('serviceCentre', { lat, lng }) : [];
    const results = centres.map(({ name, position }) => {
      const away = (metresBetween(position, { lat, lng }) / 1000).toFixed(1);
      return { formatted_address: [`${name[0]}, ${away}\u00a0km`, `${name[1]}، ${away}\u00a0كم`][half], geometry: { location: position } };
    });
    return json({ status: 'OK', results });
  },
};
