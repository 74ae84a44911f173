import { genders } from '../../../common/model';
import { choice, day, domain, flag, number, one, secret, serverAction, text } from '../../../runtime/objects';
import { ChaletAvailability_JsonObject } from '../chalets/model';

const userTypes = { Resident: ['Resident', 'مقيم'], Tourist: ['Tourist', 'سائح'] } as const;
const hours = {
  _1: ['1', '1'],
  _2: ['2', '2'],
  _3: ['3', '3'],
  _4: ['4', '4'],
  _5: ['5', '5'],
  _6: ['6', '6'],
  _7: ['7', '7'],
  _8: ['8', '8'],
  _9: ['9', '9'],
  _10: ['10', '10'],
  _11: ['11', '11'],
  _12: ['12', '12'],
} as const;
const minutes = { _00: ['00', '00'], _30: ['30', '30'] } as const;

/** The booking of a chalet or a facility, from the day to whoever books it: one goes from screen to screen. */
export class PersonInfoBookChalet extends domain('Booking_Subscription.PersonInfoBookChalet') {
  Date = day;
  InTimeHr = choice(hours);
  InTimeMinute = choice(minutes);
  IsInTimeAM = flag;
  OutTimeHr = choice(hours);
  OutTimeMinute = choice(minutes);
  IsOutTimeAM = flag;
  /** Whoever books has chosen when they come or go. */
  HasOwnTimes = flag;
  PersonInfoBookChalet_2_ChaletAvailability_JsonObject = one(() => ChaletAvailability_JsonObject);

  UserType = choice(userTypes);
  FullName = secret(text);
  /** As the city has it on record. */
  EmiratesID = secret(text);
  EmiratesID1 = text;
  EmiratesID2 = secret(text);
  EmiratesID3 = secret(text);
  EmiratesID4 = secret(text);
  /** The twelve digits after the first three, as people type them. */
  EmiratesIDBlock2 = secret(text);
  Email = secret(text);
  Mobile = secret(text);
  Gender = choice(genders);
  HasValidationError = flag;

  // What the booking screens show of it.
  ShowFirstSection = flag;
  ShowAvailable = flag;
  ShowList1 = flag;
  ShowList2 = flag;
  ShowList3 = flag;
  ShowList4 = flag;
  ShowList5 = flag;
  ShowList6 = flag;
  ShowList7 = flag;
  ShowList8 = flag;
  ShowList9 = flag;
  Chalet_Available = flag;

  /** The voucher that it has led to: booking again replaces it while it isn't paid. */
  EPayVoucher = text;
}

/** What has become of a booking. */
export class AddBooking_Response extends domain('Booking_Subscription.AddBooking_Response') {
  /** Somebody else has the place then. */
  IsTaken = flag;
  /** Whoever asks holds as many chalets as they may without paying. */
  HasTooMany = flag;
  EPayVoucher = text;
  Date = text;
}
/** Books a place for a day, from one time to another, and makes the voucher for it. Times are 'HH:mm'; one form has one booking in the end, also when an answer got lost. */
export const ACT_AddBooking = serverAction(
  'Booking_Subscription.ACT_AddBooking',
  {
    PlaceDetailId: number,
    Date: day,
    From: text,
    To: text,
    UserType: text,
    FullName: text,
    EmiratesID: text,
    Email: text,
    Mobile: text,
    Gender: text,
    EPayVoucher: text,
    Form: text,
  },
  one(() => AddBooking_Response),
);

/** Tells the payments service whose the voucher of a booking is, and how to reach them. */
export const MF_FacilityBooking = serverAction('SearchAndPay.MF_FacilityBooking', {
  ReferenceNumber: text,
  UniqueID: text,
  FType: text,
  D_T: text,
  EPayVoucher: text,
  Code: number,
  IsChalet: flag,
  IsSunscription: flag,
  Date: text,
  mobileNum: text,
  mailid: text,
  ServiceNameEN: text,
  ServiceNameAR: text,
});
