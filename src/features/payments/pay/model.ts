import { domain, flag, one, secret, serverAction, some, text } from '../../../runtime/objects';
import { DetailsInquiryInfo } from '../model';

// The city's payment gateway.

/** Where a payment goes on: the gateway's page for it. */
export class PaymentOvikResponse extends domain('SearchAndPay.PaymentOvikResponse') {
  Pgredirecturl = text;
}
/** Opens one payment for all these vouchers. When one of them can't be paid any more there is no answer, and the vouchers say how they stand. */
export const CAL_Payment = serverAction(
  'SearchAndPay.CAL_Payment',
  { Vouchers: some(() => DetailsInquiryInfo) },
  one(() => PaymentOvikResponse),
);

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
  /** What was paid. */
  ServiceName = text;
  ServiceNameAR = text;
  ReceiptType_PaymentConfirmRoot = one(() => PaymentConfirmRoot);
}
/** The receipts for what the gateway's link names; whoever hasn't paid it gets none. */
export const Call_AdvanceEnquiryDetails = serverAction(
  'PaymentOVIK.Call_AdvanceEnquiryDetails',
  { VoucherStrring: text, UniQueID: text },
  some(() => ReceiptType),
);

// The phone's own wallet.

export const RET_ServiceID = serverAction('SamsungApplePay.RET_ServiceID', {}, text);
export const RET_MerchantID = serverAction('SamsungApplePay.RET_MerchantID', {}, text);
/** A browser's wallet wants to know from its maker that the merchant is one: the answer is for the wallet alone. */
export const RET_MerchantSession = serverAction('SamsungApplePay.RET_MerchantSession', { ValidationURL: text }, text);
/** What the wallet shall pay, as a JSON text with exact amounts; nothing when one of the vouchers can't be paid any more. */
export const RET_PaymentRequest = serverAction('SamsungApplePay.RET_PaymentRequest', { Vouchers: some(() => DetailsInquiryInfo) }, text);

/** How a payment with the phone's wallet has ended. */
export class paymentStatusResponse_1 extends domain('SamsungApplePay.paymentStatusResponse_1') {}
export class ReceiptDetails extends domain('SamsungApplePay.ReceiptDetails') {
  TotalAmount = text;
  ReceiptDate = text;
  ReceiptDetails_paymentStatusResponse_1 = one(() => paymentStatusResponse_1);
}
export class ReceiptDetails_2 extends domain('SamsungApplePay.ReceiptDetails_2') {
  VoucherNumber = text;
  ReceiptNumber = text;
  ServiceName = text;
  ServiceNameAR = text;
  ReceiptDetails_2_paymentStatusResponse_1 = one(() => paymentStatusResponse_1);
}
/** Takes the money that the wallet has given leave for. */
export const CAL_WalletPayment = serverAction(
  'SamsungApplePay.CAL_WalletPayment',
  { Vouchers: some(() => DetailsInquiryInfo), Answer: secret(text) },
  one(() => paymentStatusResponse_1),
);
