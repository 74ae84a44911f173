/*
 * Loads the park's content for the current language and gives the pages short ways to read it.
 * ACT_LumericParkView fetches the root, and chapters turns that into Acf objects. The other
 * helpers start from one of those, or from something found under it, and follow the wrapper levels
 * to the objects a page shows.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { getlanguagEenORar } from '../../common/language';
import { ACT_showNotificationErrorOccured, child, children, log, withProgress } from '../../runtime';
import * as tree from './model';
import type { LumericParkRoot } from './model';

/** Loads what the park tells of itself; nothing when it doesn't come, which the person has then been told. */
export function ACT_LumericParkView() {
  SUB_SetScreenName_Firebase('Lumeric_Park', 'Lumeric_Park', 'Services');
  return withProgress(async () => {
    try {
      const root = await tree.ACT_GetLumericParkData({ lang: getlanguagEenORar() });
      // Thrown inside the try so that an empty answer takes the same path as a failed call: it is
      // logged and reported, and the result is undefined, which callers must check for.
      if (!root) throw new Error('The park has not answered');
      return root;
    } catch (error) {
      log.error(error);
      await ACT_showNotificationErrorOccured();
    }
  });
}

// The ways down the tree, from its root to what a page shows.

/** Each chapter of the content; there is usually one. */
export const chapters = (root: LumericParkRoot) =>
  children(root, tree.LumericParkInfo)
    .map(info => child(info, tree.Acf))
    .filter(chapter => chapter !== undefined);

export const infoOf = (chapter: tree.Acf) => child(chapter, tree.Park_info);
export const openingHours = (chapter: tree.Acf) => children(infoOf(chapter), tree.OpeningHours);
/** The park's address on one line. */
export const ACT_GetAddress = (info: tree.Park_info | undefined) => (info?.Park_address ?? '').replaceAll('\n', ', ');
/** The first gate leads the list: most people come there. */
export function geoAddresses(chapter: tree.Acf) {
  const all = children(child(infoOf(chapter), tree.TolvarWrapper), tree.Tolvar);
  // The title is compared exactly and in the current language; the Arabic one ends in an
  // Arabic-Indic digit, so 'بوابة 1' would not match.
  const isFirstGate = ({ Title }: tree.Tolvar) => Title === (getlanguagEenORar() === 'en' ? 'Gate 1' : 'بوابة ١');
  // Two passes keep the rest in the order received: Gate 2, Gate 1, Gate 3 becomes Gate 1, Gate 2,
  // Gate 3. Without a match the list stays as it came.
  return [...all.filter(isFirstGate), ...all.filter(place => !isFirstGate(place))];
}

export const attractionIn = (wrapper: tree.atractionWrapper) => child(wrapper, tree.Attraction);
export const attractionsOf = (chapter: tree.Acf) =>
  children(child(chapter, tree.Attractions), tree.atractionWrapper)
    .map(attractionIn)
    .filter(attraction => attraction !== undefined);
/**
 * Blank paragraphs are dropped, but trim serves just the test: ' Roses ' is kept with its spaces.
 */
export const descriptionsOf = (attraction: tree.Attraction) =>
  children(child(attraction, tree.Descriptions), tree.description).flatMap(({ Description }) => (Description?.trim() ? [Description] : []));
/**
 * Plants without a description are left out even if they have a title or a picture. The cast is
 * needed because this filter doesn't narrow the type for TypeScript.
 */
export const plantsOf = (attraction: tree.Attraction) =>
  children(child(child(attraction, tree.Additionnal_plants), tree.Plants), tree.plantWrapper)
    .map(wrapper => child(wrapper, tree.Plant))
    .filter(plant => !!plant?.Description) as tree.Plant[];

/**
 * The way down is Main_facilities, Facilities, a facilitiesWrapper for each facility, then
 * Facility; a wrapper with nothing in it is skipped.
 */
export const facilitiesOf = (chapter: tree.Acf) =>
  children(child(child(chapter, tree.Main_facilities), tree.Facilities), tree.facilitiesWrapper)
    .map(wrapper => child(wrapper, tree.Facility))
    .filter(facility => facility !== undefined);

export const peopleOfDetermination = (chapter: tree.Acf) => child(chapter, tree.People_of_determination);
export const servicesFor = (people: tree.People_of_determination) =>
  children(child(people, tree.ServiceFacilityWrapper), tree.ServiceFacility);

export const aboutOf = (chapter: tree.Acf) => child(chapter, tree.About_park);
export const destinationsOf = (about: tree.About_park) => children(about, tree.ParkDestinations);
export const accessOf = (about: tree.About_park) => children(child(about, tree.ParkAccessWrapper), tree.ParkAccess);
export const rulesOf = (about: tree.About_park) => children(child(about, tree.ParkRuleWrapper), tree.ParkRule);
