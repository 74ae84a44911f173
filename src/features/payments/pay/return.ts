import { children, create, log, open, refresh, SessionEnded, withProgress, type Screen } from '../../../runtime';
import type { DeviceInformation } from '../../../runtime/device/information';
import { stack } from '../../../runtime/screens/stack';
import { DetailsInquiryInfo, VoucherInQuiryyDetails } from '../model';
import { Call_AdvanceEnquiryDetails, PaymentConfirmRoot, PaymentOvikResponse, paymentStatusResponse_1 } from './model';

/** The gateway has sent the person back: shows their receipts, or that the payment isn't confirmed yet. */
export async function Get_AdvanceEnquiryDetails(VoucherStrring: string, DeviceInfo?: DeviceInformation, IsCancelled = false) {
  const root = create(PaymentConfirmRoot, { IsCancelled });
  const receipts = DeviceInfo && (await withProgress(() => receiptsFor(VoucherStrring, DeviceInfo.UniqueId))); // nobody pays again meanwhile
  for (const receipt of receipts ?? []) receipt.ReceiptType_PaymentConfirmRoot = root;
  const vouchers = new Set(VoucherStrring.split(','));
  root.IsSuccess = receipts?.length === vouchers.size; // one of them may have been paid elsewhere
  if (!isBeingPaid(vouchers)) leave(confirmation);
  else if (IsCancelled && !root.IsSuccess) leave(confirmation, ...gateways); // back leads to the voucher
  else leavePayment();
  open('SearchAndPay.PaymentConfirmRoot', root, ['Payment Confirmation ', 'Payment Confirmation ']);
}
/** Whoever can't be told now reads it in their mail. */
async function receiptsFor(VoucherStrring: string, UniQueID: string) {
  try {
    return await Call_AdvanceEnquiryDetails({ VoucherStrring, UniQueID });
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    log.error(error);
    return undefined;
  }
}

const gateways = ['SearchAndPay.PaymentResponse_NewEdit', 'Booking_Subscription.PaymentResponse_NewEdit_2'];
const confirmation = 'SearchAndPay.PaymentConfirmRoot';
const leave = (...names: string[]) => stack.filter(({ name }) => names.includes(name)).forEach(screen => screen.close());

/** A link may come late, twice or from a stranger: it ends no payment but its own. */
const isBeingPaid = (vouchers: ReadonlySet<string>) =>
  stack.some(
    ({ object }) =>
      object instanceof VoucherInQuiryyDetails &&
      children(object, DetailsInquiryInfo).some(({ EpayVoucherNumber = '' }) => vouchers.has(EpayVoucherNumber)),
  );

const isOfPayment = ({ object }: Screen) =>
  [VoucherInQuiryyDetails, PaymentOvikResponse, PaymentConfirmRoot, paymentStatusResponse_1].some(type => object instanceof type);
const lists = ['QZFines_New.Building_Page', 'QZFines_New.Company_Page', 'QZFines_New.Vehicle_Page', 'Zenmorida.PG_ShowMaps'];

/** The steps that have led to a payment, such as a booking's: screens of one module. Those of Main have nothing else in common. */
function stepsBefore(payment: number) {
  if (payment < 1) return [];
  const moduleAt = (place: number) => stack[place]!.name.split('.')[0];
  let first = payment - 1;
  while (first > 1 && moduleAt(first) !== 'Main' && moduleAt(first - 1) === moduleAt(first)) first--;
  return stack.slice(first, payment).filter(screen => !screen.isPlace);
}
/**
 * A payment is over, and so is what has led there. A list of fines or site plans stays and asks again how they stand, and so
 * does all that the person had begun before.
 */
export function leavePayment() {
  const steps = stepsBefore(stack.findIndex(isOfPayment));
  [...steps, ...stack.filter(isOfPayment)].filter(({ name }) => !lists.includes(name)).forEach(screen => screen.close());
  refresh(...stack.map(({ object }) => object));
}
