/** What the app asks of a phone's own wallet. */
export interface Wallet {
  isSamsungPaySupported(serviceId: string): Promise<boolean>;
  isApplePaySupported(merchantId: string): Promise<boolean>;
}

/** Each wallet needs its maker's kit. */
export const wallet: Wallet = {
  isSamsungPaySupported: async () => false,
  isApplePaySupported: async () => false,
};
