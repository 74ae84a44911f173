import { open } from '../../runtime';

/** Leads the way to a place, under its name. */
export const NAV_LatLongPageHeader = (_lat: string, _lgn: string, pageHeader: string) => open('Varno_Park_And_Beaches.Navigate', undefined, [pageHeader, pageHeader]);
