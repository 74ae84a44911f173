/*
 * Declares the data the beach park's guide works with and the calls that fetch or send it: groups
 * of places, park information, tours, events, and lost and found. Each class is tied to a
 * qualified name through domain, and its fields are built from the runtime's types. In the nested
 * answers a link made with one() stands on the lower object and points up, so a reader starts at
 * the root and looks for what points at it. Each serverAction joins a name to its parameters and
 * to its result, which is one object or a list.
 */
import { choice, day, domain, flag, number, one, secret, serverAction, some, text } from '../../../runtime/objects';

/** What a visitor looks for in each group of places. */
export class AL_Sorvel_Dropdown extends domain('Al_Sorvel.AL_Sorvel_Dropdown') {
  /**
   * Each key is the value that code works with; its pair holds the English label, then the Arabic
   * one.
   */
  EventPlaces = choice({
    Chalet: ['Chalets', 'الشاليهات'],
    Beach: ['Beaches', 'الشواطئ'],
    Cafeteria: ['Cafés', 'المقاهي'],
    Sitting_Area: ['Seats', 'الجلسات'],
    Grill_Area: ['Grill areas', 'مناطق الشواء'],
    Picnic_Area: ['Picnic areas', 'ساحات التنزه'],
  });
  Sports = choice({
    Playground: ['Playgrounds', 'ملاعب الأطفال'],
    Event_Space: ['Event spaces', 'ساحات الفعاليات'],
    Sports_Arena: ['Sports fields', 'الملاعب الرياضية'],
    Theatre: ['Theatres', 'المسارح'],
    Smart_Places: ['Smart places', 'الأماكن الذكية'],
    Running_Track: ['Running tracks', 'مسارات الجري'],
  });
  Mobility = choice({
    Bus_Stop: ['Buses', 'الحافلات'],
    Taxi_Stop: ['Taxis', 'سيارات الأجرة'],
    Bicycle_Stand: ['Bicycles', 'الدراجات الهوائية'],
    Wheelchairs: ['Wheelchairs', 'الكراسي المتحركة'],
  });
  WC = choice({
    Handicap_Toilet: ['Accessible toilets', 'دورات المياه لأصحاب الهمم'],
    Toilets: ['Toilets', 'دورات المياه'],
    Ladies_Changing_Room: ['Ladies’ changing rooms', 'غرف تبديل الملابس للسيدات'],
  });
}
/** Which groups show what was chosen; the others show what they begin with. */
export class AL_Sorvel_Dropdown_Visibillity extends domain('Al_Sorvel.AL_Sorvel_Dropdown_Visibillity') {
  EventPlaces = flag;
  /**
   * The one flag here without a list of the same name in AL_Sorvel_Dropdown: this group is shown
   * or not, with nothing to choose inside it.
   */
  PrayerRooms = flag;
  Sports = flag;
  Mobility = flag;
  WC = flag;
}

// What the park says about itself

export class Al_Information extends domain('Al_Sorvel.Al_Information') {
  /**
   * Keys and labels differ freely: Fees reads 'Entry'. Reword the pair and leave the key alone,
   * because the key is the value.
   */
  SelectedInfo = choice({
    Opening_Hours: ['Opening hours', 'ساعات العمل'],
    Fees: ['Entry', 'الدخول'],
    Swimming_Pool: ['Pool', 'المسبح'],
    Lost___Found: ['Lost and found', 'المفقودات والمعثورات'],
    Contacts: ['Contacts', 'التواصل'],
  });
}
export class SettingsRoot extends domain('Al_Sorvel.SettingsRoot') {}
export class SettingsResponse extends domain('Al_Sorvel.SettingsResponse') {
  /**
   * SettingsRoot has no fields of its own. The settings lie two links below it: SettingsJsonObject
   * points to SettingsResponse, which points here.
   */
  SettingsResponse_SettingsRoot = one(() => SettingsRoot);
}
export class SettingsJsonObject extends domain('Al_Sorvel.SettingsJsonObject') {
  SettingsId = number;
  SettingKey = text;
  /**
   * Text whatever the setting is about; the import actions below take the whole setting and answer
   * with a table or the contacts.
   */
  SettingValue = text;
  IsDeleted = flag;
  IsActive = flag;
  CreatedBy = text;
  UpdatedBy = text;
  UpdatedDate = text;
  SettingsJsonObject_SettingsResponse = one(() => SettingsResponse);
}
export class ContactRoot extends domain('Al_Sorvel.ContactRoot') {
  title = text;
  tel = text;
  suggestion = text;
  support = text;
  website = text;
}
/** A table of the park: what something costs, or when it is open. */
export class ParkTable extends domain('Al_Sorvel.ParkTable') {}
export class ParkTableRow extends domain('Al_Sorvel.ParkTableRow') {
  Name = text;
  NameAr = text;
  Value = text;
  ValueAr = text;
  /**
   * The table itself is empty; its content is the rows that point to it, each with a name and a
   * value in both languages.
   */
  ParkTableRow_ParkTable = one(() => ParkTable);
}
/**
 * One parameter list shared by the four import actions, so renaming JsonObject changes all four
 * calls. Three of them answer with a ParkTable, the contact details with a ContactRoot.
 */
