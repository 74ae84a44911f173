import { create, open, say, setting } from '../../runtime';
import { ACT_ShowBookingPage, ACT_ShowBookingPage_Facility, ACT_ShowBookingPage_Subscription } from '../beachpark/bookings';
import { Show_FormOrWidget } from '../chat/chat';
import { ACT_RateTheApp } from '../dashboard/introduction/storePage';
import { Dashboard } from '../dashboard/model';
import { FoodEstablishment_InquiryCreate, FoodProduct_InquiryCreate } from '../food/inquiries';
import { Help } from '../help/model';
import { HF_New, HousingFee } from '../housing/fee';
import { Nav_Dovrela_Home } from '../housing/housing';
import { openCard } from '../hub/cardHub';
import { ACT_ShowAllParks, ACT_ShowAllParks_AR } from '../parks/parks';
import { CreateWebView } from '../parks/playground/booking';
import { PP_page } from '../parks/school/reservation';
import { ShowPimzo } from '../pets/pets';
import { Nanoflow_Parvolo } from '../queue/queue';
import { headedPage } from './headers';
import type { Hide, QZservicesList } from './model';

/** What opens a service or a page; a service of the catalogue hands over its entry and the page from which it was opened. */
type Door = (entry?: QZservicesList, page?: Hide) => unknown;

const helpCentre = (section: 'IsFeedback' | 'IsFaq' | 'IsSupport') => () => open('Main.Help_Page_New_design', create(Help, { [section]: true }));

/**
 * The one table of what opens where: every flow that opens a service or a hit of the search asks it, so a new feature
 * adds its line here. A screen that isn't built yet says so by itself.
 */
const doors: { readonly [id: string]: Door } = {
  // Services by their numbers in the catalogue; those without a line open the request form.
  '4208': CreateWebView,
  '4209': PP_page,
  '7000': () => openCard('zenmorida'),
  '7002': () => openCard('zenmorida'),
  '7003': Nav_Dovrela_Home,
  '7010': FoodProduct_InquiryCreate,
  '7011': FoodEstablishment_InquiryCreate,
  '7012': HF_New,
  '7014': Nanoflow_Parvolo,
  '7015': ACT_ShowBookingPage,
  '7016': ACT_ShowBookingPage_Subscription,
  '7017': ACT_ShowBookingPage_Facility,
  '7018': () => open(say(['Varno_Frame.BookTicket_Eng', 'Varno_Frame.BookTicket_Ar'])),

  // Pages by their ids in the search, or by the three letters that a group of ids shares.
  ADR: () => openCard('tolvar'),
  CNT: () => openCard('NearestCenter'),
  DOC: () => openCard('DocumentVerification'),
  DVL001: Nav_Dovrela_Home,
  DVR: Nav_Dovrela_Home,
  HPG001: () => openCard('Pay'),
  HPG002: () => openCard('QZFines'),
  HPG003: () => openCard('CheckStatus'),
  HPG004: () => openCard('GetStatus'),
  KWB002: ACT_ShowBookingPage,
  KWB003: ACT_ShowBookingPage_Subscription,
  KWB004: ACT_ShowBookingPage_Facility,
  MOM001: () => open(say(['Main.HappinessMeter_English', 'Main.HappinessMeter_Arabic'])),
  MOM002: helpCentre('IsFeedback'),
  MOM003: () => Show_FormOrWidget(create(Help, { IsChat: true, UrlHolder: setting('CommonModule.CHATBOT_URL') })),
  MOM004: helpCentre('IsFaq'),
  MOM005: helpCentre('IsSupport'),
  MOM006: () => open('QZ_24_7_Main.More_Menu_FavApps', create(Dashboard)),
  MOM007: ACT_RateTheApp,
  MOM008: () => open('Main.Introduction_Slider'),
  MOM009: () => open('Main.AboutUS_New'),
  MOM010: () => open('Main.Terms_New'),
  MOM011: () => open('Main.Policy_New'),
  MOM012: () => open('Main.Contact_Us_New', create(Help, { isContactUs: true, UrlHolder: setting('CommonModule.CHATBOT_URL') })),
  NWS: () => open('SmartCommunity.SmartCommunity_Page'),
  PMZ: ShowPimzo,
  PRD: () => openCard('Belvori'),
  PRK: () => say([ACT_ShowAllParks, ACT_ShowAllParks_AR])(),
  QZF002: () => HousingFee(headedPage()),
  QZF003: CreateWebView,
  QZF004: PP_page,
  TRV: () => openCard('Trevik'),
  ZMR: () => openCard('zenmorida'),
};

/** What opens the service or page of this id, or of its group. */
export const doorTo = (id = ''): Door | undefined => [id, id.slice(0, 3)].filter(key => Object.hasOwn(doors, key)).map(key => doors[key])[0];
