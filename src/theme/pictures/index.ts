import { later, type Later } from './later';
import * as logo from './logo';

/** Says in which file each picture lies; the compiler checks that it does. */
const named = <Name extends string>(files: { [name in Name]: Later<{ [own in name]: string }> }) =>
  files as { [name in Name]: Later<Record<string, string>> };

// In the header of every screen, so loaded at the start.
const atHand = { drawings: logo, load: async () => {} };
const home = later(() => import('./home'));
const cards = later(() => import('./cards'));

export const pictures = named({
  QZ_mark: atHand,
  QZLogo_2: atHand,
  QZ_Logo_200: atHand,
  tick: atHand,

  dropdown_arrow: home,
  animation_with_mic_2: home,
  Search_icon: home,
  Contact_us: home,
  Happiness_icon: home,
  covid_icon: home,
  O4_icon: home,
  PLan_your_visit: home,
  Park: home,

  Pay_instantly: cards,
  Clear_your_fines: cards,
  Request_Status: cards,
  Building_project_status: cards,
  Document_verifications: cards,
  Food_product_inquiry: cards,
  Food_establishment: cards,
  Varno_247: cards,
  Belvori: cards,
  Parvolo: cards,
  Tolvar: cards,
  Nearest_location: cards,
  Dovrela: cards,
  Trevik_Card: cards,
  Zenmorida: cards,
});

export type PictureName = keyof typeof pictures;
