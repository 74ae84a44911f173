/*
 * Ends the choice of a plot, by reserving it or by giving it up. A first reservation and a change
 * go to different server actions, but share the reference number, token and area.
 */
import { explain } from '../../../common/dialogs';
import { JS_ReplaceArabicText } from '../../../common/texts';
import { open, withProgress } from '../../../runtime';
import { accepted } from '../answers';
import { Act_UnblockParcel } from '../choosing/held';
import { SUB_ChangeReserveParcel, SUB_ConfirmReserveParcel, type DownloadDetails } from '../model';
import { inTheirPlace } from '../pages';

/** Reserves the plot, in the place of the one that the applicant had. */
export async function Act_ConfirmParcel(DownloadDetails: DownloadDetails) {
  const isReserved = await withProgress(async () => {
    const answer = await accepted((DownloadDetails.IsChange ? Sub_ChangeParcel : Sub_ConfirmParcel)(DownloadDetails));
    // Noted before the message appears: once IsMoved is set, Act_CancelFromReserveScreen returns
    // without unblocking the plot. A refused request leaves the reservation untouched.
    if (answer) Object.assign(DownloadDetails, { WhatNext: answer.WhatNext, IsReserved: true, IsMoved: true });
    return !!answer;
  });
  if (!isReserved) return;
  await explain(['The request has been submitted successfully', 'تم تقديم الطلب بنجاح'], ['Ok', 'موافق']);
  // The pages to close are picked before the next one opens, so the delivery page isn't among
  // them.
  inTheirPlace(() => open('Dovrela_New.Dovrela_DeliveryScreen', DownloadDetails));
}

const common = ({ REFERENCE_NO: ReferenceNumber, AccessToken: Token, PARCEL_AREA = '' }: DownloadDetails) => ({
  ReferenceNumber,
  Token,
  ParcelArea: JS_ReplaceArabicText(PARCEL_AREA),
});
const Sub_ConfirmParcel = (reservation: DownloadDetails) =>
  SUB_ConfirmReserveParcel({ ...common(reservation), ParcelNumber: reservation.PARCEL_ID });
/**
 * Here the new plot's number comes from DownloadDetails_Parcel, not from PARCEL_ID as in a first
 * reservation, and ExistingParcel names the one to be replaced.
 */
const Sub_ChangeParcel = (reservation: DownloadDetails) =>
  SUB_ChangeReserveParcel({
    ...common(reservation),
    ParcelNumber: reservation.DownloadDetails_Parcel?.ParcelNumber,
    ExistingParcel: reservation.ExistingParcel,
  });

/** Gives the plot up, as long as it isn't reserved. */
export const Act_CancelFromReserveScreen = ({ IsMoved, DownloadDetails_Parcel: parcel }: DownloadDetails) =>
  IsMoved ? undefined : Act_UnblockParcel(parcel!);
