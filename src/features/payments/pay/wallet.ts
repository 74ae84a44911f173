import { children, commit, log } from '../../../runtime';
import { deviceInformation } from '../../../runtime/device/information';
import { wallet } from '../../../runtime/device/wallet';
import { PaymentOptions, type VoucherInQuiryyDetails } from '../model';
import { RET_MerchantID, RET_ServiceID } from './model';

export const JS_isSamsungPaySupported = (serviceId: string) => wallet.isSamsungPaySupported(serviceId);
export const JS_isApplePaySupported = (merchantId: string) => wallet.isApplePaySupported(merchantId);

/** Counts the ways to pay an inquiry: the phone's wallet is one of them only where it can pay. */
export async function offerChannels(inquiry: VoucherInQuiryyDetails) {
  const channels = children(inquiry, PaymentOptions);
  const phone = channels.find(({ PaymentGatewayCode }) => PaymentGatewayCode === '44');
  const left = phone && !(await canPay(phone)) ? channels.length - 1 : channels.length;
  inquiry.PaymentChannelCount = left;
}

async function canPay(phone: PaymentOptions) {
  const { BaseOS } = await deviceInformation();
  try {
    if (BaseOS === 'android') phone.IsSamsung = await JS_isSamsungPaySupported((await RET_ServiceID()) ?? '');
    else phone.IsApple = await JS_isApplePaySupported((await RET_MerchantID()) ?? '');
  } catch (error) {
    log.info('The phone’s wallet can’t be used', error);
  }
  const isOffered = phone.IsSamsung || phone.IsApple;
  if (isOffered) commit(phone);
  return isOffered;
}
