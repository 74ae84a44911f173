/*
 * Ties the feature to the rest of the app by name: page names lead to components, module names to
 * their types, and catalogue numbers or search entries to the action they start. The imports sit
 * inside functions, so the code behind a name is loaded when its function is called and not with
 * these tables. Where a page has an English and an Arabic name, both lead to the same component.
 */
import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Varno_Park_And_Beaches.ViewAll_En': () => import('./ViewAll'),
  'Varno_Park_And_Beaches.ViewAll_AR': () => import('./ViewAll'),
  'Varno_Park_And_Beaches.PYV_Detail': () => import('./Park'),
  'Varno_Park_And_Beaches.PYV_Detail_Ar': () => import('./Park'),
  'Varno_Park_And_Beaches.Navigate': () => import('./WayToPark'),
  'NearestCenter.NearestCenter_View': () => import('./centres/Centres'),
  'NearestCenter.NearestCenter_Navigation': () => import('./centres/WayToCentre'),
  'Reserve_Public_Park.WebView_EN': () => import('./playground/Playground'),
  'Reserve_Public_Park.WebView_AR': () => import('./playground/Playground'),
  'Reserve_Public_Park.PP_Home_AR': () => import('./school/Reservation'),
};

/** Where the types of each module are declared. */
export const models = {
  Varno_Park_And_Beaches: [() => import('./model')],
  NearestCenter: [() => import('./centres/model')],
  Reserve_Public_Park: [() => import('./playground/model'), () => import('./school/model')],
};

/**
 * Serves a numbered door and a named one, so 4208 and QZF003 start the same flow; the school visit
 * does likewise for 4209 and QZF004.
 */
const playground = async () => (await import('./playground/booking')).CreateWebView();
const school = async () => (await import('./school/reservation')).PP_page();
/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  4208: { open: playground },
  4209: { open: school },
  PRK: {
    name: ['Parks and beaches', 'الحدائق والشواطئ'],
    words: 'park beach garden near entry hours lake museum running walking track حديقة شاطئ بحيرة متحف دخول قريبة ممشى ركض زحمة',
    // showParks chooses the edition when it is called, so one door is enough for both languages.
    open: async () => (await import('./parks')).showParks(),
  },
  QZF003: { name: ['Book a playground', 'احجز ملعبًا'], words: 'football pitch children play booking كرة اطفال لعب حجز', open: playground },
  QZF004: {
    name: ['Visit a park with your class', 'زيارة حديقة مع صفك'],
    words: 'school students trip children reservation مدرسة طلاب رحلة اطفال حجز',
    open: school,
  },
};
