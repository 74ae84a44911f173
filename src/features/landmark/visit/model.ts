/*
 * Declares the objects behind the visit page and the two server actions that fetch them. Each
 * edition is a tree tied together from below: a child names its parent through a one()
 * association, and content.ts walks down from the top with child and children. The English action
 * answers with the page header, the Arabic one with a root that lies a step above the matching
 * object. PlanVisit and FreeTicket stand outside both trees and are read from what the device has
 * synchronised.
 */
import { domain, one, serverAction, text } from '../../../runtime/objects';

/** When the landmark is open; every device knows it. */
export class PlanVisit extends domain('Varno_Frame.PlanVisit') {
  Days = text;
  /**
   * Both languages sit in one object here, unlike in the editions, and say picks between them.
   */
  DaysAr = text;
  /** "09:00" */
  Opens = text;
  /**
   * The first moment that counts as closed. isOpen compares it as text, so it needs the two-digit
   * form of Opens and a later hour of the same day.
   */
  Closes = text;
}
/** Who comes in free of charge. */
export class FreeTicket extends domain('Varno_Frame.FreeTicket') {
  Text = text;
  TextAr = text;
}

// What a visit needs comes in two editions, whose types have names of their own for the same things.

/** The English edition. */
export class Visit_Root extends domain('Varno_Frame.Visit_Root') {}
/**
 * The top of the English tree as the page reads it; banner and results both hang on it.
 */
export class VarnoFramePageHeader extends domain('Varno_Frame.VarnoFramePageHeader') {
  VarnoFramePageHeader_Visit_Root = one(() => Visit_Root);
}
export class Page_banner_Visit extends domain('Varno_Frame.Page_banner_Visit') {
  Title = text;
  Image = text;
  Page_banner_Visit_VarnoFramePageHeader = one(() => VarnoFramePageHeader);
}
/**
 * Prices, terms, weather and map hang here, whereas the banner belongs to the header itself.
 */
export class Results_5 extends domain('Varno_Frame.Results_5') {
  Results_5_VarnoFramePageHeader = one(() => VarnoFramePageHeader);
}
/**
 * Holds no price itself: the tickets lie two steps down, through Lists_Visit.
 */
export class Ticket_price extends domain('Varno_Frame.Ticket_price') {
  Ticket_price_Results_5 = one(() => Results_5);
}
export class Lists_Visit extends domain('Varno_Frame.Lists_Visit') {
  Lists_Visit_Ticket_price = one(() => Ticket_price);
}
/** A kind of ticket. */
export class JsonObject_Visit_Lists extends domain('Varno_Frame.JsonObject_Visit_Lists') {
  Title = text;
  Age = text;
  /**
   * Text that is shown as it comes; nothing is calculated with it.
   */
  Price = text;
  JsonObject_Visit_Lists_Lists_Visit = one(() => Lists_Visit);
}
export class Terms_conditions extends domain('Varno_Frame.Terms_conditions') {
  /** One in each line. */
  Terms = text;
  Terms_conditions_Results_5 = one(() => Results_5);
}
/**
 * Joins the three periods of the day and the current time. Any of them may be absent.
 */
export class Weather extends domain('Varno_Frame.Weather') {
  Weather_Results_5 = one(() => Results_5);
}
/**
 * Morning, Afternoon and Night are alike in shape; what sets them apart on the page is their place
 * in the weather array, which also decides the icon.
 */
export class Morning extends domain('Varno_Frame.Morning') {
  Title = text;
  /**
   * Without a unit, since the page adds it: "31" is shown as "31°C", and an empty value shows no
   * unit either.
   */
  Temp = text;
  Icon = text;
  Morning_Weather = one(() => Weather);
}
export class Afternoon extends domain('Varno_Frame.Afternoon') {
  Title = text;
  Temp = text;
  Icon = text;
  Afternoon_Weather = one(() => Weather);
}
export class Night extends domain('Varno_Frame.Night') {
  Title = text;
  Temp = text;
  Icon = text;
  Night_Weather = one(() => Weather);
}
export class Current_time extends domain('Varno_Frame.Current_time') {
  /** Begins with the time of day at Greenwich, "09:00:00". */
  Time = text;
  Current_time_Weather = one(() => Weather);
}
/**
 * Serves both languages. One child is the point that the map shows, the other leads to the list of
 * places.
 */
export class Locaion_map extends domain('Varno_Frame.Locaion_map') {
  Locaion_map_Results_5 = one(() => Results_5);
}
/** What the map shows. */
export class Frame_location extends domain('Varno_Frame.Frame_location') {
  /**
   * Coordinates come as text and pass through coordinate() before the map is drawn.
   */
  Latitude = text;
  Longitude = text;
  Frame_location_Locaion_map = one(() => Locaion_map);
}
export class Lists_Visit_2 extends domain('Varno_Frame.Lists_Visit_2') {
  Lists_Visit_2_Locaion_map = one(() => Locaion_map);
}
/** A place to be led to. */
export class JsonObject_Visit_List2 extends domain('Varno_Frame.JsonObject_Visit_List2') {
  /**
   * Used for directions, while showing the place on a map goes by its address.
   */
  Latitude = text;
  Longitude = text;
  Address = text;
  AddressAr = text;
  JsonObject_Visit_List2_Lists_Visit_2 = one(() => Lists_Visit_2);
}

