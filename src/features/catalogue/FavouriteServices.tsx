import '../dashboard/look';
import type { Dashboard } from '../dashboard/model';
import { Container, screen, Text, useSource } from '../../kit';
import { HeaderLayout } from '../../layouts/HeaderLayout';
import { FavouriteList, ShareAll } from './FavouriteList';
import { withFavourites } from './favourites';

export default screen(function FavouriteServices(given: Dashboard) {
  const dashboard = useSource(withFavourites, given);
  return (
    <HeaderLayout title={['Favorite Services', 'تخصيص الخدمات المفضلة']}>
      <Container look="personalPage">
        {dashboard && (
          <Container look="innerCard">
            <FavouriteList of={dashboard} empty={null} />
            {dashboard.isFav ? (
              <Text look="noFavourites" text={['No Favourite Service Available to Customize', 'لا توجد خدمة مفضلة متاحة للتخصيص']} />
            ) : (
              <ShareAll />
            )}
          </Container>
        )}
      </Container>
    </HeaderLayout>
  );
});
