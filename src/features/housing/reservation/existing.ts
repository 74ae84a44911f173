/*
 * Opens an applicant's existing reservation and carries out what can be done with it. A change and
 * a cancellation share one path: withCode asks for a yes, Nav_ValidateOTP sends for the code and
 * opens its page, and Act_VerifyOTP checks what was typed. The reservation object carries IsCancel
 * and OTP along that path.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { explain, ShowConfirmationWithCustomTitle } from '../../../common/dialogs';
import { isBlank, isFine, required } from '../../../common/forms';
import { child, log, open, say, withProgress, type Pair } from '../../../runtime';
import { openAddress } from '../../../runtime/device/addresses';
import { accepted, ok, reasonIn, tellNotFound } from '../answers';
import { Sub_GetApplicant_Blocked, Sub_ValidateApplicant_Blocked } from '../applicant/validation';
import { Nav_MapViewScreen } from '../choosing/map';
import { DownloadDetails, SUB_DownloadRequestDetail, SUB_SendOTP, UseOTP, type ValidateApplicantParams } from '../model';
import { inTheirPlace } from '../pages';

/** Shows the plot that is reserved for an applicant. */
export async function showReservation({
  REFERENCE_NO: ReferenceNumber,
  PARCEL_ID: ParcelNumber,
  AccessToken,
}: Pick<ValidateApplicantParams, 'REFERENCE_NO' | 'PARCEL_ID' | 'AccessToken'>) {
  const answer = await accepted(SUB_DownloadRequestDetail({ ReferenceNumber, Token: AccessToken, ParcelNumber }));
  const reservation = child(answer, DownloadDetails);
  if (!reservation) return;
  // The new object gets the token that the request was made with, because the later calls for the
  // document, the code and its check read it from the reservation.
  reservation.AccessToken = AccessToken;
  inTheirPlace(() => open('Dovrela_New.ReserveParcelScreen_ExistingParcel', reservation));
}

export async function Nav_WhatNext({ WhatNext = '' }: DownloadDetails) {
  log.info(`whatnext- ${WhatNext}`);
  await openAddress(WhatNext);
}

export async function Nav_DownloadDetails({ REFERENCE_NO: ReferenceNumber, AccessToken: Token, PARCEL_ID: ParcelNumber }: DownloadDetails) {
  SUB_SetScreenName_Firebase('Dovrela_DownloadDetails', 'Dovrela', 'Home');
  // The details are fetched afresh for each download, and PDFURI is taken from that answer, not
  // from the reservation on the page.
  const answer = await withProgress(() => accepted(SUB_DownloadRequestDetail({ ReferenceNumber, Token, ParcelNumber })));
  const paper = child(answer, DownloadDetails);
  if (!paper) return;
  await openAddress(paper.PDFURI);
}

/** A reservation is cancelled or changed with a one-time code, once the applicant is sure. */
const withCode = (IsCancel: boolean, question: Pair) => async (reservation: DownloadDetails) => {
  const isSure = await ShowConfirmationWithCustomTitle(
    say(question),
    say(['No', 'لا']),
    say(['Yes', 'نعم']),
    say(['Confirmation', 'التأكيد']),
  );
  if (!isSure) return;
  // Set only after a yes. Act_VerifyOTP sends it with the code and then goes by it: true ends with
  // a message, false leads to the map.
  reservation.IsCancel = IsCancel;
  SUB_SetScreenName_Firebase('Dovrela_OTP', 'Dovrela', 'Home');
  await Nav_ValidateOTP(reservation);
};
export const Act_Cancel = withCode(true, ['Are you sure you want to cancel the parcel', 'هل أنت متأكد من أنك تريد الغاء الأرض']);
export const Act_ChangeParcel = withCode(false, ['Are you sure you want to change the parcel', 'هل أنت متأكد من أنك تريد تغيير الأرض']);

/** Asks for the code, also where it could not be sent: from there it can be sent again. */
async function Nav_ValidateOTP(reservation: DownloadDetails) {
  // The object is reused from one attempt to the next, so a code typed earlier would otherwise
  // still stand in the field.
  reservation.OTP = undefined;
  // With finally and no catch, the page opens even when sending throws, and the error still
  // reaches the caller.
  try {
    await SUB_CallOTP(reservation);
  } finally {
    open('Dovrela_New.Dovrela_Validate_OTP', reservation);
  }
}
export const SUB_CallOTP = ({ REFERENCE_NO: ReferenceNumber, AccessToken: Token }: DownloadDetails) =>
  withProgress(() => accepted(SUB_SendOTP({ ReferenceNumber, Token })));

/** With the right code the reservation is cancelled, or another plot can be chosen in its place. */
export function Act_VerifyOTP(reservation: DownloadDetails) {
  const { REFERENCE_NO: ReferenceNumber, AccessToken: Token, PARCEL_ID, OTP, IsCancel } = reservation;
  // A blank code ends here, marked at its field, and nothing is sent.
  if (!isFine(reservation, 'OTP', isBlank(OTP) && required)) return;
  return withProgress(async () => {
    const answer = await UseOTP({ ReferenceNumber, Token, ParcelNumber: PARCEL_ID, OTP, IsCancel });
    if (!answer) return tellNotFound();
    // Is_success is text, and "false" would count as true in a plain test, so it is compared with
    // "true". Anything else puts the server's reason at the OTP field, the same text for both
    // languages, and the page stays open for another try.
    if (answer.Is_success !== 'true') {
      const reason = await reasonIn(answer);
      return void isFine(reservation, 'OTP', [reason, reason]);
    }
    if (IsCancel) {
      // Without a next page this only closes: the page for the code goes with the others of the
      // service, and its home stays.
      inTheirPlace();
      return void explain([`Plot ${PARCEL_ID} is no longer reserved for you.`, `لم تعد قطعة الأرض ${PARCEL_ID} محجوزة لك.`], ok);
    }
    // For a change the applicant is validated and then fetched again; if either step yields
    // nothing, the map isn't opened. The number of the present plot goes along to it.
    const applicant = await Sub_ValidateApplicant_Blocked(ReferenceNumber);
    const details = applicant && (await Sub_GetApplicant_Blocked(applicant));
    if (details) return Nav_MapViewScreen(details, PARCEL_ID);
  });
}