/** The Arabic edition; its map is that of the English one. */
export class PlanVisit_Root_Ar extends domain('Varno_Frame.PlanVisit_Root_Ar') {}
/**
 * The counterpart of VarnoFramePageHeader. A root without it is treated as no answer, and loading
 * throws.
 */
export class PlanVisit_Value_Ar extends domain('Varno_Frame.PlanVisit_Value_Ar') {
  PlanVisit_Value_Ar_PlanVisit_Root_Ar = one(() => PlanVisit_Root_Ar);
}
export class PlanVisit_Page_banner_Ar extends domain('Varno_Frame.PlanVisit_Page_banner_Ar') {
  Title = text;
  Image = text;
  PlanVisit_Page_banner_Ar_PlanVisit_Value_Ar = one(() => PlanVisit_Value_Ar);
}
/**
 * From here down the tree mirrors the one under Results_5, except that it has no map.
 */
export class PlanVisit_Results_Ar extends domain('Varno_Frame.PlanVisit_Results_Ar') {
  PlanVisit_Results_Ar_PlanVisit_Value_Ar = one(() => PlanVisit_Value_Ar);
}
export class PlanVisit_Ticket_price_Ar extends domain('Varno_Frame.PlanVisit_Ticket_price_Ar') {
  PlanVisit_Ticket_price_Ar_PlanVisit_Results_Ar = one(() => PlanVisit_Results_Ar);
}
export class PlanVisit_Lists_Ar extends domain('Varno_Frame.PlanVisit_Lists_Ar') {
  PlanVisit_Lists_Ar_PlanVisit_Ticket_price_Ar = one(() => PlanVisit_Ticket_price_Ar);
}
/**
 * Has the fields of the English ticket under the same names, so that one list can draw both.
 */
export class PlanVisit_JsonObject_Ar extends domain('Varno_Frame.PlanVisit_JsonObject_Ar') {
  Title = text;
  Age = text;
  Price = text;
  PlanVisit_JsonObject_Ar_PlanVisit_Lists_Ar = one(() => PlanVisit_Lists_Ar);
}
export class PlanVisit_Terms_conditions_Ar extends domain('Varno_Frame.PlanVisit_Terms_conditions_Ar') {
  /**
   * Split at line breaks, so two lines of text make two bullets.
   */
  Terms = text;
  PlanVisit_Terms_conditions_Ar_PlanVisit_Results_Ar = one(() => PlanVisit_Results_Ar);
}
export class PlanVisit_Weather_Ar extends domain('Varno_Frame.PlanVisit_Weather_Ar') {
  PlanVisit_Weather_Ar_PlanVisit_Results_Ar = one(() => PlanVisit_Results_Ar);
}
export class PlanVisit_Morning_Ar extends domain('Varno_Frame.PlanVisit_Morning_Ar') {
  Title = text;
  Temp = text;
  Icon = text;
  PlanVisit_Morning_Ar_PlanVisit_Weather_Ar = one(() => PlanVisit_Weather_Ar);
}
export class PlanVisit_Afternoon_Ar extends domain('Varno_Frame.PlanVisit_Afternoon_Ar') {
  Title = text;
  Temp = text;
  Icon = text;
  PlanVisit_Afternoon_Ar_PlanVisit_Weather_Ar = one(() => PlanVisit_Weather_Ar);
}
export class PlanVisit_Night_Ar extends domain('Varno_Frame.PlanVisit_Night_Ar') {
  Title = text;
  Temp = text;
  Icon = text;
  PlanVisit_Night_Ar_PlanVisit_Weather_Ar = one(() => PlanVisit_Weather_Ar);
}
export class PlanVisit_Current_time_Ar extends domain('Varno_Frame.PlanVisit_Current_time_Ar') {
  /**
   * At Greenwich as well: "09:00:00" is shown as 13:00:00.
   */
  Time = text;
  PlanVisit_Current_time_Ar_PlanVisit_Weather_Ar = one(() => PlanVisit_Weather_Ar);
}

/**
 * One call brings the whole English tree, and the page makes it in either language for the sake of
 * the map.
 */
export const ACT_PlanVisit = serverAction(
  'Varno_Frame.ACT_PlanVisit',
  {},
  one(() => VarnoFramePageHeader),
);
/**
 * Answers with the root, so the caller must take one step down to reach the value.
 */
export const MF_PalnVisit_CallRest_Ar = serverAction(
  'Varno_Frame.MF_PalnVisit_CallRest_Ar',
  {},
  one(() => PlanVisit_Root_Ar),
);
