/*
 * Supplies the map of establishments with its data, in the order in which it is needed: the
 * position and the access to the service, then the list, then the details of a tapped place. What
 * one step finds is kept on the CulsterMap for the next.
 */
import { findPosition } from '../../../common/location';
import { rowsFrom } from '../../../common/webRequests';
import { create, open, withProgress, type Pair } from '../../../runtime';
import type { Grade } from '../grades';
import { CulsterMap, RET_BusinessName, WidgetKey, WidgetURL } from './model';

const minute = 60_000;

/** The map begins where the person is: the position with which it was opened is still good. */
export async function loc_food() {
  const here = await findPosition(minute);
  if (!here) throw new Error('There is no map without a position');
  // Neither answer depends on the other, so they are fetched together; if one fails, no map is
  // made.
  const [APIUrl, APIKey] = await Promise.all([WidgetURL(), WidgetKey()]);
  return create(CulsterMap, {
    Latitude: here.Latitude!.toFixed(),
    Longitude: here.Longitude!.toFixed(),
    SelectedMarker: '',
    APIUrl,
    APIKey,
  });
}

/**
 * The coordinates are texts here and may turn out unusable; the map converts them and leaves out
 * those that fail.
 */
export interface Listed {
  id: string;
  name: Pair;
  grade: Grade;
  latitude: string;
  longitude: string;
}
/** Where the inspected establishments are, and their grades. */
export const establishmentsOn = ({ APIUrl = '', APIKey }: CulsterMap) =>
  rowsFrom<Listed>(APIUrl, JSON.stringify({ 'x-api-key': APIKey }), 'establishments');

export const ACT_CreateDetails = ({ SelectedMarker }: CulsterMap) =>
  withProgress(async () => {
    // SelectedMarker holds the id of a Listed, as the map uses that id for the key of its place.
    const establishment = await RET_BusinessName({ ClusterMap: SelectedMarker });
    if (!establishment) throw new Error('The establishment is not known');
    open('FoodServices.Map_View_2', establishment);
  });
