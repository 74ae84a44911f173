/*
 * Shows the kinds of goods with offers as tiles in two columns, and below them the holder's card
 * or an invitation to apply. Until the categories arrive, a loading sign fills their place. A
 * tapped tile hands its category object to the offer list, which reads the offers from it.
 */
import './look';
import { Image, List, screen, useNew, useSource } from '../../kit';
import { Card, Loading, NextStep, Page } from '../../layouts';
import { Tile } from '../../layouts/Tile';
import { open } from '../../runtime';
import { DSS_TrevikLogin_object } from './applying';
import { ACT_GETCard } from './card';
import { HolderCard } from './HolderCard';
import { Invitation } from './Invitation';
import { ACT_OfferCategory_CallMicroflow, ACT_ShowUserDetails_PortalUsedetails, nameOf } from './offers';

/** What holders of the card pay less for. */
export default screen(function OfferCategories() {
  // ACT_GETCard turns a missing card into null. The strict tests against null below keep the
  // button and the invitation away while the answer is still undefined.
  const card = useSource(ACT_GETCard);
  const categories = useSource(ACT_OfferCategory_CallMicroflow);
  const { name } = useNew(ACT_ShowUserDetails_PortalUsedetails);
  return (
    <Page
      title={['Trevik Card', 'بطاقة البناء']}
      headline={name ? [`Welcome ${name}`, `مرحبا ${name}`] : undefined}
      next={card === null && <NextStep text={['Apply', 'تقديم']} run={DSS_TrevikLogin_object} />}
    >
      <Card>
        {categories ? (
          <List of={categories} columns={2}>
            {category => (
              <Tile
                picture={<Image source={category.Background_image} look="buildersCardOffers" />}
                title={nameOf(category)}
                run={() => open('TrevikCard.TrevikOfferList_Page', category)}
              />
            )}
          </List>
        ) : (
          <Loading />
        )}
      </Card>
      {card ? <HolderCard of={card} /> : card === null && <Invitation />}
    </Page>
  );
});
