import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Main.Chatbot_Revamp_Form': () => import('./Chatbot'),
  'Main.MapWidget_Location_EN': () => import('./place/LocationPicker'),
  'Main.Attachment': () => import('./agents/AttachmentPicker'),
};

/** Where the types of each module are declared. */
export const models = {
  Main: [() => import('./model')],
};

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  MOM003: {
    name: ['Chat with us', 'تحدث معنا'],
    words: 'agent human talk speak help assistant موظف اكلم محادثة دردشة مساعدة',
    open: async () => (await import('./chat')).OpenChatbot(),
  },
};
