/*
 * Runs the address search, from the text in the field to the page of a hit. ACT_SearchTolvarPlace
 * only sets flags on the search object; ACT_SmartSearch sends the request, hitsIn digs the hits
 * out of the answer, and openHit opens one and remembers it.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { cityCentre, GetCurrentLocation_QZ } from '../../common/location';
import { child, children, create, log, nextRender, open, say, withProgress } from '../../runtime';
import { keepInHistory } from './history';
import {
  ACT_SmartSearch_REST,
  SmartSearch_AUTOFILL,
  SmartSearch_JsonObject,
  SmartSearch_LEVEL1,
  TolvarSearch,
  type SmartSearch_Root,
} from './model';
import { openPlace, searching, type Opening } from './places/opening';
import { searchRequest } from './request';

export const DS_TolvarSearchContext = () => open('Tolvar.TolvarSearch', create(TolvarSearch));
export const ACT_ShowDraggableMap = () => open('Tolvar.TolvarSearchFromMapLocation', create(TolvarSearch));

/** Searches for what stands in the field, also if that was searched before. */
export async function ACT_SearchTolvarPlace(search: TolvarSearch) {
  SUB_SetScreenName_Firebase('Tolvar_Search', 'Tolvar', 'Home');
  search.ShowDetails = false;
  search.HasError = !search.TolvarNo;
  if (search.HasError) return;
  // The screen has to render once with ShowDetails off. Set to false and true in one go, the flag
  // would end as it began, and a repeated search would change nothing.
  await nextRender();
  search.ShowDetails = true;
}

export const ACT_SmartSearch = (search: TolvarSearch) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Tolvar_ResultCall', 'Tolvar', 'Home');
    const found = await Tolvar_SearchLogic(search);
    // A missing answer becomes an error, so that callers can tell it from an answer without hits,
    // which is returned as usual.
    if (!found) throw new Error('The address search gave no answer');
    return found;
  }, searching);

async function Tolvar_SearchLogic({ TolvarNo }: TolvarSearch) {
  log.info('Request Initiated ');
  // A position that can't be had doesn't stop the search: the failure becomes undefined, and the
  // city centre is sent instead.
  const here = await GetCurrentLocation_QZ(3000, false, 3000).catch(() => undefined);
  if (here) log.info('LOcation Created ');
  const { Latitude, Longitude } = here ?? cityCentre();
  const Request = await searchRequest(TolvarNo, say(['E', 'A']), `${Latitude},${Longitude}`);
  log.info('Request Created ');
  return ACT_SmartSearch_REST({ Request });
}

export const hitsIn = (found: SmartSearch_Root) =>
  children(child(child(found, SmartSearch_LEVEL1), SmartSearch_AUTOFILL), SmartSearch_JsonObject);

export function ACT_GetSmartSerachResopnse(found: SmartSearch_Root) {
  const hits = hitsIn(found);
  // Unlike hitsIn, this also marks the answer itself: IsExp is true when the list is empty.
  found.IsExp = !hits.length;
  return hits;
}

/** Whoever goes back finds it among the places opened before. */
export const openHit = (hit: SmartSearch_JsonObject, how?: Opening) => Promise.all([keepInHistory(hit), openPlace(hit, how)]);
export const ACT_SmartSearchResult = (hit: SmartSearch_JsonObject) => withProgress(() => openHit(hit), searching);
