/*
 * Shows the favourites with a row for sharing, or a way to all services where there are none. It
 * can start with the dashboard handed to it and changes to the newly loaded one once that arrives.
 */
import '../dashboard/look';
import { ACT_LoadDashBoard_Modified } from '../dashboard/home/loading';
import { FavoriteMainService, type Dashboard } from '../dashboard/model';
import { Button, screen, useSource } from '../../kit';
import { Card, EmptyState, Page } from '../../layouts';
import { children, open } from '../../runtime';
import { FavouriteList, howToKeep, ShareAll } from './FavouriteList';

export default screen(function FavouriteServices(given: Dashboard) {
  const newest = useSource(ACT_LoadDashBoard_Modified);
  const dashboard = newest ?? (children(given, FavoriteMainService).length ? given : undefined); // a guest's comes without
  // A true isFav selects the empty state, whatever its name suggests. The list therefore needs no
  // text of its own for being empty.
  return (
    <Page title={['Favorite Services', 'تخصيص الخدمات المفضلة']}>
      {dashboard && (
        <Card>
          {dashboard.isFav ? (
            <EmptyState
              picture="No_favourites"
              title={['No Favourite Service Available to Customize', 'لا توجد خدمة مفضلة متاحة للتخصيص']}
              text={howToKeep}
            >
              <Button look="btnSecondary" text={['All services', 'جميع الخدمات']} run={() => open('QZ_24_7_Main.QZServices_Home')} />
            </EmptyState>
          ) : (
            <>
              <FavouriteList of={dashboard} empty={null} />
              <ShareAll />
            </>
          )}
        </Card>
      )}
    </Page>
  );
});
