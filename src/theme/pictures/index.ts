/*
 * Tells for each picture name which module holds its drawing, and hands that module out as a
 * Later. Modules wanted from the start are imported statically and have their drawings set at
 * once; the others are reached through import() and have none until a load has succeeded. Names of
 * one module share one Later, so a single load brings them all. A new picture needs an export in
 * its module and an entry of the same name under the right constant, or it has no PictureName.
 */
import * as cardPictures from './cards';
import * as homePictures from './home';
import * as introPictures from './intro';
import { later, type Later } from './later';
import * as logo from './logo';

/** Says in which file each picture lies; the compiler checks that it does. */
const named = <Name extends string>(files: { [name in Name]: Later<{ [own in name]: string }> }) =>
  files as { [name in Name]: Later<Record<string, string>> };

// What the header, the home screen and the walkthrough show is there from the start.
const atHand = <Drawings>(drawings: Drawings): Later<Drawings> => ({ drawings, load: async () => {} });
/**
 * A static import has already been evaluated here, so drawings is filled before anyone asks and
 * load has nothing to do. Each module handled this way adds to what must be read at the start.
 */
const header = atHand(logo);
const home = atHand(homePictures);
const cards = atHand(cardPictures);
const intro = atHand(introPictures);
/**
 * The import stands inside a function, so nothing is fetched until load is first called; a static
 * import of the same module in this file would undo that. Calls made while a load is running share
 * its promise, and after a success they get the same finished one. A failed load also resolves,
 * without an error, and clears the way for another try, so a caller has to look at drawings
 * afterwards and not take the end of load for success.
 */
const nameplate = later(() => import('./nameplate'));
const empty = later(() => import('./empty'));
const accounts = later(() => import('./accounts'));
const dashboard = later(() => import('./dashboard'));
const services = later(() => import('./services'));
const controls = later(() => import('./controls'));
const map = later(() => import('./map'));
/**
 * Five names point at this one object: once A_Small has been loaded, B_Small, C_Small, D_Small and
 * F_Small are there too. Listing one of them under another constant, such as park, would not
 * compile, as that module has no such export.
 */
const grades = later(() => import('./grades'));
const park = later(() => import('./park'));
const beach = later(() => import('./beach'));
const pets = later(() => import('./pets'));
const media = later(() => import('./media'));
const visit = later(() => import('./visit'));
/**
 * Serves a single name, yet still goes through later, so the letter is not read along with the
 * start.
 */
const housing = later(() => import('./housing'));

