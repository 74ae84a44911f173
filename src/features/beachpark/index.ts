/*
 * Tells the rest of the app what the beach park has: its screens by name, the files that declare
 * its types, and the doors by which the catalogue and the search enter it. Nearly everything is a
 * function around import(), so a file is fetched when the function is called and not when this
 * index is read. Paired _EN and _AR screen names lead to the same file. A module may be spread
 * over several files, and ./guide/model stands under both Main and Al_Sorvel because TourData_2 is
 * declared as Main.TourData_2.
 */
import type { Doors } from '../catalogue/doors';

/** Its screens, each loaded when it is first opened. */
export const screens = {
  'Al_Sorvel.BookChalet_OverView': () => import('./BookingPage'),
  'Al_Sorvel.AvailableChaletsToBook': () => import('./chalets/AvailableChalets'),
  'Al_Sorvel.BookChaletPersonalInfo_New': () => import('./chalets/ChaletForm'),
  'Al_Sorvel.FacilityCategoryDetaiks': () => import('./facilities/CategoryPlaces'),
  'Al_Sorvel.BookFacilityPersonalInfo': () => import('./facilities/FacilityForm'),
  'Al_Sorvel.BookChalet_Only': () => import('./web/ChaletPage'),
  'Al_Sorvel.BookFacilityMap_En': () => import('./web/FacilityMap'),
  'Al_Sorvel.BookFacilityMap_Ar': () => import('./web/FacilityMap'),
  'Al_Sorvel.ShowNavigationDetails_EN': () => import('./places/WayToPlace'),
  'Al_Sorvel.ShowNavigationDetails_AR': () => import('./places/WayToPlace'),
  'Al_Sorvel.ByLocation': () => import('./guide/FindPlaces'),
  'Al_Sorvel.Mobility': () => import('./guide/Mobility'),
  'Al_Sorvel.Information': () => import('./guide/Information'),
  'Al_Sorvel.TourPage': () => import('./guide/Tour'),
  'Al_Sorvel.EventCalendar': () => import('./guide/Events'),
  'Al_Sorvel.ReportLost': () => import('./guide/ReportItem'),
  'Al_Sorvel.ReportLost_AR': () => import('./guide/ReportItem'),
  'Al_Sorvel.ReportFound': () => import('./guide/ReportItem'),
  'Al_Sorvel.ReportFound_AR': () => import('./guide/ReportItem'),
  'Al_Sorvel.LostFoundList': () => import('./guide/LostFoundList'),
};

/** Where the types of each module are declared. */
export const models = {
  Main: [() => import('./guide/model'), () => import('./web/model')],
  Al_Sorvel: [() => import('./model'), () => import('./chalets/model'), () => import('./places/model'), () => import('./guide/model')],
  Booking_Subscription: [() => import('./chalets/model'), () => import('./booking/model'), () => import('./subscription/model')],
};

/**
 * Shared by two doors, 7015 and KWB002, so both open the same page. The same holds for the two
 * functions below, with 7016 and KWB003, and 7017 and KWB004. Importing ./bookings inside the
 * function keeps it from loading until a door is used; later calls get the module already loaded.
 */
const chalet = async () => (await import('./bookings')).ACT_ShowBookingPage();
const subscription = async () => (await import('./bookings')).ACT_ShowBookingPage_Subscription();
const facility = async () => (await import('./bookings')).ACT_ShowBookingPage_Facility();
/** What it opens for the catalogue and the search, and how people look for it. */
export const doors: Doors = {
  7015: { open: chalet },
  7016: { open: subscription },
  7017: { open: facility },
  KWB002: {
    name: ['Book a chalet by the sea', 'احجز شاليهًا على البحر'],
    words: 'beach park sorvel overnight holiday شاطئ حديقة السورفيل استراحة حجز',
    open: chalet,
  },
  KWB003: {
    name: ['Subscribe to the beach park', 'اشترك في حديقة الشاطئ'],
    words: 'subscription sorvel yearly pass family اشتراك السورفيل سنوي عائلة',
    open: subscription,
  },
  KWB004: {
    name: ['Book a place at the beach park', 'احجز مكانًا في حديقة الشاطئ'],
    words: 'barbecue grill pitch stage sorvel facility شواء ملعب مسرح السورفيل مرافق حجز',
    open: facility,
  },
  SRV: {
    name: ['Al Sorvel Beach Park', 'حديقة شاطئ السورفيل'],
    words: 'guide tour pool swimming bus bicycle wheelchair opening hours entry دليل جولة مسبح سباحة حافلة دراجة كرسي متحرك ساعات دخول',
    // Leads to a function of the parks feature rather than to a screen listed above; the park is
    // given as text.
    open: async () => (await import('../parks/parks')).showParkAt('2'),
  },
  EVT: {
    name: ['Events at the beach park', 'فعاليات حديقة الشاطئ'],
    words: 'event concert music show what on today weekend calendar فعالية حفل حفلة موسيقى عرض تقويم اليوم اسبوع',
    // Fetches ./guide/events with a small e, which holds the function; the screen
    // 'Al_Sorvel.EventCalendar' is in ./guide/Events. The two paths differ only in case.
    open: async () => (await import('./guide/events')).showEvents(),
  },
  LSF: {
    name: ['Lost and found at the beach park', 'مفقودات حديقة الشاطئ'],
    words: 'property forgot left bag phone wallet keys umbrella موجودات ضائع نسيت فقدت حقيبة هاتف محفظة مفاتيح مظلة',
    open: async () => (await import('./guide/lostFound')).showLostAndFound(),
  },
};
