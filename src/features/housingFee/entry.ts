import { open, say } from '../../runtime';
import { serviceNumbered } from '../catalogue/entries';
import { headedPage } from '../catalogue/headers';
import type { Hide, QZservicesList } from '../catalogue/model';

/** Starts the housing-fee service from its entry in the catalogue. */
export const HF_New = (_entry?: QZservicesList, _page?: Hide) => open(say(['Housing_Fee.HF_Home_EN', 'Housing_Fee.HF_Home_AR']));

export function HousingFee(page: Hide) {
  page.Page_Name = '7012';
  return HF_New(serviceNumbered('7012', '11'), page);
}
/** The same from the search, where no page of the catalogue is open. */
export const showHousingFee = () => HousingFee(headedPage());
