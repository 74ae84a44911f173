/*
 * Shows the stored place of the car on a small map, with a route back to it as the next step and a
 * button that forgets it. The spot is the one that ACT_NF_navigateToParkingSpot fetched. Routing
 * and removal go through parking.ts; removal asks first and then closes this page.
 */
import { Button, screen } from '../../kit';
import { Card, NextStep, Page } from '../../layouts';
import { say } from '../../runtime';
import { CityMap } from '../../widgets/map/CityMap';
import { regionAround } from '../../widgets/map/region';
import type { Location } from './model';
import { ACT_RemoveParkingSpot, Navigate_ToLocation } from './parking';

/** The place that was kept, and the way back to it. */
export default screen(function ParkingSpot(spot: Location) {
  // Location keeps its coordinates as text, while the map is given numbers: '25.2365' becomes
  // 25.2365.
  const position = { latitude: Number(spot.Lat), longitude: Number(spot.Lgn) };
  return (
    <Page
      title={['Lumeric Park', ' حفظ الموقف']}
      next={<NextStep text={['Take me to my car', 'أرشدني إلى سيارتي']} run={() => Navigate_ToLocation(spot)} />}
    >
      <Card title={['Your car is here', 'سيارتك هنا']}>
        <CityMap
          region={regionAround(position, 0.006)}
          places={[{ ...position, key: 'car', title: say(['Your car', 'سيارتك']) }]}
          style={{ height: 260, borderRadius: 14, marginVertical: 8 }}
        />
        <Button look="btnSecondary" text={['Forget this place', 'حذف موقع السيارة']} run={ACT_RemoveParkingSpot} />
      </Card>
    </Page>
  );
});
