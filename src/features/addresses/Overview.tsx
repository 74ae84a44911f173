/*
 * Shows the spot where the person is on a map, with three entries below it that lead to the
 * search, the movable map and the favourites. The position comes in as the page's object, and
 * placeHere turns it into the DrawPlot that PlaceMap needs.
 */
import { screen, useSource } from '../../kit';
import { Entry } from '../../layouts';
import { HeaderLayout } from '../../layouts/HeaderLayout';
import type { Geolocation } from '../../common/model';
import type { Pair } from '../../runtime';
import { placeHere } from './entry';
import { ACT_CheckLoginForAddToFavorites } from './favourites';
import { PlaceMap } from './places/PlaceMap';
import { ACT_ShowDraggableMap, DS_TolvarSearchContext } from './search';

const title: Pair = ['Tolvar Overview', 'نظرة عامة على Tolvar'];

/** Where the person is, and every way to another place. */
export default screen(function Overview(here: Geolocation) {
  const place = useSource(placeHere, here);
  // Until there is a place, the heading alone is drawn, as PlaceMap reads fields of it at once.
  if (!place) return <HeaderLayout title={title} />;
  return (
    <PlaceMap latitudeFirst isHere of={place} title={title}>
      <Entry icon="search" title={['Search by number, name or address', 'بحث بالرقم أو الاسم أو العنوان']} run={DS_TolvarSearchContext} />
      <Entry icon="map-pinned" title={['Search on the map', 'بحث على الخريطة']} run={ACT_ShowDraggableMap} />
      <Entry icon="star" title={['Favourites', 'المفضلة']} run={ACT_CheckLoginForAddToFavorites} />
    </PlaceMap>
  );
});
