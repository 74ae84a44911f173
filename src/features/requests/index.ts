/** Its screens, each loaded when it is first opened. */
export const screens = {};

/** Where the types of each module are declared. */
export const models = {
  CheckStatus: [() => import('./status/model')],
};
