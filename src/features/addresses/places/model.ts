import { domain, one, secret, serverAction, text } from '../../../runtime/objects';

// What the address service tells of a place, in sections. Outlines and points are texts of coordinates, the longitude first
// unless it is said otherwise.

/** A building or another place. */
export class SmartSearchResult_Root extends domain('Tolvar.SmartSearchResult_Root') {}
export class SmartSearchResult_BUILDING extends domain('Tolvar.SmartSearchResult_BUILDING') {
  SmartSearchResult_BUILDING_SmartSearchResult_Root = one(() => SmartSearchResult_Root);
}
export class SmartSearchResult_JsonObject extends domain('Tolvar.SmartSearchResult_JsonObject') {
  SHAPE = text;
  SmartSearchResult_JsonObject_SmartSearchResult_BUILDING = one(() => SmartSearchResult_BUILDING);
}
export class SmartSearchResult_TOLVAR extends domain('Tolvar.SmartSearchResult_TOLVAR') {
  SmartSearchResult_TOLVAR_SmartSearchResult_Root = one(() => SmartSearchResult_Root);
}
export class SmartSearchResult_JsonObject_2 extends domain('Tolvar.SmartSearchResult_JsonObject_2') {
  /** Its entrance. */
  SHAPE = text;
  /** Its geo-address. */
  Tolvar = text;
  Address = text;
  SmartSearchResult_JsonObject_2_SmartSearchResult_TOLVAR = one(() => SmartSearchResult_TOLVAR);
}

/** A plot, and what stands on it. */
export class SSR_Parcel_Root extends domain('Tolvar.SSR_Parcel_Root') {}
export class Parcel_BUILDINGS extends domain('Tolvar.Parcel_BUILDINGS') {
  Parcel_BUILDINGS_SSR_Parcel_Root = one(() => SSR_Parcel_Root);
}
export class Parcel_JsonObject_2 extends domain('Tolvar.Parcel_JsonObject_2') {
  SHAPE = text;
  Parcel_JsonObject_2_Parcel_BUILDINGS = one(() => Parcel_BUILDINGS);
}
export class Parcel_PARCEL extends domain('Tolvar.Parcel_PARCEL') {
  Parcel_PARCEL_SSR_Parcel_Root = one(() => SSR_Parcel_Root);
}
export class Parcel_JsonObject extends domain('Tolvar.Parcel_JsonObject') {
  SHAPE = text;
  Address = text;
  Parcel_JsonObject_Parcel_PARCEL = one(() => Parcel_PARCEL);
}
export class Parcel_TOLVAR extends domain('Tolvar.Parcel_TOLVAR') {
  Parcel_TOLVAR_SSR_Parcel_Root = one(() => SSR_Parcel_Root);
}
export class Parcel_JsonObject_3 extends domain('Tolvar.Parcel_JsonObject_3') {
  SHAPE = text;
  Tolvar = text;
  Parcel_JsonObject_3_Parcel_TOLVAR = one(() => Parcel_TOLVAR);
}

/** A community or a park. */
export class SSR_Community_Root extends domain('Tolvar.SSR_Community_Root') {}
export class SSR_Community_COMMUNITY extends domain('Tolvar.SSR_Community_COMMUNITY') {
  SSR_Community_COMMUNITY_SSR_Community_Root = one(() => SSR_Community_Root);
}
export class SSR_Community_JsonObject extends domain('Tolvar.SSR_Community_JsonObject') {
  SHAPE = text;
  Address = text;
  SSR_Community_JsonObject_SSR_Community_COMMUNITY = one(() => SSR_Community_COMMUNITY);
}

const request = { Request: secret(text) };
export const ACT_SmartSearchResult_REST = serverAction(
  'Tolvar.ACT_SmartSearchResult_REST',
  request,
  one(() => SmartSearchResult_Root),
);
export const ACT_SmartSearchResultParcel_REST = serverAction(
  'Tolvar.ACT_SmartSearchResultParcel_REST',
  request,
  one(() => SSR_Parcel_Root),
);
export const ACT_SmartSearchResultCommunity_REST = serverAction(
  'Tolvar.ACT_SmartSearchResultCommunity_REST',
  request,
  one(() => SSR_Community_Root),
);

/** What a map shows of a place. Outlines and points are separated by ";", their numbers by ",". */
export class DrawPlot extends domain('Tolvar.DrawPlot') {
  Shape = text;
  /** Where its marker stands. */
  PlaceLongLat = text;
  /** Written on the marker. */
  TolvarNumber = text;
  Address = text;
  /** Where the map was tapped last. */
  OnTapLat = text;
  OnTapLong = text;
}

/** What lies where a map was tapped; here the latitude comes first. */
export class MapTap_Root extends domain('Tolvar.MapTap_Root') {
  /** "No data found" where nothing does. */
  ExpMessage = text;
}
export class MapTap_BuildingInfo extends domain('Tolvar.MapTap_BuildingInfo') {
  MapTap_BuildingInfo_MapTap_Root = one(() => MapTap_Root);
}
export class MapTap_Enterance extends domain('Tolvar.MapTap_Enterance') {
  MapTap_Enterance_MapTap_BuildingInfo = one(() => MapTap_BuildingInfo);
}
export class MapTap_JsonObject extends domain('Tolvar.MapTap_JsonObject') {
  Tolvar = text;
  LatLng = text;
  Address = text;
  MapTap_JsonObject_MapTap_Enterance = one(() => MapTap_Enterance);
}
export class MapTap_EntranceInfo extends domain('Tolvar.MapTap_EntranceInfo') {
  MapTap_EntranceInfo_MapTap_Root = one(() => MapTap_Root);
}
export class MapTap_Building extends domain('Tolvar.MapTap_Building') {
  MapTap_Building_MapTap_EntranceInfo = one(() => MapTap_EntranceInfo);
}
export class MapTap_JsonObject_2 extends domain('Tolvar.MapTap_JsonObject_2') {
  /** The corners of its outline, separated by ";". */
  Coord = text;
  MapTap_JsonObject_2_MapTap_Building = one(() => MapTap_Building);
}
export const ACT_MapTap_REST = serverAction(
  'Tolvar.ACT_MapTap_REST',
  { DrawPlot: one(() => DrawPlot) },
  one(() => MapTap_Root),
);

/** A point to which a route leads, in decimal degrees. */
export class TolvarNavigation extends domain('Tolvar.TolvarNavigation') {
  Lat = text;
  Longi = text;
}
const point = one(() => TolvarNavigation);
/** The point to drive to, for a text of coordinates. */
export const ACT_GetCoordinatesForDrive_Barcode = serverAction('Tolvar.ACT_GetCoordinatesForDrive_Barcode', { Shape: text }, point);
/** The same for one that begins with the latitude. */
export const ACT_GetCoordinatesForDrive = serverAction('Tolvar.ACT_GetCoordinatesForDrive', { Shape: text }, point);
