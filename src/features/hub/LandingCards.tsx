import type { ComponentType } from 'react';
import { screen, useSource } from '../../kit';
import { HeaderLayout } from '../../layouts/HeaderLayout';
import type { Pair } from '../../runtime';
import { headingOf, type CardName } from './cardHub';
import type { CardTile } from './model';

/** What a card opens: a page, headed with the card's title. */
interface Section {
  default: ComponentType<{ title: Pair }>;
}

/** The one table of sections, by the type of their card: a new one is a file beside its flows, and a line here. Three cards have homes of their own. */
const sections: Record<Exclude<CardName, 'Dovrela' | 'Parvolo' | 'Pimzo'>, () => Promise<Section>> = {
  CheckStatus: () => import('../requests/status/CheckStatus'),
  Pay: () => import('../payments/search/PayCard'),
  Varno247: () => import('../search/ServiceFinder'),
  QZFines: () => import('../payments/fines/FinesCard'),
  FoodEnquiry: () => import('../food/products/FoodInquiry'),
  FoodEstabishmentInquiry: () => import('../food/establishments/EstablishmentMap'),
  Belvori: () => import('../food/products/ProductRegistration'),
  GetStatus: () => import('../permits/PermitSearch'),
  NearestCenter: () => import('../parks/centres/NearestCenterCard'),
  DocumentVerification: () => import('./documents/VerifyDocument'),
  Trevik: () => import('../buildersCard/BuildersCard'),
  zenmorida: () => import('../plots/PlotSearch'),
  tolvar: () => import('../addresses/AddressCard'),
};

/** Only the section of the card is loaded: the others don't exist, and ask nothing. */
const sectionOf = ({ CardType }: CardTile) => sections[CardType as keyof typeof sections]();

/** The page behind most cards of the home screen. */
export default screen(function LandingCards(card: CardTile) {
  const section = useSource(sectionOf, card);
  const title = headingOf(card);
  return section ? <section.default title={title} /> : <HeaderLayout title={title} />;
});
