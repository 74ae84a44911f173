import { choice, day, domain, flag, number, one, secret, serverAction, text } from '../../../runtime/objects';

// The city reads the keys.

export const species = {
  Dog: ['Dog', 'كلب'],
  Cat: ['Cat', 'قطة'],
  Bird: ['Bird', 'طائر'],
  Rabbit: ['Rabbit', 'أرنب'],
  Other: ['Another animal', 'حيوان آخر'],
} as const;
const colors = {
  Black: ['Black', 'أسود'],
  White: ['White', 'أبيض'],
  Brown: ['Brown', 'بني'],
  Grey: ['Grey', 'رمادي'],
  Ginger: ['Ginger', 'برتقالي'],
  Several: ['Several colours', 'عدة ألوان'],
} as const;
const tagColors = {
  None: ['No tag', 'بلا بطاقة'],
  Red: ['Red', 'أحمر'],
  Blue: ['Blue', 'أزرق'],
  Green: ['Green', 'أخضر'],
  Yellow: ['Yellow', 'أصفر'],
  Silver: ['Silver', 'فضي'],
} as const;
export const genders = { Female: ['Female', 'أنثى'], Male: ['Male', 'ذكر'], Unknown: ['Not sure', 'غير معروف'] } as const;

/** The report of a stray animal, through all its steps. */
export class StrayDemo_Entity extends domain('Pimzo.StrayDemo_Entity') {
  ReportTitle = text;
  Species = choice(species);
  Color = choice(colors);
  TagNumber = text;
  TagColor = choice(tagColors);
  /** The photo, as base64 text. */
  imageContent = secret(text);
  PetInfo_Validation = flag;

  Breed = text;
  Gender = choice(genders);
  MoreInfo_Validation = flag;

  Latitude = text;
  Longitude = text;
  Date = day;
  /** 'HH:mm' */
  Time = text;
  DateValidation = flag;
  /** 1 for a time that is still to come. */
  TimeValidation = number;
  LocationTime_Validation = flag;

  /** Slid to by a person, not by a machine. */
  Random_Num = number;
  Slider_Num = number;
  Name1 = text;
  Mobile = text;
  Email = text;
  Contact_Validation = flag;
  IsDisable = flag;
}

/** Whether an animal can have been found on this day. */
export const MF_Date_Validation = serverAction('Pimzo.MF_Date_Validation', { Date: day }, flag);
/** Whether this day is today, so that the time can still be to come. */
export const MF_Time_Validation = serverAction('Pimzo.MF_Time_Validation', { Date: day }, flag);

/** The report as the city takes it. */
export class ReportStray_Req extends domain('Pimzo.ReportStray_Req') {
  Color = text;
  Breed = text;
  TagColor = text;
  TagNumber = text;
  Species = text;
  Gender = text;
  FoundDate = text;
  Found = true;
  FoundTime = text;
  /** Latitude. */
  XCoordinate = text;
  /** Longitude. */
  YCoordinate = text;
  ImageDataBase64 = secret(text);
}
export class Contact_3 extends domain('Pimzo.Contact_3') {
  FullName = text;
  MobileNo = text;
  Email = text;
}
export class ReportStray_Root extends domain('Pimzo.ReportStray_Root') {
  PzId = text;
}
export const MF_ReportStray = serverAction(
  'Pimzo.MF_ReportStray',
  { Root: one(() => ReportStray_Req), Contact_3: one(() => Contact_3) },
  one(() => ReportStray_Root),
);
