/*
 * Takes an applicant from a reference number to the plot they already have, or through their
 * details to the conditions. The number is normalised and checked first, so one that fails isn't
 * sent to the server. The object that a request returns is what the next screen is opened with.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { isFine, wrongDigits } from '../../../common/forms';
import { normalizeNumber } from '../../../common/patterns';
import { open, withProgress, type Pair, type Screen } from '../../../runtime';
import type { ReferenceNumber, ValidateApplicantParams } from '../model';
import { showReservation } from '../reservation/existing';
import { Sub_GetApplicant_Blocked, Sub_ValidateApplicant_Blocked } from './validation';

export const OnC_ShowSampleLetter = (ReferenceNumber: ReferenceNumber) => void (ReferenceNumber.ShowInfo = !ReferenceNumber.ShowInfo);

/**
 * An unset limit or 0 means no limit. With a limit of 10, ten characters pass and eleven bring the
 * message.
 */
const tooLong = (number: string, { MaxAllowedLength: most }: ReferenceNumber): Pair | false =>
  !!most && number.length > most && [`Please enter ${most} digits at most.`, `الحد الأقصى لعدد الأرقام: ${most}.`];

/** Leads an applicant on from their reference number: to the plot that they have, or on the way to one. */
export function Nav_Userdetails(ReferenceNumber: ReferenceNumber) {
  const number = normalizeNumber(ReferenceNumber.RefNo);
  // The length is looked at when `wrongDigits` has nothing to say, so the field gets one message
  // at a time.
  if (!isFine(ReferenceNumber, 'RefNo', wrongDigits(number) || tooLong(number, ReferenceNumber))) return;
  return withProgress(async () => {
    // When no applicant comes back, neither branch runs and the person stays on the page with
    // their number.
    const applicant = await Sub_ValidateApplicant_Blocked(number);
    if (applicant?.PARCEL_ID) await showReservation(applicant);
    else if (applicant) open('Dovrela_New.Dovrela_UserDetails', applicant);
  });
}

/** Tells on which conditions the applicant gets a plot. */
export const Nav_ConditionScreen = (applicant: ValidateApplicantParams, here: Screen) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Dovrela_CondtionScreen', 'Dovrela', 'Home');
    const details = await Sub_GetApplicant_Blocked(applicant);
    // Without an answer the details screen stays open, as it closes only after this line.
    if (!details) return;
    here.close();
    open('Dovrela_New.Dovrela_ConditionScreen', details);
  });
