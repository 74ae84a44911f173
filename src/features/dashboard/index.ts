/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Main.Walkthrough_HomeScreen': () => import('./introduction/WalkthroughSlides'),
  'Main.DashBoardFooter': () => import('./home/DashBoard'),
  'Main.More_Menu_New': () => import('./menu/MoreMenu'),
  'Main.Notification_QZ247_New': () => import('./requests/RequestStatus'),
  'Main.Notification_Overview_Modified': () => import('./requests/RequestOverview'),
  'Main.Introduction_Slider': () => import('./introduction/WalkthroughSlides'),
};

/** Where the types of each module are declared. */
export const models = {
  Main: [() => import('./model')],
  QZ_24_7_Main: [() => import('./model')],
};
