import { genders } from '../../common/model';
import { choice, day, domain, flag, local, number, one, secret, serverAction, some, text } from '../../runtime/objects';

// What the city's queue system knows of all bodies and centres: each body has a holder, and the holder its services.

export class Root extends domain('ParvoloModule.Root') {}
export class Services2 extends domain('ParvoloModule.Services2') {
  Services2_Root = one(() => Root);
}
export class QZ extends domain('ParvoloModule.QZ') {
  QZ_Services2 = one(() => Services2);
}
export class DC extends domain('ParvoloModule.DC') {
  DC_Services2 = one(() => Services2);
}
export class RTA extends domain('ParvoloModule.RTA') {
  RTA_Services2 = one(() => Services2);
}
export class WQMT extends domain('ParvoloModule.WQMT') {
  WQMT_Services2 = one(() => Services2);
}
export class MOSA extends domain('ParvoloModule.MOSA') {
  MOSA_Services2 = one(() => Services2);
}
/** Something that people do at a counter of one of the bodies. */
export class Service extends domain('ParvoloModule.Service') {
  Name = text;
  ArabicName = text;
  ServiceId = text;
}
export class QZService extends domain('ParvoloModule.QZService', Service) {
  QZService_QZ = one(() => QZ);
}
export class DCService extends domain('ParvoloModule.DCService', Service) {
  DCService_DC_2 = one(() => DC);
}
export class RTAService extends domain('ParvoloModule.RTAService', Service) {
  RTAService_RTA = one(() => RTA);
}
export class WQMTService extends domain('ParvoloModule.WQMTService', Service) {
  WQMTService_WQMT = one(() => WQMT);
}
export class MOSAService extends domain('ParvoloModule.MOSAService', Service) {
  MOSAService_MOSA = one(() => MOSA);
}
export class BE extends domain('ParvoloModule.BE') {
  BE_Root = one(() => Root);
}
/** What is known of a service centre, whatever people come for. */
export class AllServiceBranch extends domain('ParvoloModule.AllServiceBranch') {
  _id = text;
  Opentime = text;
  Closetime = text;
  Latitude = text;
  Longitude = text;
  Contactnum = text;
  /** Its geo-address. */
  TolvarNumber = text;
  AllServiceBranch_BE = one(() => BE);
}
export const Act_GetLookUpData = serverAction(
  'ParvoloModule.Act_GetLookUpData',
  {},
  one(() => Root),
);

const shownBodies = {
  All: ['All', 'الكل'],
  DC: ['Courts', 'المحاكم'],
  QZ: ['City', 'البلدية'],
  RTA: ['Transport', 'المواصلات'],
  WQMT: ['Residency', 'الإقامة'],
  MOSA: ['Community', 'تنمية المجتمع'],
} as const;
/** What the directory shows: the services of one body or of all, and of these only those with the keyword in their names. */
export class PZOptions extends domain('ParvoloModule.PZOptions') {
  /** 'All', or the code of a body. */
  Services = choice(shownBodies);
  SearchKey = text;
  PZOptions_Root = one(() => Root);
  /** The person's own tickets, once they have come. */
  PZOptions_IssuedTicket = some(() => IssuedTicket);
  AreTicketsKnown = flag;
}

const views = { List: ['List', 'قائمة'], Map: ['Map', 'خريطة'] } as const;
/** The centres that offer a service. */
export class BranchRoot extends domain('ParvoloModule.BranchRoot') {
  /** The service's names. */
  Name = text;
  NameArabic = text;
  View = choice(views);
}
export class Branch extends domain('ParvoloModule.Branch') {
  Branchid = text;
  Branchname = text;
  Branchnamearabic = text;
  Serviceid = text;
  Customerswaiting = number;
  /** It is the one that the person has chosen. */
  IsSelected = flag;
  OpenTime = text;
  CloseTime = text;
  Latitude = text;
  Longitude = text;
  ContactNumber = text;
  TolvarNumber = text;
  Branch_BranchRoot = one(() => BranchRoot);
}
export const Act_GetBranchApi = serverAction(
  'ParvoloModule.Act_GetBranchApi',
  { ServiceId: text },
  one(() => BranchRoot),
);

