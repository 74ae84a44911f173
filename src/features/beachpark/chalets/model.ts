/*
 * Describes what the server tells about chalets: the days with their numbers of free chalets, and
 * the chalets for one day. The days come as a flat list and are then tied to the booking context;
 * the chalets hang below a response, which hangs below a root that says whether the request
 * succeeded.
 */
import { day, decimal, domain, flag, number, one, serverAction, some, text } from '../../../runtime/objects';
import { BookChalet } from '../model';

/** A day in the calendar, with the chalets that are free then. */
export class ChaletCalenderJson extends domain('Al_Sorvel.ChaletCalenderJson') {
  /**
   * Also identifies the day: the chosen day and the renewed counts are found by comparing this
   * value.
   */
  Date = day;
  WeekDayNameEn = text;
  /**
   * DS_ChaletCalender looks this up by the English name, and leaves it undefined if the name isn't
   * known.
   */
  WeekDayNameAr = text;
  DayNumber = number;
  /**
   * Becomes undefined when a later count no longer lists the day, which then passes for fully
   * booked.
   */
  NumberOfChalets = number;
  IsLadiesDay = flag;
  /**
   * Through this link the calendar finds its days again, so a day created without it would not
   * show.
   */
  ChaletCalenderJson_BookChalet = one(() => BookChalet);
}
export const ACT_GetListOfDates = serverAction(
  'Al_Sorvel.ACT_GetListOfDates',
  {},
  some(() => ChaletCalenderJson),
);

// The chalets that are free on a day.

export class ChaletAvailability_Root extends domain('Booking_Subscription.ChaletAvailability_Root') {
  IsSuccess = flag;
}
export class ChaletAvailability_Response extends domain('Booking_Subscription.ChaletAvailability_Response') {
  ChaletAvailability_Response_ChaletAvailability_Root = one(() => ChaletAvailability_Root);
}
export class ChaletAvailability_JsonObject extends domain('Booking_Subscription.ChaletAvailability_JsonObject') {
  PlaceDetailId = number;
  PlaceDetailedName = text;
  PlaceDetailedNameAr = text;
  PlaceDescription = text;
  PlaceDescriptionAr = text;
  PlaceCapacity = text;
  PlaceArea = text;
  FloorType = text;
  FloorTypeAr = text;
  AccessType = text;
  AccessTypeAr = text;
  Price = decimal;
  PlaceLatitude = decimal;
  PlaceLongitude = decimal;
  ChaletAvailability_JsonObject_ChaletAvailability_Response = one(() => ChaletAvailability_Response);
}
/** The day as 'dd/MM/yyyy'. */
export const ACT_GetChaletByAvailableDate_REST = serverAction(
  'Booking_Subscription.ACT_GetChaletByAvailableDate_REST',
  { BookingDate: text },
  one(() => ChaletAvailability_Root),
);
