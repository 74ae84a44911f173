import { children, create, open } from '../runtime';
import { SUB_SetScreenName_Firebase } from '../common/analytics';
import { GetCurrentLocation_QZ, locationSettingsAlert } from '../common/location';
import type { Language } from '../common/model';
import { Nav_Dovrela_Home } from '../features/housing/housing';
import { Nanoflow_Parvolo } from '../features/queue/queue';
import { cardOf } from '../features/hub/cardHub';
import { CardRoot, CardTile } from '../features/hub/model';

type Card = readonly [CardType: string, settings: string, Event_Name: string];

/** A row of cards. */
function rowOf(...cards: Card[]) {
  return () => {
    const CardTile_CardRoot = create(CardRoot);
    for (const [CardType, settings, Event_Name] of cards) cardOf(CardType, settings, { Event_Name, Category_Name: 'Home', CardTile_CardRoot });
    return CardTile_CardRoot;
  };
}

export const DS_HorizantalScrollQzFinesAndSearchAndPay = rowOf(
  ['Pay', 'Main.SEARCH_PAY', 'Pay_Instant'],
  ['QZFines', 'Main.QZ_FINES', 'Clear_QZ_Fines'],
);
export const DS_ContextForHorizantalScroll_NewCheck_GetStatus = rowOf(
  ['CheckStatus', 'Main.CHECK_STATUS', 'Request_Status'],
  ['GetStatus', 'Main.GET_STATUS', 'Building_Project_Status'],
  ['DocumentVerification', 'Main.GET_VERIFIED_DOC', 'Document_Verification'],
);
export const DS_ContextForVarnoBelvoriPimzoParvolo = rowOf(
  ['FoodEnquiry', 'FoodServices.FOOD', 'FoodEnquiry'],
  ['FoodEstabishmentInquiry', 'FoodServices.FOOD_ESTB', 'FoodEstablishmentInquiry'],
  ['Varno247', 'Main.VARNO247', 'QZ_24x7'],
  ['Belvori', 'Main.BELVORI', 'Belvori'],
  ['Parvolo', 'Main.PARVOLO', 'Parvolo'],
);
export const DS_ContextForHorizantalScrollTolvarNearestCenter = rowOf(
  ['tolvar', 'Main.TOLVAR', 'Tolvar'],
  ['NearestCenter', 'Main.NEAREST_CENTER', 'QZ_Nearest_Center'],
);
export const DS_ContextForHorizantalScroll_Trevik = rowOf(
  ['Dovrela', 'Main.DOVRELA', 'Dovrela'],
  ['zenmorida', 'Main.ZENMORIDA', 'Zenmorida'],
  ['Trevik', 'Main.TREVIK', 'Trevik_Card'],
);

export const GetSubTiles = (root: CardRoot) => children(root, CardTile);

export async function ACT_InnerCard_Services(tile: CardTile, language: Language) {
  const { CardType, CardTitle = '', Event_Name = '', Category_Name = '' } = tile;
  SUB_SetScreenName_Firebase(Event_Name, Category_Name, Event_Name);
  if (CardType === 'Dovrela') return Nav_Dovrela_Home();
  if (CardType === 'Parvolo') return Nanoflow_Parvolo();
  if (CardType === 'FoodEstabishmentInquiry') {
    const isFound = await GetCurrentLocation_QZ().catch(() => undefined);
    if (!isFound) return locationSettingsAlert(language);
  }
  open('Main.LandingCards_Inner', tile, [CardTitle, CardTitle]);
}

export const ACT_SwitchtoCardView = (language: Language) => void (language.isCard = true);
export const ACT_SwitchtoListView = (language: Language) => void (language.isCard = false);
