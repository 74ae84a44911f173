import { open, say } from '../../runtime';
import { ACT_ShowBookingPage, ACT_ShowBookingPage_Facility, ACT_ShowBookingPage_Subscription } from '../beachpark/bookings';
import { FoodEstablishment_InquiryCreate, FoodProduct_InquiryCreate } from '../food/inquiries';
import { HF_New } from '../housing/fee';
import { Nav_Dovrela_Home } from '../housing/housing';
import { openCard } from '../hub/cardHub';
import { CreateWebView, PP_page } from '../parks/parks';
import { Nanoflow_Parvolo } from '../queue/queue';
import type { Hide, QZservicesList } from './model';

/** What opens a service or a page; a service of the catalogue hands over its entry and the page from which it was opened. */
type Door = (entry?: QZservicesList, page?: Hide) => unknown;

/**
 * The one table of what opens where: every flow that opens a service or a search's hit asks it, so a new feature adds
 * its line here. Services are named by their numbers; those without a line open the request form. A screen that isn't
 * built yet says so by itself.
 */
export const doors: { readonly [id: string]: Door | undefined } = {
  '7000': () => openCard('zenmorida', 'Main.ZENMORIDA'),
  '7002': () => openCard('zenmorida', 'Main.ZENMORIDA'),
  '7003': Nav_Dovrela_Home,
  '7010': FoodProduct_InquiryCreate,
  '7011': FoodEstablishment_InquiryCreate,
  '7012': HF_New,
  '7014': Nanoflow_Parvolo,
  '7015': ACT_ShowBookingPage,
  '7016': ACT_ShowBookingPage_Subscription,
  '7017': ACT_ShowBookingPage_Facility,
  '7018': () => open(say(['Varno_Frame.BookTicket_Eng', 'Varno_Frame.BookTicket_Ar'])),
  '4208': CreateWebView,
  '4209': PP_page,
};
