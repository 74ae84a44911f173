export const screens = {};

/** Where the types of each module are declared. */
export const models = {
  Smart_Installments: [() => import('./model'), () => import('./months/model'), () => import('./documents/model'), () => import('./plan/model'), () => import('./existing/model')],
};
