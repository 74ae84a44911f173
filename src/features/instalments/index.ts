export const screens = {};

/** Where the types of each module are declared. */
export const models = {
  Smart_Installments: [() => import('./model')],
};
