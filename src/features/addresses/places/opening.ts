/*
 * Finds the details of a place at the address service and opens the page that fits its kind.
 * openPlace builds one request text and hands it to one of three lookups, chosen by
 * Featureclass_id. Each lookup ends either in a message or in an opened page. The parcel and
 * community pages get a DrawPlot made here, while the general page gets the answer itself, which
 * DS_CreatePlotContext can turn into a DrawPlot.
 */
import { JS_SplitStringCsv } from '../../../common/texts';
import { child, create, message, open, type Pair } from '../../../runtime';
import { detailsRequest, type Known } from '../request';
import * as places from './model';
import { DrawPlot } from './model';

export const searching: Pair = ['Searching...', 'جاري البحث'];
export const noData: Pair = ['Data not available.', 'البيانات غير موجودة'];
const noService: Pair = ['Service not available.', 'الخدمة غير متوفرة'];

export interface Opening {
  /** What is said when there is no answer. */
  without?: Pair;
  /** The classes that are shown as areas: a park is one among the favourites, and a place everywhere else. */
  areas?: readonly string[];
}
/** Opens the page of a place. */
export async function openPlace(place: Known, { without = noService, areas = ['6'] }: Opening = {}) {
  const Request = await detailsRequest(place);
  const { Featureclass_id = '' } = place;
  // This test comes before the areas, so '5' is a parcel whatever the caller lists. The caller's
  // without isn't passed on to either special lookup.
  if (Featureclass_id === '5') return ACT_SearchForParcel(Request);
  if (areas.includes(Featureclass_id)) return ACT_SearchForCommunity(Request);
  const answer = await places.ACT_SmartSearchResult_REST({ Request });
  if (!answer) return message(without);
  // Both the building and the entrance have to be there, because a plot made from this answer
  // takes its outline from one and its point, number and address from the other.
  if (!ACT_GetPlaceCordinatesFromSmartResults(answer) || !entranceIn(answer)) return message(noData);
  open('Tolvar.SmartSearchResult_Details', answer);
}

/** The outline of what stands on a plot, or of the plot itself. */
async function ACT_SearchForParcel(Request: string) {
  const answer = await places.ACT_SmartSearchResultParcel_REST({ Request });
  const building = child(child(answer, places.Parcel_BUILDINGS), places.Parcel_JsonObject_2);
  const entrance = child(child(answer, places.Parcel_TOLVAR), places.Parcel_JsonObject_3);
  const parcel = child(child(answer, places.Parcel_PARCEL), places.Parcel_JsonObject);
  // A building counts only together with its entrance. Otherwise the outline of the parcel is
  // used, and its own coordinates, split at the commas, stand in for the entrance. A parcel
  // without a SHAPE leaves shown falsy, which ends in noData.
  const shown =
    building && entrance
      ? { Shape: building.SHAPE, PlaceLongLat: entrance.SHAPE, TolvarNumber: entrance.Tolvar }
      : parcel?.SHAPE && { Shape: parcel.SHAPE, PlaceLongLat: JS_SplitStringCsv(parcel.SHAPE) };
  if (!shown) return message(noData);
  open('Tolvar.SmartSearchResult_ForParcel', create(DrawPlot, { ...shown, Address: parcel?.Address }));
}

async function ACT_SearchForCommunity(Request_1: string) {
  const answer = await places.ACT_SmartSearchResultCommunity_REST({ Request: Request_1 });
  // No answer at all and an answer without a community are told apart: the first says noService,
  // the second noData.
  if (!answer) return message(noService);
  const community = child(child(answer, places.SSR_Community_COMMUNITY), places.SSR_Community_JsonObject);
  if (!community) return message(noData);
  open('Tolvar.CommunitySearchResultMap', create(DrawPlot, { Shape: community.SHAPE, Address: community.Address }));
}

export const ACT_GetPlaceCordinatesFromSmartResults = (place: places.SmartSearchResult_Root) =>
  child(child(place, places.SmartSearchResult_BUILDING), places.SmartSearchResult_JsonObject);
const entranceIn = (place: places.SmartSearchResult_Root) =>
  child(child(place, places.SmartSearchResult_TOLVAR), places.SmartSearchResult_JsonObject_2);

export function DS_CreatePlotContext(place: places.SmartSearchResult_Root) {
  const entrance = entranceIn(place);
  return create(DrawPlot, {
    Shape: ACT_GetPlaceCordinatesFromSmartResults(place)?.SHAPE,
    PlaceLongLat: entrance?.SHAPE,
    TolvarNumber: entrance?.Tolvar,
    Address: entrance?.Address,
  });
}
