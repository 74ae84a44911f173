/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Main.LandingCards_Inner': () => import('./LandingCards'),
  'Main.DocView': () => import('./documents/DocView'),
};

/** Where the types of each module are declared. */
export const models = {
  Main: [() => import('./model'), () => import('./documents/model')],
};
