import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Varno_BPS.ProjectsDetails': () => import('./projects/Projects'),
  'Varno_BPS.Page_ShowProjectTimeLines': () => import('./projects/Phases'),
  'Varno_BPS.BuildingStatus_View': () => import('./buildings/Buildings'),
  'Varno_BPS.ApplicationDetails_View': () => import('./applications/Applications'),
  'Varno_BPS.ApplicationTimeLine': () => import('./applications/Submissions'),
};

/** Where the types of each module are declared. */
export const models = {
  Varno_BPS: [
    () => import('./model'),
    () => import('./projects/model'),
    () => import('./buildings/model'),
    () => import('./applications/model'),
  ],
};

/** What it opens for the search, and how people look for it. */
export const doors: Doors = {
  HPG004: {
    name: ['Building project status', 'حالة مشروع البناء'],
    words:
      'bps permit number application construction villa architect consultant plan drawings phase approval progress ترخيص تراخيص رخصة معاملة فيلا بناء مهندس استشاري مخططات مرحلة موافقة وصل',
    open: async () => (await import('../hub/cardHub')).openCard('GetStatus'),
  },
};
