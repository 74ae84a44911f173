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
