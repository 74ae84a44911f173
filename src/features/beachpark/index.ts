/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Al_Sorvel.ShowNavigationDetails_EN': () => import('./places/Directions'),
  'Al_Sorvel.ShowNavigationDetails_AR': () => import('./places/Directions'),
};

/** Where the types of each module are declared. */
export const models = {
  Al_Sorvel: [() => import('./places/model')],
};
