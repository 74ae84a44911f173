/*
 * Offers the years and months to choose from, and fetches the events of the chosen month in either
 * edition. The fetched month then goes to the event list and the banner, which both tell the
 * editions apart by its class. Date_Str, such as "2026-12", is what each request sends.
 */
import { cityNow, months as names } from '../../../common/days';
import { child, children, log, type Pair } from '../../../runtime';
import { requireAnswer } from '../requireAnswer';
import {
  DemoEvent_Ar_JsonObject,
  DemoEvent_Ar_Results,
  DemoEvent_JsonObject,
  DemoEvent_Page_banner,
  DemoEvent_Value,
  MF_CallRest_DemoEvent,
  MF_CallRest_DemoEvent_Ar,
  Results_6,
  type DemoEvent_Ar_Value,
  type Media,
} from './model';

/** Last year's events, this year's and those of the next. */
export const years = () =>
  Object.fromEntries([-1, 0, 1].map(ahead => String(cityNow().year() + ahead)).map((year): [string, Pair] => [`_${year}`, [year, year]]));
/**
 * Padded to two digits, so index 0 becomes "_01"; openEvents strips the underscore and joins the
 * rest into Date_Str.
 */
export const months = Object.fromEntries(names.map((name, i) => [`_${String(i + 1).padStart(2, '0')}`, name]));
/** "December 2026" */
export function monthInWords({ Date_Str = '' }: Media): Pair {
  const [year, month] = Date_Str.split('-');
  // "2026-12" reads index 11. The month must lie between 01 and 12: without a name to unpack, this
  // line throws.
  const [english, arabic] = names[Number(month) - 1]!;
  return [`${english} ${year}`, `${arabic} ${year}`];
}

// The events of a month come in two editions.
export type Month = DemoEvent_Value | DemoEvent_Ar_Value;
type Event = DemoEvent_JsonObject | DemoEvent_Ar_JsonObject;

export async function ACT_SelectEventDate_CallMF_3({ Date_Str }: Media): Promise<Month> {
  log.info(`Event DATE ${Date_Str}`);
  return requireAnswer(await MF_CallRest_DemoEvent({ EventDate: Date_Str }));
}
export async function ACT_SelectEventDate_CallMF_2({ Date_Str }: Media): Promise<Month> {
  log.info(`Date in ARabic ${Date_Str}`);
  return requireAnswer(await MF_CallRest_DemoEvent_Ar({ EventDate: Date_Str }));
}
/**
 * The editions hang their events on different classes, so the path down is chosen by the month's
 * own class, not by the current language.
 */
export const ACT_SelectEventDate_EventList = (month: Month): Event[] =>
  month instanceof DemoEvent_Value
    ? children(child(month, Results_6), DemoEvent_JsonObject)
    : children(child(month, DemoEvent_Ar_Results), DemoEvent_Ar_JsonObject);

/** Only the English edition has a banner. Without it nothing is missing but a picture. */
export async function ACT_DemoEvent_PageBanner({ Date_Str }: Media, month: Month) {
  // An English month is reused without a second request. For an Arabic one a failed call is logged
  // and becomes undefined.
  const english =
    month instanceof DemoEvent_Value
      ? month
      : await MF_CallRest_DemoEvent({ EventDate: Date_Str }).catch(error => void log.warning('No banner', error));
  return child(english, DemoEvent_Page_banner);
}