/** On which days and at what hours a centre gives tickets. */
export class BookingTime extends domain('ParvoloModule.BookingTime') {
  IsMondayTicketAvailable = flag;
  IsTuesdayTicketAvailable = flag;
  IsWednesdayTicketAvailable = flag;
  IsThursdayTicketAvailable = flag;
  IsFridayTicketAvailable = flag;
  IsSaturdayTicketAvailable = flag;
  IsSundayTicketAvailable = flag;
  StartHour = 0;
  StartMinute = 0;
  EndHour = 0;
  EndMinute = 0;
  ValidationMessageEng = text;
  ValidationMessageAr = text;
}
export const Get_BookingTime = serverAction(
  'ParvoloModule.Get_BookingTime',
  { BranchId: text },
  one(() => BookingTime),
);
/** The day of the week in the city, from 1 for Monday. */
export const Get_DayNumber = serverAction('ParvoloModule.Get_DayNumber', {}, number);

/** A ticket that a person asks for, and who they are. It is never committed: identity and birth date stay off the device. */
export class RequestTicket extends domain('ParvoloModule.RequestTicket') {
  RequestTicket_Branch = one(() => Branch);
  IsLater = flag;
  /** When a ticket for later is for: a time of the same day, 'HH:mm'. */
  FutureTime = text;
  /** The twelve digits of the identity card after 784. */
  EmiratesIDBlock2 = secret(text);
  DOB = secret(day);
  gender = choice(genders);
  /** The three as they were last looked up in the identity register. */
  LookedUp = local(secret(text));
  FirstName = text;
  LastName = text;
  PhoneNumber = text;
  EnteredOTP = secret(text);
  OTPSent = flag;
  VerifyOTP = flag;
  /** It was refused: from now on each field says at once whether it is right. */
  hasValidation_BookTicket = flag;
}

/** Whom the identity register has under a card. */
export class Customer extends domain('ParvoloModule.Customer') {
  FirstName = text;
  LastName = text;
  PhoneNumber = text;
}
/** Gender is '1' for men and '2' for women. */
export const MF_validateEmirates = serverAction(
  'ParvoloModule.MF_validateEmirates',
  { eidaNo: secret(text), dob: secret(text), lang: text, gender: text },
  one(() => Customer),
);
export const VerifyOTP_Parvo = serverAction('ParvoloModule.VerifyOTP_Parvo', { PhoneNumber: text, EnteredOTP: secret(text) }, flag);

/** A number in the queue of a service centre. */
export class IssuedTicket extends domain('ParvoloModule.IssuedTicket') {
  VisitId = text;
  BranchId = text;
  ServiceId = text;
  TicketNumber = text;
  Latitude = text;
  Longitude = text;
  ServiceNameEn = text;
  serviceNameAr = text;
  branchName = text;
  BranchNameAr = text;
  Day = day;
  Time = text;
  Customerswaiting = number;
}
/** Takes a number; nothing where the person holds as many as one person may. The request has an id of its own: asked twice, it is still one ticket. */
export const IssueTicket = serverAction(
  'ParvoloModule.IssueTicket',
  {
    RequestID: text,
    ServiceId: text,
    BranchId: text,
    /** For later: the time. */
    Time: text,
    EmiratesID: secret(text),
    FirstName: text,
    LastName: text,
    PhoneNumber: text,
  },
  one(() => IssuedTicket),
);
/** The person's own tickets, the next one first. */
export const MyTickets = serverAction(
  'ParvoloModule.MyTickets',
  {},
  some(() => IssuedTicket),
);
/** Answers 200 when the ticket is deleted. */
export const Act_DeleteTicketAPICall = serverAction(
  'ParvoloModule.Act_DeleteTicketAPICall',
  { RequestJsonInput: text, VisitId: text },
  number,
);
