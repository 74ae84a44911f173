import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { forms } from '../../common/texts';
import { counted, create, message, open, withProgress } from '../../runtime';
import { catalogue, serviceNumbered } from '../catalogue/entries';
import { DS_ChaletCalender } from './chalets/calendar';
import { loadCategories } from './facilities/categories';
import { BookChalet } from './model';

/** What the booking screen is about, with the card of the service that stands behind it. */
async function contextFor(number: string, Chalet?: BookChalet['Chalet']) {
  await catalogue();
  return Object.assign(create(BookChalet, { Chalet }), cardOf(number));
}
function cardOf(number: string) {
  const service = serviceNumbered(number);
  const { sla = '' } = service ?? {};
  const [SLA_EN, SLA_AR] =
    sla === 'Immediate'
      ? ['Immediate', 'فوري']
      : number === '7015' && sla
        ? [`${sla} minutes`, counted(Number(sla), forms.minute)]
        : [sla, sla];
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

const show = (context: BookChalet) => void open('Al_Sorvel.BookChalet_OverView', context);

/** A chalet for a day. */
export const ACT_ShowBookingPage = () =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Book_Sorvel_Chalet', 'Services', 'Services');
    const context = await contextFor('7015');
    if ((await DS_ChaletCalender(context)).length) return show(context);
    void message(['No Chalet available', 'لا يوجد أي شاليه متاح']);
  });

/** A year in the parks, alone or with the family. */
export const ACT_ShowBookingPage_Subscription = () =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Book_Parks_Subscription', 'Services', 'Services');
    show(await contextFor('7016', 'Subscription'));
  });

/** A place for a barbecue, a match or a party. */
export const ACT_ShowBookingPage_Facility = () =>
  withProgress(async () => {
    const context = await contextFor('7017', 'Facility');
    SUB_SetScreenName_Firebase('Book_Sorvel_Facility', 'Services', 'Services');
    await loadCategories(context);
    show(context);
  });

/** Another mode has another service behind it; what it shows loads when it is shown. */
export const OCH_Category_Sorvel = (context: BookChalet) =>
  Object.assign(context, cardOf(context.Chalet === 'Subscription' ? '7016' : context.Chalet === 'Facility' ? '7017' : '7015'));
