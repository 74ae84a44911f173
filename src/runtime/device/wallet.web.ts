import { log } from '../log';
import type { Bill, Merchant, Outcome } from './wallet';

// A browser shows the system's own payment sheet where the system has one.

interface Validation extends Event {
  validationURL: string;
  complete(session: Promise<object>): void;
}

export const isSamsungPaySupported = async () => false;
export const initiateSamsungPay = () => Promise.reject(new Error('No browser has this wallet'));

export const isApplePaySupported = async () =>
  !!(globalThis as { ApplePaySession?: { canMakePayments(): boolean } }).ApplePaySession?.canMakePayments();

export async function initiateApplePay(
  bill: Bill,
  { merchantIdentifier, countryCode }: Merchant,
  prove: (address: string) => Promise<object>,
): Promise<object> {
  const data = {
    version: 3,
    merchantIdentifier,
    countryCode,
    merchantCapabilities: ['supports3DS'],
    supportedNetworks: ['visa', 'masterCard', 'amex'],
  };
  const sheet = new PaymentRequest([{ supportedMethods: 'https://apple.com/apple-pay', data }], bill);
  sheet.addEventListener('merchantvalidation', event => {
    const { validationURL, complete } = event as Validation;
    complete.call(event, prove(validationURL));
  });
  waiting = await sheet.show();
  return waiting.details;
}

/** The sheet that is up until it hears how the payment has ended. */
let waiting: PaymentResponse | undefined;
export async function tellWallet(outcome: Outcome) {
  const sheet = waiting;
  waiting = undefined;
  await sheet?.complete(outcome).catch(error => log.warning('The payment sheet was gone', error)); // it doesn't wait for ever
}
