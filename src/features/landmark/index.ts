/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Varno_Frame.PlanVisit_Page': () => import('./visit/PlanVisit'),
  'Varno_Frame.BookTicket_Eng': () => import('./Tickets'),
  'Varno_Frame.BookTicket_Ar': () => import('./Tickets'),
  'Varno_Frame.VisitorServices_Page': () => import('./visitors/Services'),
  'Varno_Frame.VisitorServiceDetail_Page': () => import('./visitors/Service'),
  'Varno_Frame.VisitorServiceDetail_Page_Ar': () => import('./visitors/Service'),
  'Varno_Frame.AboutUs_Page': () => import('./AboutUs'),
};

/** Where the types of each module are declared. */
export const models = {
  Varno_Frame: [() => import('./visit/model'), () => import('./visitors/model')],
  CommunityCommons: [() => import('./visitors/model')],
};
