import { children, type Pair } from '../../../runtime';
import { DetailsInquiryInfo, VoucherStates, type VoucherInQuiryyDetails, type VoucherState } from '../model';

/** A status that the app doesn't know reads as the server has sent it. */
export const statusInArabic = (status = '') => VoucherStates[status as VoucherState]?.[1] ?? status;
const closed: { [state in VoucherState]?: Pair } = {
  Paid: [
    'This voucher is paid. Whoever paid it has the receipt by e-mail.',
    'تم دفع هذا السند. أُرسل الإيصال إلى البريد الإلكتروني لمن دفعه.',
  ],
  'In Instalments': [
    'This voucher is part of a request for instalments, and can’t be paid at once.',
    'هذا السند ضمن طلب تقسيط، ولا يمكن دفعه دفعة واحدة.',
  ],
  Cancelled: ['This voucher was cancelled. There is nothing to pay.', 'أُلغي هذا السند، ولا يلزم دفع أي مبلغ.'],
};
/** Why a voucher can't be paid; nothing when it can. */
export const whyClosed = ({ Pvstatus = '' }: DetailsInquiryInfo) => closed[Pvstatus as VoucherState];
export const isOpen = (line: DetailsInquiryInfo) => !whyClosed(line);

/** The voucher that a search has brought: of several, the first. */
export function GET_VoucherDetails(inquiry: VoucherInQuiryyDetails) {
  const [line] = children(inquiry, DetailsInquiryInfo);
  if (!line) return undefined;
  line.PvstatusAR = statusInArabic(line.Pvstatus);
  line.TotalAmnt = line.amount;
  return line;
}
