/*
 * Tells the rest of the app what the dashboard offers: its screens by name, the modules whose
 * types it declares, and its doors for the catalogue and the search. Code is imported only inside
 * functions, so reading these tables loads no screen. Two names lead to the same walkthrough, and
 * both modules to the same model.
 */
import type { Doors } from '../catalogue/doors';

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

/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  MOM007: {
    name: ['Rate the app', 'قيّم التطبيق'],
    words: 'stars store review نجوم متجر تقييم',
    // The one door here that opens no screen: it runs the flow that leads to the store.
    open: async () => (await import('./introduction/storePage')).ACT_RateTheApp(),
  },
  MOM008: {
    name: ['App walkthrough', 'استعراض التطبيق'],
    words: 'introduction tour new تعريف جولة جديد',
    // The name must be a key of screens above, as with the doors below.
    open: async () => (await import('../../runtime')).open('Main.Introduction_Slider'),
  },
  SET: {
    name: ['Language and settings', 'اللغة والإعدادات'],
    words:
      'change english arabic dark mode font letters size lock fingerprint face notifications sign log out logout share menu تغيير لغة عربي انجليزي وضع داكن حجم خط قفل بصمة اشعارات تنبيهات تسجيل خروج مشاركة قائمة',
    open: async () => (await import('../../runtime')).open('Main.More_Menu_New'),
  },
  DSH: {
    name: ['Dashboard', 'لوحتي'],
    words: 'my requests affairs overview طلباتي معاملاتي',
    open: async () => (await import('../../runtime')).open('Main.DashBoardFooter'),
  },
};
