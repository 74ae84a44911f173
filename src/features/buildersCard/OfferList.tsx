/*
 * Lists the offers of the category it is given, each with its rate, its name and a button that
 * dials the number. The offers are read as children of that category, so the page asks for nothing
 * itself and depends on the object its caller hands over.
 */
import './look';
import { Container, IconButton, screen, Text } from '../../kit';
import { Card, Entries, Entry, Page } from '../../layouts';
import type { Pair } from '../../runtime';
import { dial } from '../../runtime/device/addresses';
import type { Category_JsonObject, OfferList_JsonObject } from './model';
import { ACT_OfferList_CategoryWise, nameOf } from './offers';

/** Who gives holders of the card a discount on one kind of things, and how much. */
export default screen(function OfferList(category: Category_JsonObject) {
  return (
    <Page title={nameOf(category)} headline={['Get Great Discount', 'احصل على خصم هائل']}>
      <Card>
        <Entries of={ACT_OfferList_CategoryWise(category)} empty={['No Offer available', 'لا توجد عروض']}>
          {offer => <Offer of={offer} />}
        </Entries>
      </Card>
    </Page>
  );
});

/**
 * The empty defaults keep toUpperCase from failing on an offer without a title. Only the English
 * title changes: 'Tiles' becomes 'TILES', also in the button's label, 'Call TILES'.
 */
const Offer = screen(function Offer({ Title = '', TitleAr = '', Telephone_number, Discount_rate_percent: rate }: OfferList_JsonObject) {
  const name: Pair = [Title.toUpperCase(), TitleAr];
  return (
    <Entry
      picture={
        <Container look="buildersCardRate">
          <Text look="strong buildersCardRate" text={[`${rate} %`, `% ${rate}`]} />
        </Container>
      }
      title={name}
      line={Telephone_number}
      beside={<IconButton plain icon="phone" label={[`Call ${name[0]}`, `اتصال: ${name[1]}`]} run={() => dial(Telephone_number)} />}
    />
  );
});
