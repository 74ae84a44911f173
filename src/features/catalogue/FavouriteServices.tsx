import '../dashboard/look';
import { ACT_LoadDashBoard_Modified } from '../dashboard/home/loading';
import { FavoriteMainService, type Dashboard } from '../dashboard/model';
import { screen, useSource } from '../../kit';
import { Card, Nothing, Page } from '../../layouts';
import { children } from '../../runtime';
import { FavouriteList, ShareAll } from './FavouriteList';

export default screen(function FavouriteServices(given: Dashboard) {
  const newest = useSource(ACT_LoadDashBoard_Modified);
  const dashboard = newest ?? (children(given, FavoriteMainService).length ? given : undefined); // a guest's comes without
  return (
    <Page title={['Favorite Services', 'تخصيص الخدمات المفضلة']}>
      {dashboard && (
        <Card>
          {dashboard.isFav ? (
            <Nothing
              picture="No_favourites"
              title={['No Favourite Service Available to Customize', 'لا توجد خدمة مفضلة متاحة للتخصيص']}
              text={['Services that you keep as favourites wait for you here.', 'الخدمات التي تحفظها في المفضلة تنتظرك هنا.']}
            />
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
