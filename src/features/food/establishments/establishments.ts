import { whereabouts } from '../../../common/location';
import { CallRestService } from '../../../common/webRequests';
import { create, open, withProgress, type Pair } from '../../../runtime';
import type { Grade } from '../grades';
import { CulsterMap, RET_BusinessName, WidgetKey, WidgetURL } from './model';

const minute = 60_000;

/** The map begins where the person is: the position with which it was opened is still good. */
export async function loc_food() {
  const here = await whereabouts(minute);
  if (!here) throw new Error('There is no map without a position');
  const [APIUrl, APIKey] = await Promise.all([WidgetURL(), WidgetKey()]);
  return create(CulsterMap, {
    Latitude: here.Latitude!.toFixed(),
    Longitude: here.Longitude!.toFixed(),
    SelectedMarker: '',
    APIUrl,
    APIKey,
  });
}

export interface Listed {
  id: string;
  name: Pair;
  grade: Grade;
  latitude: string;
  longitude: string;
}
/** Where the inspected establishments are, and their grades. */
export async function establishmentsOn({ APIUrl = '', APIKey }: CulsterMap) {
  const answer = await CallRestService(APIUrl, 'GET', JSON.stringify({ 'x-api-key': APIKey }));
  const { establishments }: { establishments?: Listed[] } = JSON.parse(answer);
  if (!establishments) throw new Error('The map service gave no establishments');
  return establishments;
}

export const ACT_CreateDetails = ({ SelectedMarker }: CulsterMap) =>
  withProgress(async () => {
    const establishment = await RET_BusinessName({ ClusterMap: SelectedMarker });
    if (!establishment) throw new Error('The establishment is not known');
    open('FoodServices.Map_View_2', establishment);
  });
