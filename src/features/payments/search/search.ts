import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { explain, JA_HideProgress } from '../../../common/dialogs';
import { message, open, say, showFieldError, withProgress } from '../../../runtime';
import type { search } from '../model';
import { inquireFor, type Payer } from './inquiry';

export const VAL_EmptyStringCheck = (Parameter?: string) => !!Parameter;

/** A fine is paid by its voucher, which it may not have yet. */
export const tellUnpayable = () =>
  message(['This fine can’t be paid here yet: it has no voucher number.', 'لا يمكن دفع هذه الغرامة هنا بعد، إذ ليس لها رقم سند دفع.']);

/** Leads from a voucher's number to its payment. */
export async function ACT_SearchAndPay(search: search, ServiceNameEN: string, ServiceNameAR: string) {
  SUB_SetScreenName_Firebase('Search_Pay', 'Home', 'Home');
  search.HasValidationError = !VAL_EmptyStringCheck(search.value);
  if (search.HasValidationError) return;
  const inquiry = await withProgress(() => inquireFor(search.value, { ServiceNameEN, ServiceNameAR }));
  if (!inquiry)
    return showFieldError(search, 'value', [
      'Invalid Reference Number or Try again later',
      "'الرقم المرجعي غير صالح أو حاول مرة أخرى لاحقًا'",
    ]);
  open(say(['SearchAndPay.VoucherDetResponse_NewEdit', 'SearchAndPay.VoucherDetResponse_NewEdit_AR']), inquiry, [
    'Payment Details',
    'Payment Details',
  ]);
}

interface Booking {
  EPayVoucher: string;
  /** The progress overlay that is still up: it comes down here. */
  Code: number;
  IsChalet: boolean;
  IsSunscription: boolean;
  ServiceNameEN: string;
  ServiceNameAR: string;
  /** Who has booked: they needn't write it again. */
  payer?: Payer;
}
/** Leads from a booking in the beach park to its payment. */
export async function ACT_SearchByEPayVoucher({
  EPayVoucher,
  Code,
  IsChalet: IsChaletBooking,
  IsSunscription: IsSubscription,
  ServiceNameEN,
  ServiceNameAR,
  payer,
}: Booking) {
  const inquiry = await inquireFor(EPayVoucher, { IsChaletBooking, IsSubscription, ServiceNameEN, ServiceNameAR }, payer).finally(() =>
    JA_HideProgress(Code),
  );
  if (!inquiry) return void (await explain(['Service not available', 'الخدمة غير متوفرة']));
  open('Booking_Subscription.VoucherDetResponse_ChaletPayment', inquiry, ['Payment Details', 'Payment Details']);
}
