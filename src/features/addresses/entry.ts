/*
 * Leads from the card hub to the search or to the map of the person's surroundings. Both ways go
 * through fromHere, which asks for the position first and goes on only when there is one. The
 * overview page then calls placeHere to turn that position into something to draw.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { locationSettingsAlert } from '../../common/location';
import type { Geolocation } from '../../common/model';
import { create, log, open, withProgress } from '../../runtime';
import { askForPosition } from '../../runtime/device/position';
import { VAL_EmptyStringCheck } from '../payments/search/search';
import { TolvarRequest, TolvarSearch } from './model';
import { positionNow } from './places/drive';
import { DrawPlot } from './places/model';
import { searching } from './places/opening';
import { buildingAt } from './places/tap';

// The card hub's way to the addresses: everything here begins where the person is.

export const DSS_TolvarRequest_CreateContext = () => create(TolvarRequest);

export async function ACT_TolvarRequest_ShowTolvar(request: TolvarRequest) {
  SUB_SetScreenName_Firebase('Tolvar_Search', 'Tolvar', 'Home');
  // An empty number ends here, before the person is asked for a position.
  request.HasValidationError = !VAL_EmptyStringCheck(request.TolvarNumber);
  if (request.HasValidationError) return;
  await fromHere(() => open('Tolvar.TolvarSearch', create(TolvarSearch, { TolvarNo: request.TolvarNumber, ShowDetails: true })));
}
export const ACT_CheckLocation_ForMap = () =>
  fromHere(here => {
    log.info(`${here.Latitude}\n${here.Longitude}`);
    open('Tolvar.TolvarOverview', here);
  });

const fromHere = (go: (here: Geolocation) => unknown) =>
  withProgress(async () => {
    await askForPosition();
    const here = await positionNow();
    // positionNow gives undefined instead of failing, so a missing position ends in the settings
    // alert and go is never called without one.
    await (here ? go(here) : locationSettingsAlert());
  });

/** The building in which the person is, or the bare spot. */
export const placeHere = ({ Latitude, Longitude }: Geolocation) =>
  withProgress(async () => {
    const [OnTapLat, OnTapLong] = [Latitude?.toFixed(), Longitude?.toFixed()];
    const spot = create(DrawPlot, { OnTapLat, OnTapLong, PlaceLongLat: `${OnTapLat},${OnTapLong}` });
    // Where no building is found the spot itself is returned, its text written latitude first, as
    // the overview tells PlaceMap.
    return (await buildingAt(spot)) ?? spot;
  }, searching);
