import { explain } from '../../../common/dialogs';
import { showDirections, showOnMap } from '../../../common/wayThere';
import { child } from '../../../runtime';
import { askForPosition } from '../../../runtime/device/position';
import { Frame_location, type JsonObject_Visit_List2, type Locaion_map } from './model';

/** What the map shows; nothing for whoever doesn't let the phone tell where it is. */
export async function ACT_Retrieve_MapLocation(location: Locaion_map) {
  if (await askForPosition()) return child(location, Frame_location);
  await explain(['Need Location Permission', 'يلزم السماح بالوصول إلى الموقع']);
}

export const ACT_VarnoFrame_ShowDirection = ({ Latitude, Longitude }: JsonObject_Visit_List2) => showDirections(Latitude, Longitude);
export const ACT_VarnoFrame_ShowMap = ({ Address }: JsonObject_Visit_List2) => showOnMap(Address);
