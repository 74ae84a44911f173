/*
 * Draws the favourites of a dashboard as tiles, and apart from them a row that shares the app. The
 * list loads its entries for the dashboard it is given and leaves it to the caller what stands
 * there when it is empty. A tap passes the favourite on to ACT_QZServices_Favourites.
 */
import type { ReactNode } from 'react';
import { ACT_ShareApp } from '../dashboard/introduction/storePage';
import type { Dashboard, FavouriteSubServices } from '../dashboard/model';
import { GET_SubFavourites } from '../dashboard/home/lists';
import { Icon, List, part, Row, screen, Tap, Text, useSource } from '../../kit';
import { Tile } from '../../layouts/Tile';
import { say, type Pair } from '../../runtime';
import { look } from '../../theme';
import { ACT_QZServices_Favourites } from './favourites';
import { ServiceMark } from './ServiceMark';

/** Stands where no favourites are. */
export const howToKeep: Pair = [
  'Tap the heart on the page of a service, and it waits for you here.',
  'اضغط على القلب في صفحة الخدمة لتجدها هنا.',
];

/** The services that a person keeps as favourites, three to a row. */
export const FavouriteList = part(({ of, empty }: { of: Dashboard; empty: ReactNode }) => {
  const favourites = useSource(GET_SubFavourites, of);
  return (
    <List of={favourites} columns={3} page={35} empty={empty}>
      {favourite => <Favourite of={favourite} />}
    </List>
  );
});

const Favourite = screen(function Favourite(favourite: FavouriteSubServices) {
  return (
    <Tile
      picture={<ServiceMark of={favourite.Unique_Number} />}
      title={say([favourite.NameEn, favourite.NameAr])}
      run={() => ACT_QZServices_Favourites(favourite)}
    />
  );
});

/**
 * Icon takes a colour here and not a look, so the colour is read from shareAll. That look must
 * keep an icon colour: the cast stops the compiler from noticing if it goes.
 */
export const ShareAll = part(() => (
  <Tap look="shareAll" run={ACT_ShareApp}>
    <Row look="shareAllLine">
      <Text look="shareText" text={['Share All', 'مشاركة الكل']} />
      <Icon name="share-2" size={18} color={look('shareAll').icon?.color as string} />
    </Row>
  </Tap>
));
