/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Varno_Frame.BookTicket_Eng': () => import('./Tickets'),
  'Varno_Frame.BookTicket_Ar': () => import('./Tickets'),
};

/** Where the types of each module are declared. */
export const models = {
  Varno_Frame: [() => import('./visit/model')],
};
