/*
 * Asks the places service for suggestions to a text and for the position of one suggestion. Both
 * go through ask, which throws on a status other than OK or ZERO_RESULTS, so a caller can tell a
 * refusal from an empty answer.
 */
import { setting } from '../../runtime';
import { jsonAt } from '../../runtime/server/outside';
import { coordinate, type Coordinate } from '../map/region';

export interface Suggestion {
  place_id: string;
  structured_formatting: { main_text: string; secondary_text?: string };
}
/**
 * Spread whole into the query, so the field names are the names of the parameters sent.
 */
export interface Service {
  key: string;
  language: string;
}

async function ask(what: 'autocomplete' | 'details', parameters: Record<string, string>) {
  const answer = await jsonAt(`${setting('CommonModule.PLACES_URL')}/${what}/json?${new URLSearchParams(parameters)}`);
  if (answer.status !== 'OK' && answer.status !== 'ZERO_RESULTS') throw new Error(`The places service refused: ${answer.status}`);
  return answer;
}

/** Places in the country whose names begin with the text. */
export const suggest = async (input: string, service: Service): Promise<Suggestion[]> =>
  (await ask('autocomplete', { input, ...service, components: 'country:ae' })).predictions ?? [];

export async function positionOf({ place_id }: Suggestion, service: Service): Promise<Coordinate | undefined> {
  const location = (await ask('details', { place_id, ...service })).result?.geometry?.location;
  return coordinate(location?.lat, location?.lng);
}
