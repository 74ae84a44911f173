/*
 * Lets a person choose a point by moving the map, then shows the way to it. One TolvarNavigation
 * object is shared: PickPlace is bound to its Lat and Longi, and the button hands the same object
 * to the drive action.
 */
import { part, useSource } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { PickPlace } from '../../../layouts/PickPlace';
import type { Pair } from '../../../runtime';
import { bind } from '../../../widgets/widget';
import { ACT_NavigateFromDraggedLocation, DS_SearchFromMaplocationContext } from './drive';

const title: Pair = ['Tolvar Search', 'بحث Tolvar'];

/** Whoever can't name a place moves the map until the pin stands on it. */
export default part(function PinMap() {
  const point = useSource(DS_SearchFromMaplocationContext);
  // The bindings need an object, so only the heading is drawn until the starting point is there.
  if (!point) return <HeaderLayout title={title} />;
  return (
    <PickPlace
      title={title}
      latitude={bind(point, 'Lat')}
      longitude={bind(point, 'Longi')}
      about={['Move the map until the pin stands on the place.', 'حرك الخريطة حتى تصبح العلامة على المكان.']}
      text={['Drive To Place', 'توجه الى المكان']}
      run={() => ACT_NavigateFromDraggedLocation(point)}
    />
  );
});
