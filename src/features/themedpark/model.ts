/*
 * Declares the themed park's data objects and the server actions that load its content and keep a
 * car's place. The content is a tree whose links are stored on the child and point to its parent,
 * so content.ts walks down by naming the class of the child. Map_items stands outside that tree
 * and is matched to attractions and facilities by title. Location is separate from both and
 * belongs to the parking pages.
 */
import { domain, flag, one, serverAction, text } from '../../runtime/objects';

/** A place of the park's plan, as every device knows them all. */
export class Map_items extends domain('LumericPark.Map_items') {
  /** The id of its area on the plan; "31" is the administration office. */
  Mapid = text;
  /**
   * showOnPlan compares the title in the current language with that of an attraction or facility,
   * so the two texts must be equal to the letter for a tile to find its place.
   */
  Title = text;
  Title_ar = text;
  /**
   * What the plan shows as the name of the selected area, apart from the title used for matching.
   */
  Name = text;
  Name_arabic = text;
  /** The areas that the plan's picker offers beside it. */
  GroupIds = text;
  GroupName = text;
  GroupName_ar = text;
}

// What the park tells of itself comes as one tree, in one language.

export class LumericParkRoot extends domain('LumericPark.LumericParkRoot') {}
/**
 * Stands between the root and a chapter; chapters reads one Acf from each and skips an info
 * without one.
 */
export class LumericParkInfo extends domain('LumericPark.LumericParkInfo') {
  LumericParkInfo_LumericParkRoot = one(() => LumericParkRoot);
}
export class Acf extends domain('LumericPark.Acf') {
  Acf_LumericParkInfo = one(() => LumericParkInfo);
}

export class Park_info extends domain('LumericPark.Park_info') {
  /** In several lines. */
  Park_address = text;
  Park_info_Acf = one(() => Acf);
}
/**
 * A level between Park_info and its geo-addresses, which geoAddresses passes through to reach the
 * list.
 */
export class TolvarWrapper extends domain('LumericPark.TolvarWrapper') {
  TolvarWrapper_Park_info = one(() => Park_info);
}
/** A geo-address, and the place that it leads to. */
export class Tolvar extends domain('LumericPark.Tolvar') {
  Title = text;
  Value = text;
  Tolvar_TolvarWrapper = one(() => TolvarWrapper);
}
/**
 * Hangs directly under Park_info, without a wrapper, unlike the geo-addresses.
 */
export class OpeningHours extends domain('LumericPark.OpeningHours') {
  Title = text;
  Day = text;
  Time = text;
  OpeningHours_Park_info = one(() => Park_info);
}

/**
 * Two levels lie between a chapter and an Attraction: this one and a wrapper for each attraction.
 */
export class Attractions extends domain('LumericPark.Attractions') {
  Attractions_Acf = one(() => Acf);
}
/**
 * Serves navigation too: ACT_GotoAttractions opens the detail page with this wrapper, and
 * attractionIn gets the attraction back from it.
 */
export class atractionWrapper extends domain('LumericPark.atractionWrapper') {
  atractionWrapper_Attractions = one(() => Attractions);
}
export class Attraction extends domain('LumericPark.Attraction') {
  Title = text;
  Summary = text;
  Icon = text;
  Banner = text;
  Attraction_atractionWrapper = one(() => atractionWrapper);
}
/**
 * Holds the paragraphs of one attraction; the lower-case description class below is a single
 * paragraph, so the two are easy to mix up.
 */
export class Descriptions extends domain('LumericPark.Descriptions') {
  Descriptions_Attraction = one(() => Attraction);
}
export class description extends domain('LumericPark.description') {
  Description = text;
  description_Descriptions = one(() => Descriptions);
}
/**
 * Three levels lead from an attraction to a Plant: this one, Plants and a plantWrapper for each
 * plant. plantsOf walks them all.
 */
export class Additionnal_plants extends domain('LumericPark.Additionnal_plants') {
  Additionnal_plants_Attraction = one(() => Attraction);
}
export class Plants extends domain('LumericPark.Plants') {
  Plants_Additionnal_plants = one(() => Additionnal_plants);
}
export class plantWrapper extends domain('LumericPark.plantWrapper') {
  plantWrapper_Plants = one(() => Plants);
}
export class Plant extends domain('LumericPark.Plant') {
  Title = text;
  /**
   * A plant without this text is left out by plantsOf.
   */
  Description = text;
  Image = text;
  /** Its card is folded. */
  isHidden = flag;
  Plant_plantWrapper = one(() => plantWrapper);
}

