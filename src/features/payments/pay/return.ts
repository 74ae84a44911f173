import { open } from '../../../runtime';

/** The payment gateway's return. */
export const Get_AdvanceEnquiryDetails = (_VoucherStrring: string) =>
  open('SearchAndPay.PaymentConfirmRoot', undefined, ['Payment Confirmation ', 'Payment Confirmation ']);
