import { children, log, SessionEnded } from '../../../runtime';
import { deviceInformation } from '../../../runtime/device/information';
import {
  initiateApplePay,
  initiateSamsungPay,
  isApplePaySupported,
  isSamsungPaySupported,
  tellWallet,
  type Outcome,
} from '../../../runtime/device/wallet';
import { PaymentOptions, type DetailsInquiryInfo, type VoucherInQuiryyDetails } from '../model';
import { CAL_WalletPayment, RET_MerchantID, RET_MerchantSession, RET_PaymentRequest, RET_ServiceID } from './model';

export const JS_isSamsungPaySupported = isSamsungPaySupported;
export const JS_isApplePaySupported = isApplePaySupported;

/** Counts the ways to pay an inquiry: the phone's wallet is one of them only where it can pay. */
export async function offerChannels(inquiry: VoucherInQuiryyDetails) {
  const channels = children(inquiry, PaymentOptions);
  const phone = channels.find(({ PaymentGatewayCode }) => PaymentGatewayCode === '44');
  const isLeftOut = phone && !(await canPay(phone));
  inquiry.PaymentChannelCount = channels.length - (isLeftOut ? 1 : 0);
}
async function canPay(phone: PaymentOptions) {
  const { BaseOS } = await deviceInformation();
  try {
    const isAndroid = BaseOS === 'android';
    const id = await (isAndroid ? RET_ServiceID() : RET_MerchantID());
    if (!id) return false; // nobody whom the wallet would pay
    if (isAndroid) phone.IsSamsung = await JS_isSamsungPaySupported(id);
    else phone.IsApple = await JS_isApplePaySupported(id);
  } catch (error) {
    if (error instanceof SessionEnded) throw error; // what is about to open belongs to whoever was here
    log.info('The phone’s wallet can’t be asked');
  }
  return phone.IsSamsung || phone.IsApple;
}

/** What comes back from a wallet that hasn't paid. */
const failed = JSON.stringify({ status: 'Failed' });

export async function JS_OpenSamsungPay(request: string, serviceId: string, merchantName: string) {
  try {
    return JSON.stringify(await initiateSamsungPay(JSON.parse(request), serviceId, merchantName));
  } catch {
    return failed;
  }
}
export async function JS_OpenApplePay(request: string, merchantIdentifier: string, countryCode: string, merchantName: string) {
  const bill = JSON.parse(request);
  const prove = async (ValidationURL: string) => JSON.parse((await RET_MerchantSession({ ValidationURL })) ?? '');
  try {
    return JSON.stringify(await initiateApplePay(bill, { merchantIdentifier, countryCode, merchantName }, prove));
  } catch {
    return failed;
  }
}

const merchant = 'Varno Municipality';
/**
 * Answers how the payment stands, 'refused' when the person or the wallet has said no, 'unknown' when the wallet has given
 * leave and the city doesn't answer, and nothing when the vouchers can't be paid any more.
 */
export async function payWithWallet(Vouchers: DetailsInquiryInfo[], { IsSamsung }: PaymentOptions) {
  const request = await RET_PaymentRequest({ Vouchers });
  if (!request) return undefined;
  const Answer = IsSamsung
    ? await JS_OpenSamsungPay(request, (await RET_ServiceID()) ?? '', merchant)
    : await JS_OpenApplePay(request, (await RET_MerchantID()) ?? '', 'AE', merchant);
  if (Answer === failed) return 'refused';
  let outcome: Outcome = 'unknown';
  try {
    const status = await CAL_WalletPayment({ Vouchers, Answer });
    outcome = status ? 'success' : 'fail';
    return status;
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    log.error(error);
    return 'unknown';
  } finally {
    await tellWallet(outcome);
  }
}
