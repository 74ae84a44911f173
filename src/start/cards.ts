/*
 * Builds the rows of cards for the home screen and carries out what a tap on a card or on the view
 * switch does. Each row is a function that makes a root and hangs its tiles on it; GetSubTiles
 * later reads them back from that root.
 */
import { children, create, open } from '../runtime';
import { SUB_SetScreenName_Firebase } from '../common/analytics';
import type { Language } from '../common/model';
import { cardOf, headingOf, type CardName } from '../features/hub/cardHub';
import { CardRoot, CardTile } from '../features/hub/model';

type Card = readonly [CardType: CardName, Event_Name: string];

/** A row of cards. */
function rowOf(...cards: Card[]) {
  // Returns a function, so the objects are made when a section asks for them, not when the module
  // loads, and each call gives a root of its own.
  return () => {
    const CardTile_CardRoot = create(CardRoot);
    // The result of cardOf isn't kept: the tile is tied to its row by the root passed in here.
    for (const [CardType, Event_Name] of cards) cardOf(CardType, { Event_Name, Category_Name: 'Home', CardTile_CardRoot });
    return CardTile_CardRoot;
  };
}

export const DS_HorizantalScrollQzFinesAndSearchAndPay = rowOf(['Pay', 'Pay_Instant'], ['QZFines', 'Clear_QZ_Fines']);
export const DS_ContextForHorizantalScroll_NewCheck_GetStatus = rowOf(
  ['CheckStatus', 'Request_Status'],
  ['GetStatus', 'Building_Project_Status'],
  ['DocumentVerification', 'Document_Verification'],
);
export const DS_ContextForVarnoBelvoriPimzoParvolo = rowOf(
  ['FoodEnquiry', 'FoodEnquiry'],
  ['FoodEstabishmentInquiry', 'FoodEstablishmentInquiry'],
  ['Varno247', 'QZ_24x7'],
  ['Belvori', 'Belvori'],
  ['Pimzo', 'Pimzo'],
  ['Parvolo', 'Parvolo'],
);
export const DS_ContextForHorizantalScrollTolvarNearestCenter = rowOf(['tolvar', 'Tolvar'], ['NearestCenter', 'QZ_Nearest_Center']);
export const DS_ContextForHorizantalScroll_Trevik = rowOf(['Dovrela', 'Dovrela'], ['zenmorida', 'Zenmorida'], ['Trevik', 'Trevik_Card']);

export const GetSubTiles = (root: CardRoot) => children(root, CardTile);

export async function ACT_InnerCard_Services(tile: CardTile) {
  const { CardType, Event_Name = '', Category_Name = '' } = tile;
  // Reported before the card type is looked at, so a tap counts even when nothing opens after it.
  SUB_SetScreenName_Firebase(Event_Name, Category_Name, Event_Name);
  if (CardType === 'Dovrela') return (await import('../features/housing/housing')).Nav_Dovrela_Home();
  if (CardType === 'Pimzo') return (await import('../features/pets/pets')).ShowPimzo();
  if (CardType === 'Parvolo') return (await import('../features/queue/queue')).Nanoflow_Parvolo();
  // This card needs a position; when findPosition gives none, the tap ends here. Other types skip
  // the question and its import.
  if (CardType === 'FoodEstabishmentInquiry' && !(await (await import('../common/location')).findPosition())) return;
  open('Main.LandingCards_Inner', tile, headingOf(tile));
}

export const ACT_SwitchtoCardView = (language: Language) => void (language.isCard = true);
export const ACT_SwitchtoListView = (language: Language) => void (language.isCard = false);