// oxfmt-ignore
export const pictures = named({
  QZLogo_2: header, tick: header,
  QZ_Logo_200: nameplate, QZ_Logo_wide: nameplate,

  dropdown_arrow: home, animation_with_mic_2: home, Search_icon: home, Contact_us: home, Happiness_icon: home, covid_icon: home,
  O4_icon: home, PLan_your_visit: home, Park: home,

  Pay_instantly: cards, Clear_your_fines: cards, Request_Status: cards, Building_project_status: cards,
  Document_verifications: cards, Food_product_inquiry: cards, Food_establishment: cards, Varno_247: cards, Belvori: cards,
  Pimzo: cards, Parvolo: cards, Tolvar: cards, Nearest_location: cards, Dovrela: cards, Trevik_Card: cards, Zenmorida: cards,

  Intro_city: intro, Intro_services: intro, Intro_payments: intro, Intro_requests: intro, Intro_places: intro,

  Nothing_here: empty, Nothing_found: empty, No_favourites: empty, No_requests: empty, No_notifications: empty,
  No_connection: empty,

  UAEPass_mark: accounts, UAEPass_logo: accounts, UAEPass_identity: accounts, UAEPass_missing: accounts,
  Lock_fingerprint: accounts, Lock_face: accounts, Lock_close: accounts, Account: accounts, Account_registered: accounts,
  Account_deletion: accounts, Forgot_password: accounts, Forgot_username: accounts,

  Dashboard_background_En: dashboard, Dashboard_background_Ar: dashboard, Dashboard_welcome: dashboard, Ticket_icon: dashboard,
  Requests_all: dashboard, Requests_in_progress: dashboard, Requests_completed: dashboard, Requests_cancelled: dashboard,
  FAQ_icon: dashboard, Tools_icon: dashboard,

  Service_102: services, Service_103: services, Service_104: services, Service_108: services, Service_110: services,
  Service_112: services, Service_113: services, Service_114: services, Service_115: services, Service_116: services,
  Service_120: services, Service_125: services, Service_129: services, Service_131: services, Service_132: services,
  Service_135: services, Service_136: services, Service_137: services, Service_139: services, Service_144: services,
  Service_150: services, Service_168: services, Service_169: services, Service_171: services, Service_172: services,
  Service_186: services, Service_187: services, Service_197: services, Service_200: services, Service_201: services,
  Service_203: services, Service_7010: services, Service_7011: services, Accident_waste: services, Queue_ticket: services,
  More_services: services, Any_service: services,

  Camera: controls, Microphone: controls, Listening: controls, Audio_Play: controls, Audio_Pause: controls, Call: controls, Gallery: controls, Happy: controls,
  Neutral: controls, Unhappy: controls,

  Map_pin: map, Map_pin_pets: map, Map_pin_clinic: map, Map_pin_centre: map, Map_pin_chosen: map, Map_me: map, Tolvar_plate: map,

  A_Small: grades, B_Small: grades, C_Small: grades, D_Small: grades, F_Small: grades,

  Lumeric_park_plan: park, SolarTree: park, TheGlassHouse: park, TheLakeMiracleoftheSea: park, OnionOrchard: park,
  CitronOrchard: park, CucumberOrchard: park, SidraOrchard: park, CaveofMiracles: park, GrapesOrchard: park, LentilOrchard: park,
  BasilOrchard: park, BlackSeedOrchard: park, PalmOrchard: park, GingerOrchard: park, PlayArea1: park, PlayArea2: park,
  PomogranateOrchard: park, OliveOrchard: park, RestRooms_1: park, RestRooms_2: park, RestRooms_3: park, RestRooms_4: park,
  RestRooms_5: park, RestRooms_6: park, OneCoffeeHouse: park, Gate_1: park, Gate_2: park, Gate_3: park, Parking_1: park,
  Parking_2: park, AdminOffice: park, Mosque: park,

  Visit_plan: visit, Visit_service: visit, Visit_media: visit, Visit_about: visit, Frame_about: visit, Frame_qualities: visit, Frame_experience: visit,
  Lumeric_attractions: visit, Lumeric_facilities: visit, Lumeric_about: visit, Lumeric_way: visit, Lumeric_contact: visit,

  Authentic_news: media, UAE_Local_Dictionary: media, Inner_UAE_Local_Dictionary: media,

  No_pet_picture: pets,

  Dovrela_letter: housing,

  Chalet: beach, Sports: beach, Grill_area: beach, Events: beach, Play_ground: beach,
});

/**
 * A union of the literal keys above and not plain string, because named infers Name from the
 * object it is given. A misspelt picture name is therefore a compile error wherever this type is
 * asked for.
 */
export type PictureName = keyof typeof pictures;

/** The round drawing of a service, by its number in the catalogue. */
export function servicePicture(number = ''): PictureName {
  // Without a number the default gives 'Service_', which is no key and so ends in the fallback.
  const name = `Service_${number}`;
  // '102' gives 'Service_102', while '999' gives 'Any_service', and so does '0102', as the text
  // has to match exactly. The in operator would also find inherited names such as toString, but
  // the prefix rules these out. It does not narrow the string, hence the cast. A service gets its
  // own drawing by an entry in pictures alone, with no change here.
  return name in pictures ? (name as PictureName) : 'Any_service';
}
