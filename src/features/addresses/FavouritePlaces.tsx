/*
 * Lists the favourites, each with a way to open it and a bin to remove it. ShowContent decides
 * whether Places is there at all: ACT_RemoveFromFav lowers it during a removal and raises it
 * afterwards, so the list is taken away and built again.
 */
import { Bin, Button, part, screen, useSource } from '../../kit';
import { Card, EmptyState, Entries, Page } from '../../layouts';
import { AddressRow } from './AddressRow';
import { ACT_GetFavorites, ACT_RemoveFromFav, ACT_SearchFromFavorites } from './favourites';
import type { Fav_Info } from './model';
import { DS_TolvarSearchContext } from './search';

/** The places that a person keeps. */
export default screen((info: Fav_Info) => (
  <Page title={['Favorite', 'المفضلة']}>
    <Card title={['Favorites List', 'قائمة المفضلة']}>{info.ShowContent && <Places of={info} />}</Card>
  </Page>
));

/**
 * The info object is handed down only for the bin, whose action has to switch the flag on the
 * page's own object.
 */
const Places = part(({ of: info }: { of: Fav_Info }) => (
  <Entries of={useSource(ACT_GetFavorites)} empty={<None />}>
    {favourite => (
      <AddressRow of={favourite} emirate={favourite.Emirates} run={() => ACT_SearchFromFavorites(favourite)}>
        <Bin label={['Remove', 'إزالة']} run={() => ACT_RemoveFromFav(favourite, info)} />
      </AddressRow>
    )}
  </Entries>
));

const None = () => (
  <EmptyState
    picture="Nothing_found"
    title={['No favourites yet', 'لا توجد أماكن مفضلة']}
    text={['Search for a place and tap its star.', 'ابحث عن مكان ثم اضغط على النجمة.']}
  >
    <Button look="btnSecondary" text={['Search', 'بحث']} run={DS_TolvarSearchContext} />
  </EmptyState>
);
