/*
 * Hands the voucher of a booking to the payments service and then opens the search for it. The
 * order matters: the second call starts only once the first has succeeded, and a failure goes to
 * the caller. Code is the caller's progress overlay, which isn't hidden in this code.
 */
import { setting, type Pair } from '../../../runtime';
import type { DeviceInformation } from '../../../runtime/device/information';
import { ACT_SearchByEPayVoucher } from '../../payments/search/search';
import { MF_FacilityBooking } from './model';

interface Issued {
  EPayVoucher: string;
  Date?: string;
}
interface For {
  IsChalet: boolean;
  IsSunscription: boolean;
  name?: string;
  mobile?: string;
  email?: string;
}
/** Leads from the voucher of a booking to its payment, under the progress overlay that is up. */
export async function payVoucher(
  { EPayVoucher, Date }: Issued,
  { IsChalet, IsSunscription, name, mobile, email }: For,
  Code: number,
  { UniqueId }: DeviceInformation,
) {
  // Both calls get the same two names, English and Arabic.
  const [ServiceNameEN, ServiceNameAR] = [setting('CommonModule.Parks_EN'), setting('CommonModule.Parks_AR')];
  await MF_FacilityBooking({
    ReferenceNumber: '',
    UniqueID: UniqueId,
    FType: '',
    D_T: '',
    EPayVoucher,
    Code,
    IsChalet,
    IsSunscription,
    Date,
    mobileNum: mobile,
    mailid: email ?? '',
    ServiceNameEN,
    ServiceNameAR,
  });
  // The payer's details go along as they are, so a missing e-mail stays undefined here, while the
  // call above sends an empty text.
  await ACT_SearchByEPayVoucher({
    EPayVoucher,
    Code,
    IsChalet,
    IsSunscription,
    ServiceNameEN,
    ServiceNameAR,
    payer: { name, mobile, email },
  });
}

export const serviceIsDown: Pair = ['Service is down, please try again', 'الخدمة غير متوفرة. الرجاء المحاولة مرة أخرى'];
