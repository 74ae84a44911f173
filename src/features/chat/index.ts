export const screens = {};

/** Where the types of each module are declared. */
export const models = {
  Main: [() => import('./model')],
};