export class Main_facilities extends domain('LumericPark.Main_facilities') {
  Main_facilities_Acf = one(() => Acf);
}
export class Facilities extends domain('LumericPark.Facilities') {
  Facilities_Main_facilities = one(() => Main_facilities);
}
export class facilitiesWrapper extends domain('LumericPark.facilitiesWrapper') {
  facilitiesWrapper_Facilities = one(() => Facilities);
}
export class Facility extends domain('LumericPark.Facility') {
  /**
   * Also the key to the plan: showOnPlan looks for a Map_items with this title.
   */
  Title = text;
  Icon = text;
  Facility_facilitiesWrapper = one(() => facilitiesWrapper);
}

export class People_of_determination extends domain('LumericPark.People_of_determination') {
  Description = text;
  People_of_determination_Acf = one(() => Acf);
}
/**
 * Collects the services under the section; servicesFor passes through it.
 */
export class ServiceFacilityWrapper extends domain('LumericPark.ServiceFacilityWrapper') {
  ServiceFacilityWrapper_People_of_determination = one(() => People_of_determination);
}
export class ServiceFacility extends domain('LumericPark.ServiceFacility') {
  Service_facility = text;
  ServiceFacility_ServiceFacilityWrapper = one(() => ServiceFacilityWrapper);
}

export class About_park extends domain('LumericPark.About_park') {
  About_park_Acf = one(() => Acf);
}
/**
 * Sits directly under About_park, whereas the ways in and the rules each have a wrapper between.
 */
export class ParkDestinations extends domain('LumericPark.ParkDestinations') {
  Park_destination = text;
  ParkDestinations_About_park = one(() => About_park);
}
export class ParkAccessWrapper extends domain('LumericPark.ParkAccessWrapper') {
  ParkAccessWrapper_About_park = one(() => About_park);
}
/** A way in, what it costs, and for whom. */
export class ParkAccess extends domain('LumericPark.ParkAccess') {
  Title = text;
  Value = text;
  Description = text;
  ParkAccess_ParkAccessWrapper = one(() => ParkAccessWrapper);
}
export class ParkRuleWrapper extends domain('LumericPark.ParkRuleWrapper') {
  ParkRuleWrapper_About_park = one(() => About_park);
}
export class ParkRule extends domain('LumericPark.ParkRule') {
  Park_rules_regulation_description = text;
  ParkRule_ParkRuleWrapper = one(() => ParkRuleWrapper);
}

/** Everything that the park tells of itself, in "en" or "ar". */
export const ACT_GetLumericParkData = serverAction(
  'LumericPark.ACT_GetLumericParkData',
  { lang: text },
  one(() => LumericParkRoot),
);

/** Where a device's car stands. */
export class Location extends domain('LumericPark.Location') {
  /**
   * Coordinates are kept as text; a reader that needs numbers converts them, as ParkingSpot does.
   */
  Lat = text;
  Lgn = text;
  /**
   * This id and the next stay unset on the Location created for the map page, since saving takes
   * both from deviceInformation.
   */
  deviceId = text;
  uniqueId = text;
}
/**
 * When this gives no Location, parking.ts opens the page for saving one. The parameter is spelled
 * deviceID here but deviceId in the two actions below, so each caller must use the spelling
 * declared.
 */
export const ACT_MF_getLocation = serverAction(
  'LumericPark.ACT_MF_getLocation',
  { deviceID: text, uniqueID: text },
  one(() => Location),
);
/**
 * Takes the coordinates under other names than Location has: Lat goes in as latitude and Lgn as
 * longitude.
 */
export const Create_LocationParking = serverAction('LumericPark.Create_LocationParking', {
  deviceId: text,
  uniqueID: text,
  latitude: text,
  longitude: text,
});
/**
 * Identifies the place by the device's ids alone; no Location is passed.
 */
export const Del_LocationParking = serverAction('LumericPark.Del_LocationParking', { deviceId: text, uniqueID: text });
