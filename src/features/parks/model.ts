import { decimal, domain, flag, number, one, serverAction, text } from '../../runtime/objects';

// The city's parks, beaches and sights come in two editions, whose types have names of their own for the same things.

/** The English edition. */
export class Root_En extends domain('Varno_Park_And_Beaches.Root_En') {
  /** Which sections of the list show their parks. */
  IsPonds = flag;
  IsReqular = flag;
  IsAttraction = flag;
}
export class JsonObject_En extends domain('Varno_Park_And_Beaches.JsonObject_En') {
  _id = number;
  /** "Ponds", "Regular" or "Attraction". */
  ParkType = text;
  /** "LumericPark", "AlSorvel", "VarnoFrame" or "More". */
  LandingPageCardType = text;
  JsonObject_En_Root_En = one(() => Root_En);
}
/** What there is to say about a park. */
export class Acf_En extends domain('Varno_Park_And_Beaches.Acf_En') {
  Attraction_name = text;
  Main_image = text;
  /** Of the parks that have more in the app: "2" the beach park, "4" the themed park, "5" the landmark. */
  Landing_page_order = text;
  Opening_hours = text;
  Services = text;
  /** What there is to see and to use, one in each line. */
  Attractions_facilities = text;
  /** The park's telephone number, perhaps with an extension: "+97140006101 (Ext: 12)". */
  Emergency_contact = text;
  Latitude = text;
  Longitude = text;
  /** Which parts of its page are unfolded. */
  IsInformation = flag;
  isAttractionsFacility = flag;
  Acf_En_JsonObject_En_2 = one(() => JsonObject_En);
}
/** What a visit costs, for one kind of visitor. */
export class JsonObject_2_En extends domain('Varno_Park_And_Beaches.JsonObject_2_En') {
  Fees_list = text;
  JsonObject_2_En_Acf_En = one(() => Acf_En);
}

/** The Arabic edition. */
export class Root extends domain('Varno_Park_And_Beaches.Root') {
  isPond = flag;
  IsRegular = flag;
  IsAtrractive = flag;
}
export class JsonObject extends domain('Varno_Park_And_Beaches.JsonObject') {
  _id = number;
  ParkType = text;
  LandingPageCardType_Ar = text;
  JsonObject_Root = one(() => Root);
}
export class Acf extends domain('Varno_Park_And_Beaches.Acf') {
  Attraction_name = text;
  Main_image = text;
  Landing_page_number = text;
  Opening_hours = text;
  Services = text;
  Attractions_facilities = text;
  Emergency_contact = text;
  Latitude = text;
  Longitude = text;
  IsInformation = flag;
  IsAttraction = flag;
  Acf_JsonObject = one(() => JsonObject);
}
export class JsonObject_2 extends domain('Varno_Park_And_Beaches.JsonObject_2') {
  Fees_list = text;
  JsonObject_2_Acf = one(() => Acf);
}

/** For the list of all parks. */
export const Call_Rest_En_NEW = serverAction(
  'Varno_Park_And_Beaches.Call_Rest_En_NEW',
  {},
  one(() => Root_En),
);
export const Call_Rest_Ar_NEW = serverAction(
  'Varno_Park_And_Beaches.Call_Rest_Ar_NEW',
  {},
  one(() => Root),
);
/** For the short row of those that have more in the app. */
export const Call_Rest_En = serverAction(
  'Varno_Park_And_Beaches.Call_Rest_En',
  {},
  one(() => Root_En),
);
export const Call_Rest_Ar = serverAction(
  'Varno_Park_And_Beaches.Call_Rest_Ar',
  {},
  one(() => Root),
);

/** A route from where the person is to a park. */
export class Composite_Loc extends domain('Varno_Park_And_Beaches.Composite_Loc') {
  origin_lat = decimal;
  origin_lng = decimal;
  dest_lat = decimal;
  dest_lng = decimal;
  PageHeader = text;
}
