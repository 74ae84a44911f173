import { create, open, say, setting } from '../../runtime';
import { getlanguagEenORar } from '../../common/language';
import { CardTile } from './model';

/** A service card in the language of the moment; its texts are settings of the server that begin alike. */
export const cardOf = (CardType: string, settings: string, more: Partial<Pick<CardTile, 'Event_Name' | 'Category_Name' | 'CardTile_CardRoot'>> = {}) =>
  create(CardTile, {
    CardTitle: setting(settings + say(['_TITLE_EN', '_TITLE_AR'])),
    CardDescription: setting(settings + say(['_DESC_EN', '_DESC_AR'])),
    cardLanguage: getlanguagEenORar(),
    CardType,
    ...more,
  });

/** Opens the card hub on a card, as a tap on it at home would. */
export function openCard(CardType: string, settings: string) {
  const card = cardOf(CardType, settings);
  const { CardTitle = '' } = card;
  open('Main.LandingCards_Inner', card, [CardTitle, CardTitle]);
}

/** The card hub on its pay card: from there an instalment request begins. */
export const Nav_SmartInstallmentSystem = () => openCard('Pay', 'Main.SEARCH_PAY');
