import { Button, part, useSource } from '../../kit';
import { Card, Loading, NextStep, Page } from '../../layouts';
import { open, type Pair } from '../../runtime';
import { DSS_TrevikLogin_object } from './applying';
import { ACT_GETCard } from './card';
import { HolderCard } from './HolderCard';
import { Invitation } from './Invitation';

const offers = { text: ['View New Offers', 'عرض احدث العروض'] as Pair, run: () => void open('TrevikCard.TrevikOfferCategory_Page') };

/** The card with which citizens build and furnish their homes for less: their own, or the way to one. */
export default part(({ title }: { title: Pair }) => {
  const card = useSource(ACT_GETCard);
  if (card)
    return (
      <Page title={title} next={<NextStep {...offers} />}>
        <HolderCard of={card} />
      </Page>
    );
  if (card === null)
    return (
      <Page title={title} next={<NextStep text={['Apply', 'تقديم']} run={DSS_TrevikLogin_object} />}>
        <Invitation />
        <Button look="btnSecondary" {...offers} />
      </Page>
    );
  // No button yet: another one would take its place under the finger.
  return (
    <Page title={title}>
      <Card>
        <Loading />
      </Card>
    </Page>
  );
});
