/*
 * Opens the payment history and supplies its two pages with data. Signed-in people get a page that
 * loads its own list; for guests the vouchers are fetched first, by the phone's id, and the page
 * opens only if there are some.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { Check_AnynmousRole } from '../../../common/model';
import { children, create, log, message, open, say, withProgress } from '../../../runtime';
import { deviceInformation } from '../../../runtime/device/information';
import { askTwice } from '../search/inquiry';
import { CA_PaymentHistoryRequest, CAL_PaymentHistoryDeviceData, DevicePaymentRoot, SearchRoot, VoucherData_Device } from './model';

/** What a person has paid; for a guest, what was paid from this phone. */
export async function GET_UserBasedPaymentHistory() {
  SUB_SetScreenName_Firebase('Transaction_History', 'More_Menu', 'More_Menu');
  // Only a definite false counts as signed in; any other answer leads to the history of this
  // phone.
  if ((await withProgress(Check_AnynmousRole)) === false) {
    return open(say(['SearchAndPay.SearchRoot_PaymentHistory', 'SearchAndPay.SearchRoot_PaymentHistory_AR']), create(SearchRoot), [
      'Payment Transaction History',
      'Payment Transaction History',
    ]);
  }
  const { UniqueId } = await deviceInformation();
  // The same root goes to the server call and then to the page, which reads the vouchers from it.
  const root = create(DevicePaymentRoot);
  const hasAny = await withProgress(() => CAL_PaymentHistoryDeviceData({ UniqueID: UniqueId, DevicePaymentRoot: root }));
  if (!hasAny) return message(['No Payment History Available', 'لا يوجد سجل للدفع ']);
  return open(say(['SearchAndPay.Page', 'SearchAndPay.Page_AR']), root, ['Payment History ', 'Payment History ']);
}

export const NF_DevicePaymentHistory = (root: DevicePaymentRoot) => children(root, VoucherData_Device);

export async function NF_GetPaymentHistory(search: SearchRoot) {
  log.info(`Receipt Number : ${search.ReceiptNumber ?? ''}`);
  const payments =
    (await askTwice(async () => {
      const answer = await CA_PaymentHistoryRequest({ ReceiptNumber: search.ReceiptNumber });
      // Makes an empty list look like no answer to askTwice; the ?? [] below turns a final
      // undefined back into an empty list.
      return answer?.length ? answer : undefined;
    })) ?? [];
  // Three payments give false, an empty list gives true.
  search.Valid = !payments.length;
  return payments;
}
