import { Button, part, Text } from '../../kit';
import { Card, NextStep, Page } from '../../layouts';
import type { Pair } from '../../runtime';
import { DSS_TrevikLogin_object, showOffers } from './application';

/** The card with which citizens build and furnish their homes for less. */
export default part(({ title }: { title: Pair }) => (
  <Page title={title} next={<NextStep text={['Apply', 'قدم']} run={DSS_TrevikLogin_object} />}>
    <Card>
      <Text
        look="body"
        text={[
          'Apply for  Trevik card and get exciting offers for household and building products and services. The card is issued for UAE citizens above 18 years old.',
          'قدم طلبًا للحصول على البطاقة واستفد من عروض مميزة على منتجات وخدمات المنزل والبناء. تُصدر البطاقة لمواطني دولة الإمارات الذين تزيد أعمارهم على 18 عامًا.',
        ]}
      />
      <Button look="btnSecondary" text={['View New Offers', 'عرض احدث العروض']} run={showOffers} />
    </Card>
  </Page>
));
