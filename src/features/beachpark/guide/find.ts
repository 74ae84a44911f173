/*
 * Opens the finding and mobility pages and fetches their places. Each list, default or chosen,
 * comes from placesOfType, which wants the number of a type, and the table of types turns a choice
 * into that number. The refresh functions lower and raise a group's flag in the visibility object,
 * and the raised flag is what makes PlaceGroup draw the list that asks the park.
 */
import { children, create, log, nextRender, open } from '../../../runtime';
import { placeDetails } from '../places/details';
import { ByLocation_JsonObject, GetPlaceByLocationREST } from '../places/model';
import { logged } from './logged';
import { AL_Sorvel_Dropdown, AL_Sorvel_Dropdown_Visibillity } from './model';

export function ACT_ShowPlaceByLocation() {
  logged('Show_Location');
  // A new object for each visit, so no choice is carried over from an earlier one.
  open('Al_Sorvel.ByLocation', create(AL_Sorvel_Dropdown));
}
export function ACT_ShowMobilty() {
  logged('Mobility');
  open('Al_Sorvel.Mobility', create(AL_Sorvel_Dropdown));
}

/** The places of a type, by their English names. */
async function placesOfType(PlaceID: string, screenName: string) {
  logged(screenName);
  log.info(`This time ID is ${PlaceID}`);
  const answer = await GetPlaceByLocationREST({ PlaceID });
  if (!answer) throw new Error(`The park tells of no places ${PlaceID}`); // which isn't to say that there are none
  // A place without an English name counts as empty text and comes first.
  return children(answer, ByLocation_JsonObject).sort((a, b) => (a.PlaceDetailedName ?? '').localeCompare(b.PlaceDetailedName ?? '', 'en'));
}

/** The places that a group begins with. */
const byDefault = (type: string, screenName: string) => () => placesOfType(type, screenName);
/**
 * These numbers are also in the table below: 1 is Chalet, 3 Playground, 22 Bus_Stop and 15
 * Handicap_Toilet. Only 17, for prayer rooms, isn't there, since they have no kinds.
 */
export const GetEventPlaceByLocationByDefault = byDefault('1', 'Location_Details');
export const GetPrayerPlacesByLocationByDefault = byDefault('17', 'AlSorvel_PrayerLocation');
export const GetSportsPlacesByLocationByDefault = byDefault('3', 'AlSorvel_Sports');
export const GetMobilityPlacesByLocationByDefault = byDefault('22', 'Mobility_Places');
export const GetWCPlacesByLocationByDefault = byDefault('15', 'WC_Places');

type Group = 'EventPlaces' | 'Sports' | 'Mobility' | 'WC';
/** The types of places that a choice stands for; anything else has the last one. */
const types: Record<Group, { readonly [choice: string]: string | undefined; other: string }> = {
  EventPlaces: { Chalet: '1', Beach: '12', Sitting_Area: '19', Grill_Area: '2', Cafeteria: '8', other: '20' },
  Sports: { Playground: '3', Event_Space: '4', Sports_Arena: '5', Theatre: '6', Smart_Places: '18', other: '21' },
  Mobility: { Bus_Stop: '22', Taxi_Stop: '23', Bicycle_Stand: '24', other: '25' },
  WC: { Handicap_Toilet: '15', Ladies_Changing_Room: '13', other: '14' },
};
/**
 * Theatre in Sports gives 6. No choice is looked up as other, and a choice that the table doesn't
 * know falls back to other as well, so both give 21 there and a type is always asked for.
 */
const byChoice = (group: Group, screenName: string) => (chosen: AL_Sorvel_Dropdown) =>
  placesOfType(types[group][chosen[group] ?? 'other'] ?? types[group].other, screenName);
export const GetEventPlaceByLocation = byChoice('EventPlaces', 'Events_AlSorvel');
/**
 * Takes the choices only to fit the shape that a group's chosen has; the type stays 17.
 */
export const GetPrayerPlacesByLocation = (_: AL_Sorvel_Dropdown) => placesOfType('17', 'ALSorvel_PrayerLocations');
export const GetSportsPlacesByLocation = byChoice('Sports', 'Location_Place');
export const GetMobilityPlacesByLocation = byChoice('Mobility', 'Mobility_Places');
export const GetWCPlacesByLocation = byChoice('WC', 'WC_Place');

export function ACT_GetPlaceDetailsByPlaceDid(place: ByLocation_JsonObject) {
  logged('Location_Place');
  return placeDetails(place);
}

export const DS_Visibility = () => create(AL_Sorvel_Dropdown_Visibillity);

/** Shows what was chosen in a group: a list that stands already makes room, and the new one asks the park. */
const refreshing =
  (group: Group | 'PrayerRooms') => async (chosen: AL_Sorvel_Dropdown | undefined, shown: AL_Sorvel_Dropdown_Visibillity) => {
    // Lowering and raising the flag without a render in between would leave the old list mounted,
    // with its old places. On the first choice the flag is still down, and there is nothing to
    // wait for.
    if (shown[group]) {
      shown[group] = false;
      await nextRender();
    }
    // Tests for the object that holds the choices, not for a choice in it; the list itself reads
    // which kind was picked.
    shown[group] = !!chosen;
  };
export const ACT_RefreshPlaceList = refreshing('EventPlaces');
export const ACT_RefreshPrayerList = refreshing('PrayerRooms');
export const ACT_RefreshSportsList = refreshing('Sports');
export const ACT_RefreshMobilityList = refreshing('Mobility');
export const ACT_RefreshWCList = refreshing('WC');
