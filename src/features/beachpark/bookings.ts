import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { create, open, withProgress } from '../../runtime';
import { catalogue, serviceNumbered, timeOf } from '../catalogue/entries';
import { BookChalet } from './model';

/** What the booking screen is about, with the card of the service that stands behind it. */
async function contextFor(number: string, Chalet?: BookChalet['Chalet']) {
  await catalogue();
  return Object.assign(create(BookChalet, { Chalet }), cardOf(number));
}
function cardOf(number: string) {
  const service = serviceNumbered(number);
  const [SLA_EN, SLA_AR] = (service && timeOf(service)) ?? [];
  return {
    TitleEN: service?.service_title_en,
    TitleAR: service?.service_title_ar,
    DescriptionEN: service?.description_en,
    DescriptionAR: service?.description_ar,
    SLA_EN,
    SLA_AR,
    DepartmentEN: service?.organization_unit_en,
    DepartmentAR: service?.organization_unit_ar,
  };
}
export const ACT_GetServiceCardDetails = (BookChalet: BookChalet) => BookChalet;

/** Shows the page that books everything: what each kind needs loads there, and one that doesn't come leaves the others open. */
const showBookings = (screenName: string, number: string, kind?: BookChalet['Chalet']) => () =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase(screenName, 'Services', 'Services');
    open('Al_Sorvel.BookChalet_OverView', await contextFor(number, kind));
  });
/** A chalet for a day. */
export const ACT_ShowBookingPage = showBookings('Book_Sorvel_Chalet', '7015');
/** A year in the parks, alone or with the family. */
export const ACT_ShowBookingPage_Subscription = showBookings('Book_Parks_Subscription', '7016', 'Subscription');
/** A place for a barbecue, a match or a party. */
export const ACT_ShowBookingPage_Facility = showBookings('Book_Sorvel_Facility', '7017', 'Facility');

/** Another mode has another service behind it; what it shows loads when it is shown. */
export const OCH_Category_Sorvel = (context: BookChalet) =>
  Object.assign(context, cardOf(context.Chalet === 'Subscription' ? '7016' : context.Chalet === 'Facility' ? '7017' : '7015'));
