/*
 * Builds what the visit page shows: opening hours and free tickets as objects with fixed ids, and,
 * for two calls, a tree with banner, prices, terms and weather in English or Arabic. Helpers pick
 * the language by half, 0 for English and 1 for Arabic, and the two builders hang what they get on
 * parents made before it. Both draw on the same facts, so the trees agree on prices and terms.
 */
import { clock } from '../../src/runtime/clock';
import { aed } from '../../src/common/amounts';
import * as model from '../../src/features/landmark/visit/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { createWithId, schemaOf } from '../../src/runtime/objects/objects';
import { drawingUrl } from '../drawings';
import { geoAddressNumbered } from '../maps/geoAddresses';
import { answers } from '../serve';
import * as facts from './facts';

/** The same on every device. */
export const everywhere = () => [
  createWithId(schemaOf(model.PlanVisit), 'frame-hours', {
    Days: 'Every day',
    DaysAr: 'يوميًا',
    Opens: facts.hours[0],
    Closes: facts.hours[1],
  }) as model.PlanVisit,
  ...facts.free.map(
    ([Text, TextAr], i) => createWithId(schemaOf(model.FreeTicket), `frame-free-${i}`, { Text, TextAr }) as model.FreeTicket,
  ),
];

/**
 * The keys serve twice, for the title and for the matching temperature in weatherOn's result, so
 * renaming one here alone breaks the lookup there.
 */
const periods = {
  morning: ['Morning', 'الصباح'],
  afternoon: ['Afternoon', 'بعد الظهر'],
  night: ['Night', 'الليل'],
} as const satisfies Record<string, Pair>;
const banner = (half: 0 | 1) => ({ Title: facts.name[half], Image: drawingUrl('frame') });
const termsIn = (half: 0 | 1) => ({ Terms: facts.terms.map(term => term[half]).join('\n') });
const ticketsIn = (half: 0 | 1) =>
  facts.tickets.map(({ kind, who, price }) => ({ Title: kind[half], Age: who[half], Price: aed(price)[half] }));
const weatherIn = (half: 0 | 1, period: keyof typeof periods) => ({
  Title: periods[period][half],
  Temp: facts.weatherOn(clock.now())[period],
});
/** At Greenwich. */
const presentTime = () => ({ Time: clock.now().toISOString().slice(11, 23) });

/**
 * Returns the header, not the Visit_Root above it, which is reached through the header's link.
 * inArabic returns its root instead, so the two answers start at different levels.
 */
function inEnglish() {
  const header = create(model.VarnoFramePageHeader, { VarnoFramePageHeader_Visit_Root: create(model.Visit_Root) });
  create(model.Page_banner_Visit, { ...banner(0), Page_banner_Visit_VarnoFramePageHeader: header });
  const results = create(model.Results_5, { Results_5_VarnoFramePageHeader: header });

  // The inner object is made first because the outer one needs it as parent: tickets hang on
  // Lists_Visit, that on Ticket_price, and that on the results.
  const tickets = create(model.Lists_Visit, { Lists_Visit_Ticket_price: create(model.Ticket_price, { Ticket_price_Results_5: results }) });
  for (const ticket of ticketsIn(0)) create(model.JsonObject_Visit_Lists, { ...ticket, JsonObject_Visit_Lists_Lists_Visit: tickets });
  create(model.Terms_conditions, { ...termsIn(0), Terms_conditions_Results_5: results });

  const weather = create(model.Weather, { Weather_Results_5: results });
  create(model.Morning, { ...weatherIn(0, 'morning'), Morning_Weather: weather });
  create(model.Afternoon, { ...weatherIn(0, 'afternoon'), Afternoon_Weather: weather });
  create(model.Night, { ...weatherIn(0, 'night'), Night_Weather: weather });
  // presentTime cuts the time out of the ISO text, leaving the likes of 09:05:07.000 without the
  // day or the closing Z.
  create(model.Current_time, { ...presentTime(), Current_time_Weather: weather });

  const map = create(model.Locaion_map, { Locaion_map_Results_5: results });
  // Shared by both location objects below, so they can't drift apart; the numbers become text
  // here.
  const at = { Latitude: String(facts.entrance.lat), Longitude: String(facts.entrance.lng) };
  create(model.Frame_location, { ...at, Frame_location_Locaion_map: map });
  // Counts on facts.geoAddress being a number that the lookup knows: with no result, this line
  // throws and the whole English answer fails. The first two parts of the address are taken as
  // English and Arabic.
  const [Address, AddressAr] = geoAddressNumbered(facts.geoAddress)!.address;
  create(model.JsonObject_Visit_List2, {
    ...at,
    Address,
    AddressAr,
    JsonObject_Visit_List2_Lists_Visit_2: create(model.Lists_Visit_2, { Lists_Visit_2_Locaion_map: map }),
  });
  return header;
}

/**
 * Follows the English tree in banner, prices, terms and weather, but has a value object between
 * root and results and builds no map.
 */
function inArabic() {
  const root = create(model.PlanVisit_Root_Ar);
  const value = create(model.PlanVisit_Value_Ar, { PlanVisit_Value_Ar_PlanVisit_Root_Ar: root });
  create(model.PlanVisit_Page_banner_Ar, { ...banner(1), PlanVisit_Page_banner_Ar_PlanVisit_Value_Ar: value });
  const results = create(model.PlanVisit_Results_Ar, { PlanVisit_Results_Ar_PlanVisit_Value_Ar: value });

  const prices = create(model.PlanVisit_Ticket_price_Ar, { PlanVisit_Ticket_price_Ar_PlanVisit_Results_Ar: results });
  const tickets = create(model.PlanVisit_Lists_Ar, { PlanVisit_Lists_Ar_PlanVisit_Ticket_price_Ar: prices });
  for (const ticket of ticketsIn(1))
    create(model.PlanVisit_JsonObject_Ar, { ...ticket, PlanVisit_JsonObject_Ar_PlanVisit_Lists_Ar: tickets });
  create(model.PlanVisit_Terms_conditions_Ar, { ...termsIn(1), PlanVisit_Terms_conditions_Ar_PlanVisit_Results_Ar: results });

  const weather = create(model.PlanVisit_Weather_Ar, { PlanVisit_Weather_Ar_PlanVisit_Results_Ar: results });
  create(model.PlanVisit_Morning_Ar, { ...weatherIn(1, 'morning'), PlanVisit_Morning_Ar_PlanVisit_Weather_Ar: weather });
  create(model.PlanVisit_Afternoon_Ar, { ...weatherIn(1, 'afternoon'), PlanVisit_Afternoon_Ar_PlanVisit_Weather_Ar: weather });
  create(model.PlanVisit_Night_Ar, { ...weatherIn(1, 'night'), PlanVisit_Night_Ar_PlanVisit_Weather_Ar: weather });
  // The same universal time as in the English tree; the language makes no difference to it.
  create(model.PlanVisit_Current_time_Ar, { ...presentTime(), PlanVisit_Current_time_Ar_PlanVisit_Weather_Ar: weather });
  return root;
}

export const actions = answers(model, { ACT_PlanVisit: inEnglish, MF_PalnVisit_CallRest_Ar: inArabic });
