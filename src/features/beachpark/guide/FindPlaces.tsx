/*
 * Shows the groups of places one below another, each drawn by PlaceGroup from a plain description
 * of its titles, loaders and refresh. The visitor's choices live in the context that the page is
 * given, and a second object made here keeps which groups show a chosen list.
 */
import { screen, useNew } from '../../../kit';
import { Page } from '../../../layouts';
import * as find from './find';
import type { AL_Sorvel_Dropdown } from './model';
import { PlaceGroup, type Group } from './PlaceGroup';

/**
 * Exported because the mobility page shows this same group alone. Its flag has to name the member
 * that its refresh raises, or the chosen list would never appear.
 */
export const mobility: Group = {
  title: ['Getting about', 'التنقل'],
  at: 'Mobility',
  flag: 'Mobility',
  first: find.GetMobilityPlacesByLocationByDefault,
  chosen: find.GetMobilityPlacesByLocation,
  refresh: find.ACT_RefreshMobilityList,
};
/**
 * The order here is the order on the page, and each flag also serves as the key there, so no two
 * groups may share one.
 */
const groups: Group[] = [
  {
    title: ['Places to be', 'أماكن الجلوس والترفيه'],
    at: 'EventPlaces',
    flag: 'EventPlaces',
    first: find.GetEventPlaceByLocationByDefault,
    chosen: find.GetEventPlaceByLocation,
    refresh: find.ACT_RefreshPlaceList,
  },
  {
    title: ['Prayer rooms', 'المصليات'],
    flag: 'PrayerRooms',
    first: find.GetPrayerPlacesByLocationByDefault,
    chosen: find.GetPrayerPlacesByLocation,
    refresh: find.ACT_RefreshPrayerList,
  },
  {
    title: ['Sports and play', 'الرياضة واللعب'],
    at: 'Sports',
    flag: 'Sports',
    first: find.GetSportsPlacesByLocationByDefault,
    chosen: find.GetSportsPlacesByLocation,
    refresh: find.ACT_RefreshSportsList,
  },
  mobility,
  {
    title: ['Toilets and changing rooms', 'دورات المياه وغرف التبديل'],
    at: 'WC',
    flag: 'WC',
    first: find.GetWCPlacesByLocationByDefault,
    chosen: find.GetWCPlacesByLocation,
    refresh: find.ACT_RefreshWCList,
  },
];

/** Where things are in the beach park. */
export default screen(function FindPlaces(by: AL_Sorvel_Dropdown) {
  const shown = useNew(find.DS_Visibility);
  return (
    <Page title={['Find', 'البحث']}>
      {groups.map(group => (
        <PlaceGroup key={group.flag} {...group} by={by} shown={shown} />
      ))}
    </Page>
  );
});
