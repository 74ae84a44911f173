/*
 * Ties the string names of screens, models and entry points to the modules behind them. Calls such
 * as open('SamsungApplePay.PaymentConfirmPage', status) use the keys of screens, so a key has to
 * change together with its callers. Keys with and without _AR share one component, because the
 * components take their texts as English and Arabic pairs. Each entry is a function around
 * import(), so a module isn't fetched before something calls it.
 */
import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'SearchAndPay.VoucherDetResponse_NewEdit': () => import('./search/VoucherDetails'),
  'SearchAndPay.VoucherDetResponse_NewEdit_AR': () => import('./search/VoucherDetails'),
  'Booking_Subscription.VoucherDetResponse_ChaletPayment': () => import('./search/VoucherDetails'),
  'SearchAndPay.PaymentResponse_NewEdit': () => import('./pay/Gateway'),
  'Booking_Subscription.PaymentResponse_NewEdit_2': () => import('./pay/Gateway'),
  'SearchAndPay.PaymentConfirmRoot': () => import('./pay/Confirmation'),
  'SearchAndPay.VoucherInQuiryyDetails_NewEdit': () => import('./mine/VoucherList'),
  'SearchAndPay.VoucherInQuiryyDetails_ConfirmationDetails': () => import('./mine/ConfirmVouchers'),
  'SearchAndPay.VoucherInQuiryyDetails_ConfirmationDetails_3': () => import('./mine/SelectedVouchers'),
  'QZFines_New.Building_Page': () => import('./fines/BuildingFines'),
  'QZFines_New.Company_Page': () => import('./fines/CompanyFines'),
  'QZFines_New.Vehicle_Page': () => import('./fines/VehicleFines'),
  'SearchAndPay.SearchRoot_PaymentHistory': () => import('./history/UserHistory'),
  'SearchAndPay.SearchRoot_PaymentHistory_AR': () => import('./history/UserHistory'),
  'SearchAndPay.Page': () => import('./history/DeviceHistory'),
  'SearchAndPay.Page_AR': () => import('./history/DeviceHistory'),
  'SamsungApplePay.PaymentConfirmPage': () => import('./pay/WalletStatus'),
};

/** Where the types of each module are declared. */
export const models = {
  Main: [() => import('./model')],
  SearchAndPay: [() => import('./model'), () => import('./pay/model'), () => import('./mine/model'), () => import('./history/model')],
  QZFines_New: [() => import('./fines/model')],
  PaymentOVIK: [() => import('./pay/model')],
  SamsungApplePay: [() => import('./pay/model')],
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  HIS: {
    name: ['Payment history', 'سجل المدفوعات'],
    words: 'receipt paid before old ايصال وصل دفعت سابقة',
    // The module is imported at the tap and its function called at once. Its result is returned,
    // so the promise of open settles only when that call has ended, and rejects if the import
    // fails.
    open: async () => (await import('./history/history')).GET_UserBasedPaymentHistory(),
  },
};
