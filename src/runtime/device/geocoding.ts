import { language } from '../language';
import { jsonAt } from '../server/outside';
import { setting } from '../server/session';

/** The address of a point, in the language of the app; a phone's own geocoder would speak the phone's, and wants to know where the person is. */
export async function reverseGeocode(latitude: number, longitude: number, patience?: number): Promise<string> {
  const query = new URLSearchParams({ latlng: `${latitude},${longitude}`, language: language.code });
  const { results } = await jsonAt(`${setting('CommonModule.GEOCODING_URL')}?${query}`, patience);
  if (!results?.[0]) throw new Error('The answer holds no address for this position.');
  return results[0].formatted_address;
}
