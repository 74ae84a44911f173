/*
 * Lets the person move the map to the car's place and saves the result through parking.ts.
 */
import { screen } from '../../kit';
import { PickPlace } from '../../layouts/PickPlace';
import { bind } from '../../widgets/widget';
import type { Location } from './model';
import { ACT_NF_SaveParkingSpotCustom } from './parking';

/** The car's place is picked on the map. */
export default screen(function ParkingMap(spot: Location) {
  // Both coordinates are bound to the spot itself, because the save reads Lat and Lgn from it when
  // pressed.
  return (
    <PickPlace
      title={['Lumeric Park', 'حفظ الموقف']}
      latitude={bind(spot, 'Lat')}
      longitude={bind(spot, 'Lgn')}
      text={['MAP', ' حفظ الموقف']}
      run={here => ACT_NF_SaveParkingSpotCustom(spot, here)}
    />
  );
});
