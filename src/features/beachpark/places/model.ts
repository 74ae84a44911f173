import { decimal, domain, flag, number, one, serverAction, text } from '../../../runtime/objects';

/** A place as the guide lists it, and where a route leads. */
export class ByLocation_JsonObject extends domain('Al_Sorvel.ByLocation_JsonObject') {
  PlaceDetailId = number;
  PlaceDetailedName = text;
  PlaceDetailedNameAr = text;
  PlaceDescription = text;
  PlaceDescriptionAr = text;
  PlaceLatitude = decimal;
  PlaceLongitude = decimal;
  /** Where the route begins. */
  GateLat = decimal;
  GateLong = decimal;
  /** Where the maps are found on the web. */
  PlaceArea = text;
  ByLocation_JsonObject_ByLocation_Response = one(() => ByLocation_Response);
}
export class ByLocation_Response extends domain('Al_Sorvel.ByLocation_Response') {}
/** The places of a type, as the guide numbers the types. */
export const GetPlaceByLocationREST = serverAction(
  'Al_Sorvel.GetPlaceByLocationREST',
  { PlaceID: text },
  one(() => ByLocation_Response),
);

/** A place that can be booked. */
export class PlaceDetails_JsonObject extends domain('Al_Sorvel.PlaceDetails_JsonObject') {
  PlaceDetailId = number;
  PlaceDetailedName = text;
  PlaceDetailedNameAr = text;
  PlaceDescription = text;
  PlaceDescriptionAr = text;
  PlaceLatitude = decimal;
  PlaceLongitude = decimal;
  PlaceDetails_JsonObject_PlaceDetails_Response = one(() => PlaceDetails_Response);
}
export class PlaceDetails_Response extends domain('Al_Sorvel.PlaceDetails_Response') {}
/** The places of a type, as the bookings number the types. */
export const GetPlaceDetails = serverAction(
  'Al_Sorvel.GetPlaceDetails',
  { PlaceID: text },
  one(() => PlaceDetails_Response),
);

// More about one place.

export class PlaceByD_ID_Root extends domain('Al_Sorvel.PlaceByD_ID_Root') {
  IsSuccess = flag;
}
export class PlaceByD_ID_Response extends domain('Al_Sorvel.PlaceByD_ID_Response') {
  PlaceByD_ID_Response_PlaceByD_ID_Root = one(() => PlaceByD_ID_Root);
}
export class PlaceByD_ID_PlaceDetail extends domain('Al_Sorvel.PlaceByD_ID_PlaceDetail') {
  PlaceCapacity = text;
  PlaceArea = text;
  FloorType = text;
  FloorTypeAr = text;
  AccessType = text;
  AccessTypeAr = text;
  /** The booking fare; what can't be booked has none. */
  Price = decimal;
  PlaceLatitude = decimal;
  PlaceLongitude = decimal;
  PlaceByD_ID_PlaceDetail_PlaceByD_ID_Response = one(() => PlaceByD_ID_Response);
}
export const ACT_GetPlaceDetailsByPlaceD_id = serverAction(
  'Al_Sorvel.ACT_GetPlaceDetailsByPlaceD_id',
  { PlaceDetailId: text },
  one(() => PlaceByD_ID_Root),
);
