import '../dashboard/look';
import type { Dashboard } from '../dashboard/model';
import { Container, screen, Text } from '../../kit';
import { HeaderLayout } from '../../layouts/HeaderLayout';
import { FavouriteList, ShareAll } from './FavouriteList';

export default screen(function FavouriteServices(dashboard: Dashboard) {
  return (
    <HeaderLayout title={['Favorite Services', 'تخصيص الخدمات المفضلة']}>
      <Container look="personalPage">
        <Container look="innerCard">
          <FavouriteList of={dashboard} empty={null} />
          {dashboard.isFav ? (
            <Text look="noFavourites" text={['No Favourite Service Available to Customize', 'لا توجد خدمة مفضلة متاحة للتخصيص']} />
          ) : (
            <ShareAll />
          )}
        </Container>
      </Container>
    </HeaderLayout>
  );
});
