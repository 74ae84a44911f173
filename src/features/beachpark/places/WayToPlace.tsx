import { screen } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { say } from '../../../runtime';
import { GooogleWebNavigateMap } from '../../../widgets/GooogleWebNavigateMap';
import { routeLinks } from './directions';
import type { ByLocation_JsonObject } from './model';

/** The way to a place, on the page of the city's maps. */
export default screen(function WayToPlace(target: ByLocation_JsonObject) {
  return (
    <HeaderLayout title={['Navigation', 'التنقل']} scroll="none">
      <GooogleWebNavigateMap {...routeLinks(target, say(['en', 'ar']))} />
    </HeaderLayout>
  );
});
