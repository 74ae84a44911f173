/*
 * Offers two ways to store the car's place: the phone's current position at once, or a point
 * chosen on a map that starts from that position. Both handlers live in parking.ts.
 */
import { screen } from '../../kit';
import { Card, Entries, Entry, Page } from '../../layouts';
import { ACT_NavigateToMapForSelectingParkingSpot, ACT_NF_SaveParkingSpotCurrent } from './parking';

/** Keeps where the car stands. */
export default screen(function ParkingHome() {
  // The first entry closes this page after saving; the second leaves it open under the map, whose
  // own save then closes both.
  return (
    <Page title={['Lumeric Park', 'حفظ الموقف']}>
      <Card
        title={['Where is your car?', 'أين سيارتك؟']}
        note={['Keep the place now, and we lead you back to it later.', 'احفظ المكان الآن لنرشدك إليه لاحقًا.']}
      >
        <Entries>
          <Entry
            icon="locate-fixed"
            title={['I am beside it', 'أنا بجانبها']}
            line={['Keeps where you are now', 'يحفظ موقعك الحالي']}
            run={ACT_NF_SaveParkingSpotCurrent}
          />
          <Entry
            icon="map"
            title={['Show it on the map', 'حددها على الخريطة']}
            line={['Drag the map to the right place', 'حرك الخريطة إلى المكان الصحيح']}
            run={ACT_NavigateToMapForSelectingParkingSpot}
          />
        </Entries>
      </Card>
    </Page>
  );
});
