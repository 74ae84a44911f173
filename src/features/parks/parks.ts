/*
 * Asks for the full feed in the person's language, then opens the list or goes straight to one
 * park. showAll holds the steps both languages share; the actions made from it differ in request,
 * screen and flag names.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { ACT_showNotificationErrorOccured, language, open, say, withProgress } from '../../runtime';
import { editionOf, landingPlace } from './editions';
import { sectionsOf, showPark } from './list';
import { Call_Rest_Ar_NEW, Call_Rest_En_NEW } from './model';

/** Asks the city for its parks and opens the list. */
const showAll =
  <Feed>(ask: () => Promise<Feed | undefined>, show: (feed: Feed) => unknown) =>
  () =>
    withProgress(async () => {
      const feed = await ask();
      SUB_SetScreenName_Firebase('More_Destinations', 'Home', 'More_Destinations');
      // The visit has been reported by now, so it counts even when no feed came.
      if (!feed) throw new Error('The parks didn’t come');
      show(feed);
    });

/**
 * The flags are set before opening, since a section whose flag is off shows its title alone.
 */
export const ACT_ShowAllParks = showAll(Call_Rest_En_NEW, feed =>
  open('Varno_Park_And_Beaches.ViewAll_En', Object.assign(feed, { IsReqular: true, IsPonds: true, IsAttraction: true })),
);
export const ACT_ShowAllParks_AR = showAll(Call_Rest_Ar_NEW, feed =>
  open('Varno_Park_And_Beaches.ViewAll_AR', Object.assign(feed, { IsRegular: true, isPond: true, IsAtrractive: true })),
);
export const showParks = () => say([ACT_ShowAllParks, ACT_ShowAllParks_AR])();

/** Opens a park that has more in the app, by its landing place. */
export const showParkAt = (place: string) =>
  withProgress(async () => {
    const feed = await (language.code === 'ar' ? Call_Rest_Ar_NEW() : Call_Rest_En_NEW());
    // Searches the sections from the top and stops at the first match. A missing feed gives an
    // empty loop and ends at the notification, just like a place that no park has.
    for (const park of feed ? sectionsOf(feed).flatMap(({ parks }) => parks) : []) {
      const details = editionOf(park);
      if (details && landingPlace(details) === place) return showPark(park, details);
    }
    return void ACT_showNotificationErrorOccured();
  });
