import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { today } from '../../../common/days';
import { child, children, clock, create, log, open } from '../../../runtime';
import { placeDetails } from '../places/details';
import { openDirections, parkGate } from '../places/directions';
import { ByLocation_JsonObject, type PlaceByD_ID_PlaceDetail } from '../places/model';
import { DS_GetEvents_Rest, Event_Response, EventDropDown, GetEvent_JsonObject } from './model';

dayjs.extend(customParseFormat);
const logged = (name: string) => SUB_SetScreenName_Firebase(name, 'AlSorvel', 'Services');

export const showEvents = () => open('Al_Sorvel.EventCalendar');

/** The calendar day of an event; nothing for a date that nobody can read. */
export function dayOf({ EventDate }: GetEvent_JsonObject) {
  const day = dayjs(EventDate, 'DD/MM/YYYY', true);
  return day.isValid() ? day.format('YYYY-MM-DD') : undefined;
}
/** Today's events are still to come. */
export const isUpcoming = (event: GetEvent_JsonObject) => (dayOf(event) ?? '') >= today();

export const DS_EventContext = () => create(EventDropDown);

/** All events that the park tells of, and in the context how many are to come. */
export async function ACT_GetEvents(context: EventDropDown) {
  logged('AlSorvel_Events');
  const root = await DS_GetEvents_Rest();
  if (!root) throw new Error('The park tells of no events'); // which isn't to say that there are none
  const events = children(child(root, Event_Response), GetEvent_JsonObject);
  const upcoming = events.filter(isUpcoming);
  context.UpcomingCount = upcoming.length;
  context.featuredCount = upcoming.filter(({ IsFeatured }) => IsFeatured).length;
  return events;
}

export function ACT_GetPlaceDetailsByPlaceDid_JsonObject(event: GetEvent_JsonObject) {
  logged('AlSorvel_Places');
  return placeDetails(event);
}
export function ACT_NavigateToEventPlace({ PlaceLatitude, PlaceLongitude }: PlaceByD_ID_PlaceDetail) {
  log.info(`curent :  ${clock.now()}`);
  openDirections(create(ByLocation_JsonObject, { ...parkGate, PlaceLatitude, PlaceLongitude }));
}
