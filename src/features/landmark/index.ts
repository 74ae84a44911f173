/*
 * Connects the landmark to the rest of the app by name: which module holds each screen, where the
 * types are declared, and what the catalogue and the search can open. Everything is reached
 * through import() inside a function, and the one import at the top is of a type, so loading this
 * index loads none of those modules. Where an English and an Arabic name lead to the same module,
 * that component settles the language itself.
 */
import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Varno_Frame.PlanVisit_Page': () => import('./visit/PlanVisit'),
  'Varno_Frame.BookTicket_Eng': () => import('./Tickets'),
  'Varno_Frame.BookTicket_Ar': () => import('./Tickets'),
  'Varno_Frame.VisitorServices_Page': () => import('./visitors/Services'),
  'Varno_Frame.VisitorServiceDetail_Page': () => import('./visitors/Service'),
  'Varno_Frame.VisitorServiceDetail_Page_Ar': () => import('./visitors/Service'),
  'Varno_Frame.AboutUs_Page': () => import('./AboutUs'),
  'Varno_Frame.MediaCenter_Page_2': () => import('./media/MediaCentre'),
  'Varno_Frame.NewsDetail_Page_Eng': () => import('./media/NewsDetail'),
  'Varno_Frame.NewsDetail_Page_Eng_2': () => import('./media/NewsDetail'),
  'Varno_Frame.Event_View_Eng': () => import('./media/EventsOfMonth'),
  'Varno_Frame.Event_View_Ar': () => import('./media/EventsOfMonth'),
  'Varno_Frame.Insta_Eng': () => import('./media/SocialFeed'),
  'Varno_Frame.Insta_ar': () => import('./media/SocialFeed'),
};

/** Where the types of each module are declared. */
export const models = {
  Varno_Frame: [() => import('./visit/model'), () => import('./visitors/model'), () => import('./media/model')],
  CommunityCommons: [() => import('./visitors/model')],
  Demo: [() => import('./media/model')],
};

/**
 * The runtime is loaded only when the door is opened. The name is chosen by language, though both
 * names lead to the same Tickets screen, which picks its address by language too.
 */
async function showTickets() {
  const { open, say } = await import('../../runtime');
  open(say(['Varno_Frame.BookTicket_Eng', 'Varno_Frame.BookTicket_Ar']));
}
/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  7018: { open: showTickets },
  FRM: {
    name: ['Varno Frame', 'برواز فارنو'],
    words: 'landmark visit tower view opening hours معلم زيارة برج اطلالة ساعات اطار',
    // This door leads to a park's screen instead of one listed above, and loads the parks module
    // only when used.
    open: async () => (await import('../parks/parks')).showParkAt('5'),
  },
};
