import { open, say } from '../../runtime';
import type { VoucherInQuiryyDetails } from '../payments/model';

/** Turns the chosen vouchers into an instalment request. */
export const GET_AddedVoucherList_2_2 = ({ VoucherInQuiryyDetails_Installment_Request: request }: VoucherInQuiryyDetails) =>
  open(say(['Smart_Installments.Add_Request_pg3_EN', 'Smart_Installments.Add_Request_AR']), request);
