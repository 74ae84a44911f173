/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Main.AppSearchGlobal_new': () => import('./SearchPage'),
  'QZ_24_7_Main.QZImageSearch': () => import('./PhotoSearch'),
  'QZ_24_7_Main.Search_Category_Display': () => import('./CategoryServices'),
  'QZ_24_7_Main.Search_Category_Display_ImageSearch': () => import('./PhotoResults'),
  'QZ_24_7_Main.Search_Category_Display_ImageSearch_Global': () => import('./SearchResults'),
};

/** Where the types of each module are declared. */
export const models = {
  Main: [() => import('./model')],
  QZ_24_7_Main: [() => import('./model')],
};
