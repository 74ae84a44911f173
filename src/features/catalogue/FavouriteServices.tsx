import '../dashboard/look';
import type { Dashboard } from '../dashboard/model';
import { screen, useSource } from '../../kit';
import { Card, Nothing, Page } from '../../layouts';
import { FavouriteList, ShareAll } from './FavouriteList';
import { withFavourites } from './favourites';

export default screen(function FavouriteServices(given: Dashboard) {
  const dashboard = useSource(withFavourites, given);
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
