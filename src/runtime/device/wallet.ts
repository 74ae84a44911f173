import { requireOptionalNativeModule } from 'expo';

// What the phone's own wallet does for the app.

/** What shall be paid, with amounts as texts, as the web's payment sheets take it. */
export interface Bill {
  total: { label: string; amount: { currency: string; value: string } };
  displayItems: Bill['total'][];
}
export interface Merchant {
  merchantIdentifier: string;
  countryCode: string;
  merchantName: string;
}
interface Kit {
  isSamsungPaySupported(serviceId: string): Promise<boolean>;
  initiateSamsungPay(bill: Bill, serviceId: string, merchantName: string): Promise<object>;
  isApplePaySupported(merchantId: string): Promise<boolean>;
  initiateApplePay(bill: Bill, merchant: Merchant): Promise<object>;
}
/** The wallets' kits come with a merchant's account; a phone's build without them can't pay so. */
const kit = requireOptionalNativeModule<Kit>('Wallet');

export const isSamsungPaySupported = async (serviceId: string) => !!kit && kit.isSamsungPaySupported(serviceId);
export const isApplePaySupported = async (merchantId: string) => !!kit && kit.isApplePaySupported(merchantId);
export const initiateSamsungPay = async (bill: Bill, serviceId: string, merchantName: string) =>
  kit!.initiateSamsungPay(bill, serviceId, merchantName);
/** A browser asks for proof that the merchant is one. */
export const initiateApplePay = async (bill: Bill, merchant: Merchant, _prove: (address: string) => Promise<object>): Promise<object> =>
  kit!.initiateApplePay(bill, merchant);
/** Whether the money was taken; 'unknown' while nobody can say. */
export type Outcome = 'success' | 'fail' | 'unknown';
/** A browser's sheet waits to hear it; a phone's kit closes its own. */
export const tellWallet = async (_outcome: Outcome) => {};
