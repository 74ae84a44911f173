/*
 * Sorts a feed's parks into three sections and opens the page of a single park. The two editions
 * are separate classes with differently spelt flags, so each has its own filters and its own
 * opening action. sectionsOf and showPark pick the right ones with instanceof, which lets callers
 * pass either edition.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { children, open, withProgress, type Pair } from '../../runtime';
import type { Details, Park } from './editions';
import { Acf_En, JsonObject, JsonObject_En, Root_En, type Acf, type Root } from './model';

type Kind = 'Ponds' | 'Regular' | 'Attraction';
/**
 * The match is exact: a park whose ParkType is missing or written differently lands in no section.
 * The Arabic feed is compared with the same English words.
 */
const english = (kind: Kind) => (feed: Root_En) => children(feed, JsonObject_En).filter(({ ParkType }) => ParkType === kind);
const arabic = (kind: Kind) => (feed: Root) => children(feed, JsonObject).filter(({ ParkType }) => ParkType === kind);

export const Get_Expanded_PondParks = english('Ponds');
export const Get_Expanded_Parks_regular = english('Regular');
export const Get_Expanded_ParksAttraction = english('Attraction');
export const Get_Expanded_PondParks_AR = arabic('Ponds');
export const Get_Expanded_Parks_regular_AR = arabic('Regular');
export const Get_Expanded_ParksAttraction_AR = arabic('Attraction');

interface Section {
  title: Pair;
  isShown: boolean;
  parks: Park[];
}
/** The list's sections, from top to bottom. */
export function sectionsOf(feed: Root_En | Root): Section[] {
  // Each pair is a switch and its parks, and the destructuring relies on both editions keeping the
  // same order. The parks are filtered even when the switch is off; showParkAt depends on that, as
  // it searches a feed whose flags it has not set.
  const [ponds, grand, sights] =
    feed instanceof Root_En
      ? ([
          [feed.IsPonds, Get_Expanded_PondParks(feed)],
          [feed.IsReqular, Get_Expanded_Parks_regular(feed)],
          [feed.IsAttraction, Get_Expanded_ParksAttraction(feed)],
        ] as const)
      : ([
          [feed.isPond, Get_Expanded_PondParks_AR(feed)],
          [feed.IsRegular, Get_Expanded_Parks_regular_AR(feed)],
          [feed.IsAtrractive, Get_Expanded_ParksAttraction_AR(feed)],
        ] as const);
  return [
    { title: ['Pond Parks', 'حدائق البحيرات'], isShown: ponds[0], parks: ponds[1] },
    { title: ['Grand Parks', 'الحدائق العامة'], isShown: grand[0], parks: grand[1] },
    { title: ['Attractions', 'المرافق الترفيهية'], isShown: sights[0], parks: sights[1] },
  ];
}

/** How a park is known to the statistics: its name without blanks and apostrophes, 30 letters at most. */
export const keyOf = (name = '') => name.trim().replaceAll(' ', '_').replaceAll("'", '').slice(0, 30);

export const ACT_NAVSHOWAttractions = (park: JsonObject_En, details: Acf_En) =>
  withProgress(() => {
    // An undefined name gives an empty key. The cut to 30 comes after the replacing, so a dropped
    // apostrophe uses up none of the letters.
    const key = keyOf(details.Attraction_name);
    SUB_SetScreenName_Firebase(key, 'More_Destinations', key);
    // Set before the page opens, so that both parts start unfolded even if they were folded on an
    // earlier visit.
    Object.assign(details, { IsInformation: true, isAttractionsFacility: true });
    open('Varno_Park_And_Beaches.PYV_Detail', park);
  });
export const ACT_NAVSHOWAttractions_AR = (park: JsonObject, details: Acf) =>
  withProgress(() => {
    SUB_SetScreenName_Firebase('More_Destinations', 'More_Destinations', 'More_Destinations');
    Object.assign(details, { IsInformation: true, IsAttraction: true });
    open('Varno_Park_And_Beaches.PYV_Detail_Ar', park);
  });
/**
 * Only the details are tested, and the casts take the park's edition from them. The two must
 * belong together: pass the details that editionOf gave for this very park.
 */
export const showPark = (park: Park, details: Details) =>
  details instanceof Acf_En
    ? ACT_NAVSHOWAttractions(park as JsonObject_En, details)
    : ACT_NAVSHOWAttractions_AR(park as JsonObject, details);
