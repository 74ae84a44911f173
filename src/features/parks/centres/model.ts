import { decimal, domain, serverAction, text } from '../../../runtime/objects';

/** One search for the service centres around a person, and the way to one of them. */
export class NearestCenter extends domain('NearestCenter.NearestCenter') {
  /** Answers the centres nearby. */
  URLForWidget = text;
  /** Where the search was made. */
  latitudeNearestCenter = text;
  longitudeNearestCenter = text;
  /** The chosen centre. */
  destLat = text;
  destLong = text;
  /** Where the person was when choosing it. */
  originLat = text;
  originLong = text;
}
/** The address that answers the centres near a position; the key to the places service stays on the server. */
export const MF_GOOGLE_API_KEY = serverAction(
  'NearestCenter.MF_GOOGLE_API_KEY',
  { CurrentUserLocation_Latitude: decimal, CurrentUserLocation_Longitude: decimal, userLang_var: text },
  text,
);
