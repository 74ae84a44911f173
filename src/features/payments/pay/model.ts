import { domain, flag, one, serverAction, some, text } from '../../../runtime/objects';
import { VoucherInQuiryyDetails } from '../model';

/** Where a payment goes on: the gateway's page for it. */
export class PaymentOvikResponse extends domain('SearchAndPay.PaymentOvikResponse') {
  Pgredirecturl = text;
}
/**
 * Opens a payment of an inquiry's vouchers at the gateway. When they can't all be paid any more it answers nothing, and
 * the vouchers say how they stand.
 */
export const CAL_Payment = serverAction('SearchAndPay.CAL_Payment', { VoucherDetResponse: one(() => VoucherInQuiryyDetails), UniqueID: text }, one(() => PaymentOvikResponse));

/** How a payment has ended. */
export class PaymentConfirmRoot extends domain('PaymentOVIK.PaymentConfirmRoot') {
  IsSuccess = flag;
  /** The payer has left the gateway without paying. */
  IsCancelled = flag;
}
export class ReceiptType extends domain('PaymentOVIK.ReceiptType') {
  ReceiptNo = text;
  ReceiptAmount = text;
  ReceiptDate = text;
  ReceiptType_PaymentConfirmRoot = one(() => PaymentConfirmRoot);
}
/** The receipts for what a return link names, for its payer alone. */
export const Call_AdvanceEnquiryDetails = serverAction('PaymentOVIK.Call_AdvanceEnquiryDetails', { VoucherStrring: text, UniQueID: text }, some(() => ReceiptType));

// The phone's own wallets.

export const RET_ServiceID = serverAction('SamsungApplePay.RET_ServiceID', {}, text);
export const RET_MerchantID = serverAction('SamsungApplePay.RET_MerchantID', {}, text);
