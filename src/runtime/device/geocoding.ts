import * as Location from 'expo-location';

/** The address of a point, from the phone's own geocoder; a point without one is a failure. */
export async function addressOf(latitude: number, longitude: number): Promise<string> {
  const [found] = await Location.reverseGeocodeAsync({ latitude, longitude });
  const parts = found && [found.street, found.name !== found.street && found.name, found.district, found.city];
  const address = found?.formattedAddress ?? parts?.filter(Boolean).join(' - ');
  if (!address) throw new Error('No address was found for this position.');
  return address;
}
