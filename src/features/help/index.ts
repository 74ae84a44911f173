/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Main.HappinessMeter_English': () => import('./HappinessMeter'),
  'Main.HappinessMeter_Arabic': () => import('./HappinessMeter'),
  'Main.Contact_Us_New': () => import('./ContactUs'),
  'Main.CovidPage': () => import('./CovidPage'),
  'Main.Unified_interactive_platform': () => import('./InteractivePlatform'),
  'Main.Help_Page_New_design': () => import('./HelpCentre'),
  'Main.FAQ_Design_EN': () => import('./QuestionsOfGroup'),
  'Main.FAQ_Design_AR': () => import('./QuestionsOfGroup'),
  'Main.AboutUS_New': () => import('./About'),
  'Main.Terms_New': () => import('./Terms'),
  'Main.Policy_New': () => import('./Policy'),
};

/** Where the types of each module are declared. */
export const models = {
  Main: [() => import('./model')],
};