const ofSetting = { JsonObject: one(() => SettingsJsonObject) };
export const ACT_GetSettings_REST = serverAction(
  'Al_Sorvel.ACT_GetSettings_REST',
  {},
  one(() => SettingsRoot),
);
export const ACT_ImportParkTickets = serverAction(
  'Al_Sorvel.ACT_ImportParkTickets',
  ofSetting,
  one(() => ParkTable),
);
export const ACT_ImportPoolTickets = serverAction(
  'Al_Sorvel.ACT_ImportPoolTickets',
  ofSetting,
  one(() => ParkTable),
);
export const ACT_ImportOpeningHours = serverAction(
  'Al_Sorvel.ACT_ImportOpeningHours',
  ofSetting,
  one(() => ParkTable),
);
export const ACT_ImportContactDetails = serverAction(
  'Al_Sorvel.ACT_ImportContactDetails',
  ofSetting,
  one(() => ContactRoot),
);

// Tours

export class TourOptions extends domain('Al_Sorvel.TourOptions') {
  /**
   * tours.ts looks these keys up to name the tour for the server, Beach_Tou included, so a key
   * changed or added here needs the same in its table.
   */
  TourName = choice({
    General_Tour: ['All of it', 'الحديقة كلها'],
    Beach_Tou: ['Beach', 'الشاطئ'],
    Kids_Tour: ['Children', 'الأطفال'],
    Smart_Tour: ['Smart', 'الذكية'],
    Family_Tour: ['Family', 'العائلة'],
    Special_Tour: ['Quiet places', 'الأماكن الهادئة'],
  });
}
/** A stop of a tour. */
export class TourData_2 extends domain('Main.TourData_2') {
  PlaceName = text;
  PlaceName_AR = text;
  PlaceDescription_EN = text;
  PlaceDescription_AR = text;
  PlacePriviewURL = text;
  /**
   * Text here, but decimal in ByLocation_JsonObject, so ACT_NavigateToTourPage converts both
   * coordinates before it opens the route.
   */
  PlaceLatitude = text;
  PlaceLongitude = text;
}
/**
 * Tour takes names such as 'BeachTour', not the keys of TourOptions; DS_GetTourData translates
 * them.
 */
export const DS_GetTourData_MF = serverAction(
  'Al_Sorvel.DS_GetTourData_MF',
  { Tour: text },
  some(() => TourData_2),
);

// Events

export class Event_Root extends domain('Al_Sorvel.Event_Root') {}
export class Event_Response extends domain('Al_Sorvel.Event_Response') {
  Event_Response_Event_Root = one(() => Event_Root);
}
export class GetEvent_JsonObject extends domain('Al_Sorvel.GetEvent_JsonObject') {
  EventName = text;
  EventDescription = text;
  /** '18/12/2026' */
  EventDate = text;
  EventStartTime = text;
  EventEndTime = text;
  IsFeatured = flag;
  /**
   * The same number that placeDetails in places/details.ts asks by.
   */
  PlaceDetailId = number;
  GetEvent_JsonObject_Event_Response = one(() => Event_Response);
}
export class EventDropDown extends domain('Al_Sorvel.EventDropDown') {
  featuredCount = number;
  UpcomingCount = number;
}
export const DS_GetEvents_Rest = serverAction(
  'Al_Sorvel.DS_GetEvents_Rest',
  {},
  one(() => Event_Root),
);

// Lost and found

const numbers = (from: number, to: number) =>
  Object.fromEntries(
    Array.from({ length: to - from + 1 }, (_, i) => String(from + i).padStart(2, '0')).map(each => [each, [each, each]]),
  ) as Record<string, [string, string]>;

export class LostImage extends domain('Al_Sorvel.LostImage') {
  HasContents = flag;
  Contents = secret(text);
}
export class ReportLostFound extends domain('Al_Sorvel.ReportLostFound') {
  isFound = flag;
  ItemDescription = text;
  Area = text;
  ContactNumber = text;
  FoundBy = text;
  ReportedTo = text;
  Date = day;
  /**
   * Keys are padded to two digits: numbers(1, 12) makes 12 entries from '01' to '12', each its own
   * label in both languages. Seven o'clock is '07', not '7'.
   */
  TimeHr = choice(numbers(1, 12));
  /**
   * From 0 to 59 the length is 59 - 0 + 1 = 60, so both '00' and '59' are included.
   */
  TimeMinute = choice(numbers(0, 59));
  /**
   * TimeHr ends at 12, so the hour is ambiguous without this flag: '07' and '05' with false mean
   * 19:05.
   */
  isTimeAM = flag;
  ImageShow = flag;
  hasError = flag;
  FutureDate = flag;
  /**
   * Here the report points to its image, so the image is reached straight from the report.
   */
  ReportLostFound_LostImage = one(() => LostImage);
}
export class SetLostFound_Root extends domain('Al_Sorvel.SetLostFound_Root') {
  IsSuccess = flag;
}
export class SetLostFound_Response extends domain('Al_Sorvel.SetLostFound_Response') {
  LostAndFoundId = number;
  SetLostFound_Response_SetLostFound_Root = one(() => SetLostFound_Root);
}
export class GetLostFound_JsonObject extends domain('Al_Sorvel.GetLostFound_JsonObject') {
  LostAndFoundId = number;
  LostAndFoundName = text;
  LostAndFoundDescription = text;
  LostAndFoundDate = text;
  ReceivedBy = text;
  Area = text;
}
/** Files a report, a JSON text; one form has one report in the end, also when an answer got lost. */
export const ACT_SetLostAndFound = serverAction(
  'Al_Sorvel.ACT_SetLostAndFound',
  { Request: secret(text), Form: text },
  one(() => SetLostFound_Root),
);
/**
 * Answers with the list itself, unlike DS_GetEvents_Rest, whose events hang below a root.
 */
export const ACT_GetLostAndFound_REST = serverAction(
  'Al_Sorvel.ACT_GetLostAndFound_REST',
  {},
  some(() => GetLostFound_JsonObject),
);
