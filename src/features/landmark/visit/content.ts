import { child, children, stored, synchronised } from '../../../runtime';
import { requireAnswer } from '../requireAnswer';
import * as tree from './model';

// Both editions hold the same things; here they are read alike.

/** The English edition; its map is the one of both languages. */
export const ACT_PlanVisit_Microflow = async () => requireAnswer(await tree.ACT_PlanVisit());
export const ACT_PlanVisit_CallMicroflow = async () => requireAnswer(child(await tree.MF_PalnVisit_CallRest_Ar(), tree.PlanVisit_Value_Ar));

export async function hoursAndFreeEntry() {
  const [hours] = await synchronised(tree.PlanVisit);
  return { hours, free: stored(tree.FreeTicket) };
}

export function inEnglish(header: tree.VarnoFramePageHeader) {
  const results = child(header, tree.Results_5);
  const weather = child(results, tree.Weather);
  return {
    banner: child(header, tree.Page_banner_Visit),
    tickets: children(child(child(results, tree.Ticket_price), tree.Lists_Visit), tree.JsonObject_Visit_Lists),
    terms: child(results, tree.Terms_conditions),
    weather: [child(weather, tree.Morning), child(weather, tree.Afternoon), child(weather, tree.Night)],
    time: child(weather, tree.Current_time),
  };
}
export function inArabic(value: tree.PlanVisit_Value_Ar) {
  const results = child(value, tree.PlanVisit_Results_Ar);
  const weather = child(results, tree.PlanVisit_Weather_Ar);
  return {
    banner: child(value, tree.PlanVisit_Page_banner_Ar),
    tickets: children(child(child(results, tree.PlanVisit_Ticket_price_Ar), tree.PlanVisit_Lists_Ar), tree.PlanVisit_JsonObject_Ar),
    terms: child(results, tree.PlanVisit_Terms_conditions_Ar),
    weather: [
      child(weather, tree.PlanVisit_Morning_Ar),
      child(weather, tree.PlanVisit_Afternoon_Ar),
      child(weather, tree.PlanVisit_Night_Ar),
    ],
    time: child(weather, tree.PlanVisit_Current_time_Ar),
  };
}
export type Visit = ReturnType<typeof inEnglish | typeof inArabic>;

export const locationOf = (header: tree.VarnoFramePageHeader) => child(child(header, tree.Results_5), tree.Locaion_map);
export const placesOf = (location: tree.Locaion_map) => children(child(location, tree.Lists_Visit_2), tree.JsonObject_Visit_List2);

/** The time in the city, from one at Greenwich such as "09:00:00.120"; the hour after midnight is the 24th. Nothing for what is no time. */
export function timeInCity(greenwich = '') {
  const [, hour, rest] = /^([01]\d|2[0-4])(:[0-5]\d:[0-5]\d)/.exec(greenwich) ?? [];
  return hour && `${String(((Number(hour) + 3) % 24) + 1).padStart(2, '0')}${rest}`;
}

/** Whether the landmark is open at this moment, wherever in the world the phone is. */
export function isOpen({ Opens = '', Closes = '' }: tree.PlanVisit, moment: Date) {
  const inCity = new Date(moment.getTime() + 4 * 3_600_000).toISOString().slice(11, 16);
  return inCity >= Opens && inCity < Closes;
}
