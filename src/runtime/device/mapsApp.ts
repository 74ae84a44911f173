import { language } from '../language';
import { setting } from '../server/session';
import { openAddress } from './addresses';
import { isBrowser, phoneOS } from './platform';

// The phone's maps app; in a browser the city's map page stands in for it. Both answer whether it could be opened.

/** Leads to a place. A phone knows where the way begins; the map page has to be told. */
export const NavigateTo = (location = '', from = '') =>
  lead(location, { android: 'google.navigation:q=', ios: 'maps://?daddr=' }, { saddr: from, daddr: location });
export const OpenMap = (location = '') => lead(location, { android: 'geo:0,0?q=', ios: 'maps://?q=' }, { q: location });

async function lead(location: string, apps: Record<typeof phoneOS, string>, page: Record<string, string>) {
  if (!location.trim()) throw new Error('The maps app needs a place');
  if (isBrowser) return openAddress(`${setting('CommonModule.GoogleMapURL')}?${new URLSearchParams({ ...page, hl: language.code })}`);
  return openAddress(apps[phoneOS] + encodeURIComponent(location), ['google.navigation:', 'geo:', 'maps:']);
}
