import { screen } from '../../kit';
import { HeaderLayout } from '../../layouts/HeaderLayout';
import { say } from '../../runtime';
import { look } from '../../theme';
import { QzBlankWidgetTwo } from '../../widgets/QzBlankWidgetTwo';
import { act, bind } from '../../widgets/widget';
import type { Location } from './model';
import { ACT_NF_SaveParkingSpotCustom } from './parking';

/** The car's place is picked on the map. */
export default screen(function ParkingMap(spot: Location) {
  return (
    <HeaderLayout title={['Lumeric Park', 'حفظ الموقف']} scroll="none">
      {spot.Lat && (
        <QzBlankWidgetTwo
          latitude={bind(spot, 'Lat')}
          longitude={bind(spot, 'Lgn')}
          imageURL={{ value: 'Map_pin' }}
          mapType="standard"
          provider="google"
          btnText={say(['MAP', ' حفظ الموقف'])}
          onClick={act(here => ACT_NF_SaveParkingSpotCustom(spot, here))}
          style={[look('tolvarLocation')]}
        />
      )}
    </HeaderLayout>
  );
});
