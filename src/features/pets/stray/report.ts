/*
 * Leads a stray report from its start to the contact page. DSS_StrayDemo_Eng creates one
 * StrayDemo_Entity, and that same object passes through all the pages, so each step finds what the
 * earlier ones stored. The step actions check their own fields, raise their validation flag and
 * stay when something is wrong, and otherwise open the next page. Place, day and time are filled
 * in after the second step and can be confirmed or corrected in the third.
 */
import dayjs from 'dayjs';
import { captchaRandNumber } from '../../../common/captcha';
import { cityNow, today } from '../../../common/days';
import { explain } from '../../../common/dialogs';
import { areAllFine, chooseOne, isBlank, isFine, required, timeToCome, wrongDigits } from '../../../common/forms';
import { findPosition } from '../../../common/location';
import { personalDetails } from '../../../common/user';
import { clock, create, log, open, say, withProgress, type Pair } from '../../../runtime';
import { reverseGeocode } from '../../../runtime/device/geocoding';
import { isConnected } from '../../../runtime/device/network';
import { MF_Date_Validation, MF_Time_Validation, StrayDemo_Entity } from './model';

/** Begins a report; what the city knows of the person needn't be typed again. */
export const DSS_StrayDemo_Eng = () =>
  withProgress(async () => {
    // Without a connection no report is created and no page opens.
    if (!(await isConnected()))
      return explain(['Please turn on internet service to access the service', 'يرجى تشغيل خدمة الإنترنت للوصول إلى الخدمة']);
    const { name: Name1, mobile: Mobile, email: Email } = personalDetails();
    open(say(['Pimzo.ReportStray_Page', 'Pimzo.ReportStray_Page_Ar']), create(StrayDemo_Entity, { Name1, Mobile, Email }));
  });

/** An animal without a tag has no number on it either. */
export function tagChosen(report: StrayDemo_Entity) {
  // The '0' stands for "no tag". Choosing a real colour later removes it, so that it isn't sent as
  // that tag's number; a number typed by the person stays when only the colour changes.
  if (report.TagColor === 'None') report.TagNumber = '0';
  else if (report.TagNumber === '0') report.TagNumber = undefined;
}

export function ACT_ReportStray_PetInfo(report: StrayDemo_Entity) {
  // All checks run, so every wrong field is marked at once. The tag number is checked only after a
  // colour is chosen; until then the missing colour is the one complaint about the tag.
  const isComplete = areAllFine([
    isFine(report, 'ReportTitle', isBlank(report.ReportTitle) && required),
    isFine(report, 'Species', !report.Species && chooseOne),
    isFine(report, 'Color', !report.Color && chooseOne),
    isFine(report, 'TagColor', !report.TagColor && chooseOne),
    isFine(report, 'TagNumber', !!report.TagColor && wrongDigits(report.TagNumber)),
    isFine(report, 'imageContent', !report.imageContent && required),
  ]);
  if (!isComplete) {
    log.info('False');
    report.PetInfo_Validation = true;
    return;
  }
  log.info(`title in pet info ${report.ReportTitle}\nPrev validation ${report.PetInfo_Validation}`);
  // The report itself is passed on, not a copy made here, so going back shows what was entered.
  open(say(['Pimzo.Stray_MoreDetail_Page', 'Pimzo.Stray_MoreDetail_Page_Ar']), report);
}

/** The animal is where the person is, and was found just now; the next step can set the moment right. */
export async function ACT_ReportStray_MoreInfo(report: StrayDemo_Entity) {
  const isComplete = areAllFine([
    isFine(report, 'Breed', isBlank(report.Breed) && required),
    isFine(report, 'Gender', !report.Gender && chooseOne),
  ]);
  if (!isComplete) return void (report.MoreInfo_Validation = true);
  log.info(`Title in more info ${report.ReportTitle}`);
  await withProgress(async () => {
    const here = await findPosition(8000, 8000);
    // Without a position the person stays on the second step, and place, day and time keep the
    // values they had.
    if (!here) return;
    report.Latitude = here.Latitude?.toFixed();
    report.Longitude = here.Longitude?.toFixed();
    // Day and time are set on each pass through this step, so going back and on again replaces a
    // moment chosen earlier.
    report.Date = today();
    report.Time = lastHalfHour();
    open(say(['Pimzo.Stray_LocationTime_Page', 'Pimzo.Stray_LocationTime_Page_Ar']), report);
  });
}

/** The newest time that the field offers today. */
export function lastHalfHour() {
  const now = cityNow();
  // Rounds down to the half hour: 14:07 gives 14:00 and 14:45 gives 14:30. Rounding up would offer
  // a time that is still to come.
  return now.minute(now.minute() < 30 ? 0 : 30).format('HH:mm');
}

/** Where the report says that the animal is; nothing where no house is near. */
export const addressFound = ({ Latitude, Longitude }: StrayDemo_Entity) =>
  reverseGeocode(Number(Latitude), Number(Longitude)).catch(error => void log.info('The place has no address', error));

/**
 * Draws the target for the slider on the contact page.
 */
function ACT_Validate_CaptchaNumber() {
  const number = captchaRandNumber();
  log.info(`Random number ${number}`);
  return number;
}
const tooLongAgo: Pair = ['Please choose one of the last 30 days.', 'يرجى اختيار يوم من آخر 30 يومًا.'];

export const ACT_ReportStray_Location = (report: StrayDemo_Entity) =>
  withProgress(async () => {
    const { Date, Time } = report;
    const isGiven = areAllFine([isFine(report, 'Date', !Date && required), isFine(report, 'Time', !Time && required)]);
    // isGiven covers both fields already; naming Date and Time again lets TypeScript treat them as
    // present below.
    if (!Date || !Time || !isGiven) return void (report.LocationTime_Validation = true);
    // Neither question needs the other's answer, so they are asked together.
    const [isDayFine, isToday] = await Promise.all([MF_Date_Validation({ Date }), MF_Time_Validation({ Date })]);
    log.info(`${Date} ${isToday} ${report.Latitude}`);
    // A new target is drawn on each try, so a slider value from an earlier visit to the contact
    // page need not fit any more.
    report.Random_Num = ACT_Validate_CaptchaNumber();
    // Only a clear yes counts: with no answer from the server the day is refused.
    report.DateValidation = isDayFine === true;
    // The time is compared unless the server says that the day isn't today, so a missing answer
    // still leads to the comparison. With the clock at 14:07 on that day, 14:30 gives 1 and 14:00
    // gives 0.
    report.TimeValidation = isToday !== false && dayjs(`${Date}T${Time}`).isAfter(clock.now()) ? 1 : 0;
    const isFound = areAllFine([
      isFine(report, 'Date', !report.DateValidation && tooLongAgo),
      isFine(report, 'Time', report.TimeValidation === 1 && timeToCome),
    ]);
    // The day and time stay in the report, so the person corrects them instead of starting again.
    if (!isFound) return void (report.LocationTime_Validation = true);
    open(say(['Pimzo.Stray_Contact_Page', 'Pimzo.Stray_Contact_Page_Ar']), report);
  });
