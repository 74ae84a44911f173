import { children } from '../../../runtime';
import { DetailsInquiryInfo, VoucherStates, type VoucherInQuiryyDetails, type VoucherState } from '../model';

/** A status that the app doesn't know reads as the server has sent it. */
export const statusInArabic = (status = '') => VoucherStates[status as VoucherState]?.[1] ?? status;
const closed = ['Paid', 'In Instalments', 'Cancelled'] satisfies VoucherState[];
export const isOpen = ({ Pvstatus = '' }: DetailsInquiryInfo) => !closed.some(state => state === Pvstatus);

/** The voucher that a search has brought: of several, the first. */
export function GET_VoucherDetails(inquiry: VoucherInQuiryyDetails) {
  const [line] = children(inquiry, DetailsInquiryInfo);
  if (!line) return undefined;
  line.PvstatusAR = statusInArabic(line.Pvstatus);
  line.TotalAmnt = line.amount;
  return line;
}
