/*
 * Looks up the building at a tapped point and opens its page. ACT_OnMapTap adds the progress
 * overlay, the log and the message around buildingAt, which does the lookup alone and gives
 * undefined when nothing usable is found.
 */
import { child, create, log, message, open, withProgress } from '../../../runtime';
import * as places from './model';
import { DrawPlot } from './model';
import { searching } from './opening';

/** Shows the building that was tapped on a map. */
export const ACT_OnMapTap = (tapped: DrawPlot) =>
  withProgress(async () => {
    log.info(`On Map Tap  ${tapped.OnTapLat} - ${tapped.OnTapLong}\n`);
    const building = await buildingAt(tapped);
    if (!building) return message(['Data not available.', 'لا توجد بيانات']);
    log.info(`Shape is ${building.Shape}\n\nLatLong is ${building.PlaceLongLat}`);
    open('Tolvar.MapTapSearchResult', building);
  }, searching);

/** What stands where a map was tapped. */
export async function buildingAt(tapped: DrawPlot) {
  const answer = await places.ACT_MapTap_REST({ DrawPlot: tapped });
  if (answer?.ExpMessage === 'No data found') return;
  // The names run crosswise: the entrance is read from below MapTap_BuildingInfo, and the building
  // from below MapTap_EntranceInfo.
  const entrances = child(child(answer, places.MapTap_BuildingInfo), places.MapTap_Enterance);
  const entrance = child(entrances, places.MapTap_JsonObject);
  const buildings = child(child(answer, places.MapTap_EntranceInfo), places.MapTap_Building);
  const building = child(buildings, places.MapTap_JsonObject_2);
  if (!entrance || !building) return;
  // The outline arrives with semicolons and is kept with commas: '1;2;3' becomes '1,2,3'.
  return create(DrawPlot, {
    Shape: building.Coord?.replaceAll(';', ','),
    PlaceLongLat: entrance.LatLng,
    TolvarNumber: entrance.Tolvar,
    Address: entrance.Address,
  });
}
