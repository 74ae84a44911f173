import { domain, flag, one, serverAction, some, text } from '../../../runtime/objects';

/** What was paid from this phone, for a guest. */
export class DevicePaymentRoot extends domain('SearchAndPay.DevicePaymentRoot') {}
export class VoucherData_Device extends domain('SearchAndPay.VoucherData_Device') {
  EPayVoucherRefNo = text;
  ReceiptNumber = text;
  Status = text;
  StatusAr = text;
  VoucherData_Device_DevicePaymentRoot = one(() => DevicePaymentRoot);
}
/** Hangs the payments on the root; answers whether there are any. */
export const CAL_PaymentHistoryDeviceData = serverAction(
  'SearchAndPay.CAL_PaymentHistoryDeviceData',
  { UniqueID: text, DevicePaymentRoot: one(() => DevicePaymentRoot) },
  flag,
);

/** What a signed-in person has paid. */
export class SearchRoot extends domain('SearchAndPay.SearchRoot') {
  ReceiptNumber = text;
  /** The last load has brought no payments. */
  Valid = flag;
}
export class JsonObject_PaymentR extends domain('SearchAndPay.JsonObject_PaymentR') {
  ServiceName = text;
  ServiceNameAR = text;
  EpayVoucherNumber = text;
  RcptNumber = text;
  RcptAmt = text;
}
export const CA_PaymentHistoryRequest = serverAction(
  'SearchAndPay.CA_PaymentHistoryRequest',
  { ReceiptNumber: text },
  some(() => JsonObject_PaymentR),
);
