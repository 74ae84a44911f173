export const screens = {};

/** Where the types of each module are declared. */
export const models = {
  Varno_Park_And_Beaches: [() => import('./model')],
};
