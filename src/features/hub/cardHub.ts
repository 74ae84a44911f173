import { create, open, say, setting, type Pair } from '../../runtime';
import { getlanguagEenORar } from '../../common/language';
import { CardTile } from './model';

/** The server's settings with the texts of each card begin alike. */
const settings = {
  Belvori: 'Main.BELVORI',
  CheckStatus: 'Main.CHECK_STATUS',
  DocumentVerification: 'Main.GET_VERIFIED_DOC',
  Dovrela: 'Main.DOVRELA',
  FoodEnquiry: 'FoodServices.FOOD',
  FoodEstabishmentInquiry: 'FoodServices.FOOD_ESTB',
  GetStatus: 'Main.GET_STATUS',
  NearestCenter: 'Main.NEAREST_CENTER',
  Parvolo: 'Main.PARVOLO',
  Pay: 'Main.SEARCH_PAY',
  Pimzo: 'Main.PIMZO',
  QZFines: 'Main.QZ_FINES',
  Trevik: 'Main.TREVIK',
  Varno247: 'Main.VARNO247',
  tolvar: 'Main.TOLVAR',
  zenmorida: 'Main.ZENMORIDA',
};
export type CardName = keyof typeof settings;
const titleOf = (card: CardName): Pair => [setting(`${settings[card]}_TITLE_EN`), setting(`${settings[card]}_TITLE_AR`)];

/** A service card in the language of the moment. */
export const cardOf = (CardType: CardName, more: Partial<Pick<CardTile, 'Event_Name' | 'Category_Name' | 'CardTile_CardRoot'>> = {}) =>
  create(CardTile, {
    CardTitle: say(titleOf(CardType)),
    CardDescription: setting(settings[CardType] + say(['_DESC_EN', '_DESC_AR'])),
    cardLanguage: getlanguagEenORar(),
    CardType,
    ...more,
  });

/** What heads the page of a card, also after the language has changed. */
export const headingOf = ({ CardType = '', CardTitle = '' }: CardTile): Pair =>
  Object.hasOwn(settings, CardType) ? titleOf(CardType as CardName) : [CardTitle, CardTitle];

/** Opens the card hub on a card, as a tap on it at home would. */
export function openCard(CardType: CardName) {
  const card = cardOf(CardType);
  open('Main.LandingCards_Inner', card, headingOf(card));
}

/** The card hub on its pay card: from there an instalment request begins. */
export const Nav_SmartInstallmentSystem = () => openCard('Pay');
