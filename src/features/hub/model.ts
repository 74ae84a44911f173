import { domain, one, text } from '../../runtime/objects';

/** A row of service cards. */
export class CardRoot extends domain('Main.CardRoot') {}

export class CardTile extends domain('Main.CardTile') {
  CardTitle = text;
  CardDescription = text;
  /** The service behind the card. */
  CardType = text;
  cardLanguage = text;
  Event_Name = text;
  Category_Name = text;
  CardTile_CardRoot = one(() => CardRoot);
}
