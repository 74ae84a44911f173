import { showDirections, showOnMap } from '../../../common/wayThere';
import { child, say } from '../../../runtime';
import { Frame_location, type JsonObject_Visit_List2, type Locaion_map } from './model';

/** What the map shows: whoever keeps their own position to themselves sees it too. */
export const ACT_Retrieve_MapLocation = (location: Locaion_map) => child(location, Frame_location);

export const ACT_VarnoFrame_ShowDirection = ({ Latitude, Longitude }: JsonObject_Visit_List2) => showDirections(Latitude, Longitude);
export const ACT_VarnoFrame_ShowMap = ({ Address, AddressAr }: JsonObject_Visit_List2) => showOnMap(say([Address, AddressAr]));
