/*
 * Lets the person pick the shop's place on a map. The picker is bound to a separate point made
 * from the report, and Food_Update_Maps_Location gets both the point and the report once the
 * person confirms. A StoreLocation already filled in marks the place as picked.
 */
import { screen, useNew } from '../../../kit';
import { PickPlace } from '../../../layouts/PickPlace';
import { bind } from '../../../widgets/widget';
import type { FoodReport } from './model';
import { Food_Update_Maps_Location, pointOf } from './place';

/** The person moves the map until its pin stands where the shop is. */
export default screen(function ChangeLocation(report: FoodReport) {
  const point = useNew(() => pointOf(report));
  return (
    <PickPlace
      title={['Change Location', 'تغيير الموقع']}
      latitude={bind(point, 'Location_X')}
      longitude={bind(point, 'Location_Y')}
      searchKey={bind(point, 'GApiKey')}
      isPicked={!!report.StoreLocation}
      text={['Ok', 'نعم']}
      run={here => Food_Update_Maps_Location(point, report, here)}
    />
  );
});
