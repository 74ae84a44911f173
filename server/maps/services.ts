/*
 * Answers autocomplete, details, nearby and geocoding queries as JSON from the map's own data. The
 * first three go through `withKey`, which checks that a key is present and hands them `say`, a
 * function that picks the name in the language asked for.
 */
import { json, type Page } from '../serve';
import type { Name } from './ground/districts';
import { addressAt } from './addresses';
import { places, type Place } from './places';
import { nearest, placeNamed, search } from './search';
import { metresBetween, parsePosition, type Position } from './ground/sheet';

/** The key that the app's widgets show to the places service. */
export const placesKey = 'varno-places-key';

/**
 * An index into a name pair: `ar` and `ar-AE` give 1, while a missing or other language gives 0.
 */
const halfOf = (query: URLSearchParams) => (query.get('language')?.startsWith('ar') ? 1 : 0);

/** Whoever shows no key is refused, as by the real service. */
const withKey =
  (serve: (query: URLSearchParams, say: (name: Name) => string) => object): Page =>
  ({ query }) =>
    json(query.get('key') ? serve(query, name => name[halfOf(query)]) : { status: 'REQUEST_DENIED', error_message: 'The key is missing.' });

const found = ({ position: location }: { position: Position }) => ({ geometry: { location } });

export const autocomplete = withKey((query, say) => ({
  status: 'OK',
  predictions: search(query.get('input') ?? '')
    .slice(0, 6)
    .map(({ id, name, address }) => ({
      place_id: id,
      description: `${say(name)} - ${say(address)}`,
      structured_formatting: { main_text: say(name), secondary_text: say(address) },
    })),
}));

export const details = withKey((query, say) => {
  // Takes the ids that autocomplete hands out, which may belong to districts and roads as well as
  // places.
  const place = placeNamed(query.get('place_id') ?? '');
  return place
    ? { status: 'OK', result: { ...found(place), name: say(place.name), formatted_address: say(place.address) } }
    : { status: 'NOT_FOUND' };
});

export const nearby = withKey((query, say) => {
  const position = parsePosition(query.get('location') ?? '');
  if (!position) return { status: 'INVALID_REQUEST' };
  // The search also returns districts and roads, so its ids only serve to filter the places.
  const wanted = new Set(search(query.get('keyword') ?? '').map(place => place.id));
  const chosen: Place[] = places.filter(place => wanted.has(place.id));
  // When the keyword matches no place, the service centres are listed instead, nearest first.
  const near = chosen.length
    ? chosen.toSorted((a, b) => metresBetween(a.position, position) - metresBetween(b.position, position))
    : nearest('serviceCentre', position);
  return {
    status: 'OK',
    results: near.slice(0, 20).map(place => ({ ...found(place), name: say(place.name), formatted_address: say(place.name) })),
  };
});

/** Serves browsers, which have no geocoder of their own; it asks for no key. */
export const geocode: Page = ({ query }) => {
  const position = parsePosition(query.get('latlng') ?? '');
  // A position that can't be parsed ends in the same ZERO_RESULTS as one without an address.
  const address = position && addressAt(position);
  return json(
    address ? { status: 'OK', results: [{ formatted_address: address[halfOf(query)] }] } : { status: 'ZERO_RESULTS', results: [] },
  );
};
