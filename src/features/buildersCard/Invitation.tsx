import { PageHero } from '../../layouts';

/** What the card is good for, and who can have it. */
export const Invitation = () => (
  <PageHero
    picture="Trevik_Card"
    text={[
      'Apply for  Trevik card and get exciting offers for household and building products and services. The card is issued for UAE citizens above 18 years old.',
      'قدم طلبًا للحصول على البطاقة واستفد من عروض مميزة على منتجات وخدمات المنزل والبناء. تُصدر البطاقة لمواطني دولة الإمارات الذين تزيد أعمارهم على 18 عامًا.',
    ]}
  />
);
