/** Its screens, each loaded when it is first opened. */
export const screens = {};

/** Where the types of each module are declared. */
export const models = {
  Main: [() => import('./model')],
  SearchAndPay: [() => import('./model'), () => import('./pay/model')],
  PaymentOVIK: [() => import('./pay/model')],
};
