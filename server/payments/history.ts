/*
 * Answers the app's questions about payments already made, from the vouchers that carry a receipt
 * in the session owner's name. One action hangs an entry for each on the DevicePaymentRoot that
 * the app sends, the other returns them as a list. Both read through receiptsOf, so the newest
 * receipt comes first and receipt is there to read.
 */
import { VoucherStates } from '../../src/features/payments/model';
import * as model from '../../src/features/payments/history/model';
import { create } from '../../src/runtime/objects';
import { answers } from '../serve';
import { ownerOf } from '../sessions';
import { receiptsOf } from './vouchers';

export const actions = answers(model, {
  CAL_PaymentHistoryDeviceData({ DevicePaymentRoot: root }, session) {
    const paid = receiptsOf(ownerOf(session));
    const [Status, StatusAr] = VoucherStates.Paid;
    for (const { number, receipt } of paid)
      create(model.VoucherData_Device, {
        EPayVoucherRefNo: number,
        ReceiptNumber: receipt!.number,
        Status,
        StatusAr,
        VoucherData_Device_DevicePaymentRoot: root,
      });
    return paid.length > 0;
  },
  // Without a ReceiptNumber the whole history comes back; with one, only vouchers whose receipt
  // has exactly that number.
  CA_PaymentHistoryRequest: ({ ReceiptNumber }, session) =>
    receiptsOf(ownerOf(session))
      .filter(({ receipt }) => !ReceiptNumber || receipt!.number === ReceiptNumber)
      .map(({ number, receipt, total, service: [ServiceName, ServiceNameAR] }) =>
        create(model.JsonObject_PaymentR, {
          ServiceName,
          ServiceNameAR,
          EpayVoucherNumber: number,
          RcptNumber: receipt!.number,
          RcptAmt: total.toFixed(2),
        }),
      ),
});
