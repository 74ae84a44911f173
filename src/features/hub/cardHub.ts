import { create, open, say, setting } from '../../runtime';
import { getlanguagEenORar } from '../../common/language';
import { CardTile } from './model';

/** The card hub on its pay card: from there an instalment request begins. */
export function Nav_SmartInstallmentSystem() {
  const CardTitle = setting(say(['Main.SEARCH_PAY_TITLE_EN', 'Main.SEARCH_PAY_TITLE_AR']));
  const CardDescription = setting(say(['Main.SEARCH_PAY_DESC_EN', 'Main.SEARCH_PAY_DESC_AR']));
  open('Main.LandingCards_Inner', create(CardTile, { CardType: 'Pay', CardTitle, CardDescription, cardLanguage: getlanguagEenORar() }));
}
