/*
 * Lets the person pick a point on the map for a request. The picker's bindings move a copy, and
 * the request changes only when Update_Maps_Location accepts the point.
 */
import { screen, useNew } from '../../../kit';
import { PickPlace } from '../../../layouts/PickPlace';
import { bind } from '../../../widgets/widget';
import type { Root } from '../model';
import { pointOf, Update_Maps_Location } from './map';

/** The person moves the map until its pin stands where the problem is. */
export default screen(function ChangeLocation(request: Root) {
  // The search key is copied along with the coordinates, since the picker reads all three from
  // this object.
  const point = useNew(() => pointOf(request));
  return (
    <PickPlace
      title={['Change Location', 'تغيير الموقع']}
      latitude={bind(point, 'Location_X')}
      longitude={bind(point, 'Location_Y')}
      searchKey={bind(point, 'GApiKey')}
      isPicked={request.IsPlaceKnown}
      text={['Ok', 'حفظ']}
      run={here => Update_Maps_Location(point, request, here)}
    />
  );
});
