/*
 * Reads and writes the places opened before, on one of two paths: by the device's id for a guest,
 * by the account for a user. Both directions ask isGuest, so what is saved on one path is read
 * back on the same one. After saving, keepInHistory refreshes ACT_GetHistory, which renews the
 * list under the search.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { isGuestHere } from '../../common/user';
import { log, refresh, withProgress } from '../../runtime';
import { deviceInformation } from '../../runtime/device/information';
import {
  GEDevicce_TolvarHistory,
  PrepareSearchHistory,
  SaveSearchResults_PortalUser,
  SaveTolvarSearch_Device,
  type History_Copy,
  type SmartSearch_JsonObject,
} from './model';
import { openPlace, searching } from './places/opening';

// What a guest has opened belongs to the device, and what a user has opened to the user.

const isGuest = async () => (await isGuestHere()) !== false;

export async function ACT_GetHistory() {
  SUB_SetScreenName_Firebase('Tolvar_History', 'Tolvar', 'Home');
  // isGuest is true unless isGuestHere says false outright, so an unclear answer leads to the
  // device's history. A missing list becomes an empty one.
  if (!(await isGuest())) return (await PrepareSearchHistory({ SearchHistoryList_NP: [] })) ?? [];
  const { UniqueId: uniqueID } = await deviceInformation();
  const opened = (await GEDevicce_TolvarHistory({ uniqueID, SearchHistoryList_NP: [] })) ?? [];
  log.info(`Recent Search : ${opened.length}`);
  return opened;
}

/** A place opens also where it can't be kept. */
export async function keepInHistory(hit: SmartSearch_JsonObject) {
  // The save actions use other names than a hit does: Emirate goes out as Emirates,
  // Featureclass_id as FeatureID and Dgis_id as DgisID.
  const { Text, Category, Emirate: Emirates, Featureclass_id: FeatureID, Dgis_id: DgisID, Distance } = hit;
  const opened = { Text, Category, Emirates, FeatureID, DgisID, Distance };
  try {
    if (await isGuest()) await SaveTolvarSearch_Device({ UniqueID: (await deviceInformation()).UniqueId, ...opened });
    else await SaveSearchResults_PortalUser(opened);
    // Comes after the awaited save, as an earlier refresh could fetch the list without the new
    // place.
    refresh(ACT_GetHistory);
  } catch (error) {
    log.warning('A place that was opened is missing in the history', error);
  }
}

export const ACT_SearchFromHistory = (before: History_Copy) => withProgress(() => openPlace(before), searching);
