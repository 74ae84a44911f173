import { explain } from '../../../common/dialogs';
import { JS_ReplaceArabicText } from '../../../common/texts';
import { open, withProgress } from '../../../runtime';
import { accepted } from '../answers';
import { Act_UnblockParcel } from '../choosing/held';
import { SUB_ChangeReserveParcel, SUB_ConfirmReserveParcel, type DownloadDetails, type Reserved } from '../model';
import { inTheirPlace } from '../pages';

/** Reserves the plot, in the place of the one that the applicant had. */
export const Act_ConfirmParcel = (DownloadDetails: DownloadDetails) =>
  (DownloadDetails.IsChange ? Sub_ChangeParcel : Sub_ConfirmParcel)(DownloadDetails);

const reserving =
  (
    ask: (
      reservation: DownloadDetails,
      applicant: { ReferenceNumber?: string; Token?: string; ParcelArea: string },
    ) => Promise<Reserved | undefined>,
  ) =>
  async (reservation: DownloadDetails) => {
    const { REFERENCE_NO: ReferenceNumber, AccessToken: Token, PARCEL_AREA = '' } = reservation;
    const isReserved = await withProgress(async () => {
      const answer = await accepted(ask(reservation, { ReferenceNumber, Token, ParcelArea: JS_ReplaceArabicText(PARCEL_AREA) }));
      if (answer) Object.assign(reservation, { WhatNext: answer.WhatNext, IsReserved: true, IsMoved: true });
      return !!answer;
    });
    if (!isReserved) return;
    await explain(['The request has been submitted successfully', 'تم تقديم الطلب بنجاح'], ['Ok', 'موافق']);
    inTheirPlace(() => open('Dovrela_New.Dovrela_DeliveryScreen', reservation));
  };
const Sub_ConfirmParcel = reserving(({ PARCEL_ID: ParcelNumber }, given) => SUB_ConfirmReserveParcel({ ...given, ParcelNumber }));
const Sub_ChangeParcel = reserving(({ DownloadDetails_Parcel, ExistingParcel }, given) =>
  SUB_ChangeReserveParcel({ ...given, ParcelNumber: DownloadDetails_Parcel?.ParcelNumber, ExistingParcel }),
);

/** Gives the plot up, as long as it isn't reserved. */
export const Act_CancelFromReserveScreen = ({ IsMoved, DownloadDetails_Parcel: parcel }: DownloadDetails) =>
  IsMoved ? undefined : Act_UnblockParcel(parcel!);
