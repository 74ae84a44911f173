export const screens = {};

/** Where the types of each module are declared. */
export const models = {
  Main: [() => import('./model')],
  QZ_24_7_Main: [() => import('./model')],
};
