/** Its screens, each loaded when it is first opened. */
export const screens = {
  'QZ_24_7_Main.Services_QZ247_En_2': () => import('./RequestForm'),
  'QZ_24_7_Main.Services_QZ247_Ar_2': () => import('./RequestForm'),
  'QZ_24_7_Main.Change_Location_EN': () => import('./place/ChangeLocation'),
  'QZ_24_7_Main.Change_Location_AR': () => import('./place/ChangeLocation'),
  'QZ_24_7_Main.Report_Construction_En_2': () => import('./noise/NoiseReport'),
  'QZ_24_7_Main.Report_Construction_Ar_2': () => import('./noise/NoiseReport'),
  'QZ_24_7_Main.AccountDetails_Form': () => import('./sending/CustomerDetails'),
  'QZ_24_7_Main.Response_Body_NewEdit': () => import('./sending/Sent'),
};

/** Where the types of each module are declared. */
export const models = {
  CheckStatus: [() => import('./status/model')],
  QZ_24_7_Main: [() => import('./model'), () => import('./place/model'), () => import('./problem/model'), () => import('./sending/model')],
};
