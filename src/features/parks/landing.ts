import { ACT_showNotificationErrorOccured, children, create, log, withProgress } from '../../runtime';
import { ACF, ACF_Ar } from './editions';
import { Call_Rest_Ar, Call_Rest_En, JsonObject, JsonObject_En, Root_En, type Root } from './model';

// A short row of cards: the parks that have more in the app, and one that leads to all others.

/** By its landing place, what kind of card a park gets; two of them are always called the same. */
const cards: { readonly [place: string]: { kind: string; name?: readonly [string, string] } | undefined } = {
  '2': { kind: 'AlSorvel' },
  '4': { kind: 'LumericPark', name: ['Lumeric Park', 'حديقة لوميريك'] },
  '5': { kind: 'VarnoFrame', name: ['Varno Frame', 'برواز فارنو'] },
};

const ask = <Feed>(feed: () => Promise<Feed | undefined>) =>
  withProgress(async () => {
    try {
      return await feed();
    } catch (error) {
      log.error(error);
      void ACT_showNotificationErrorOccured();
    }
  });
export const CallMicroFlow = async () => (await ask(Call_Rest_En)) ?? create(Root_En);
export const CallMicroFlow_Ar = () => ask(Call_Rest_Ar);

export function LandingPage_PlacestoVisit(feed: Root_En) {
  const shown = children(feed, JsonObject_En).filter(park => {
    const details = ACF(park);
    const card = cards[details?.Landing_page_order ?? ''];
    if (!details || !card) return false;
    park.LandingPageCardType = card.kind;
    if (card.name) details.Attraction_name = card.name[0];
    return true;
  });
  return [...shown, create(JsonObject_En, { LandingPageCardType: 'More' })];
}
export function LandingPage_PlacestoVisit_AR(feed: Root) {
  const parks = children(feed, JsonObject);
  log.info(String(parks.length));
  const shown = parks.filter(park => {
    const details = ACF_Ar(park);
    log.info(details?.Landing_page_number ?? '');
    const card = cards[details?.Landing_page_number ?? ''];
    if (!details || !card) return false;
    park.LandingPageCardType_Ar = card.kind;
    if (card.name) details.Attraction_name = card.name[1];
    return true;
  });
  return [...shown, create(JsonObject, { LandingPageCardType_Ar: 'More' })];
}
