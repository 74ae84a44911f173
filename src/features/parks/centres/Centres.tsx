/*
 * Puts the map widget over one NearestCenter object. The positions go in by bind, with the search
 * and a field's name, rather than as plain texts, and the tap handler passes the same search on.
 * The next screen reads the destination from that object, so it must not be replaced by a copy on
 * the way.
 */
import { screen } from '../../../kit';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import { say } from '../../../runtime';
import { QzNearestLocation } from '../../../widgets/QzNearestLocation';
import { toAction, bind } from '../../../widgets/widget';
import type { NearestCenter } from './model';
import { Nanoflow_CurrentLocation } from './nearest';

/** The service centres around a person; a tap on one leads the way. */
export default screen(function Centres(search: NearestCenter) {
  // All three are texts, so the check below is for missing or empty ones: a latitude of zero comes
  // as "0", which counts as true and still shows the map.
  const { URLForWidget, latitudeNearestCenter, longitudeNearestCenter } = search;
  return (
    <HeaderLayout title={['Nearest Center', 'أقرب مركز']} scroll="none">
      {URLForWidget && latitudeNearestCenter && longitudeNearestCenter && (
        <QzNearestLocation
          googleApiURL={URLForWidget}
          latitude={bind(search, 'latitudeNearestCenter')}
          longitude={bind(search, 'longitudeNearestCenter')}
          destinationLatitude={bind(search, 'destLat')}
          destinationLongitude={bind(search, 'destLong')}
          onClick={toAction(() => Nanoflow_CurrentLocation(search))}
          mapType="standard"
          provider="google"
          serviceError={say(['Service not reachable, try again later', 'تعذر الوصول إلى الخدمة، يرجى المحاولة لاحقًا'])}
          serviceEmptyRecord={say(['No record found', 'لا توجد مراكز'])}
          locationData={say(['Location Data Not Available, try again later', 'الموقع غير متوفر، يرجى المحاولة لاحقًا'])}
        />
      )}
    </HeaderLayout>
  );
});
