/*
 * Shows the places where a pet can be registered and opens the one that is picked. The
 * AddressDetail object works in both directions: it brings in the three service addresses, and its
 * other fields receive the chosen place. A press then hands the same object to Act_ShowMapAddress,
 * whose screen reads the choice from it. AllURL, PetURL and ClinicURL must therefore be filled
 * before this screen opens, as showMap does.
 */
import { screen } from '../../../kit';
import { MapPage } from '../../../layouts/MapPage';
import { say } from '../../../runtime';
import { look } from '../../../theme';
import { QZPimzoMap } from '../../../widgets/QZPimzoMap';
import { toAction, bind } from '../../../widgets/widget';
import { Act_ShowMapAddress } from './map';
import type { AddressDetail } from './model';

/** Where a pet can be registered: the city's clinics and pet shops. */
export default screen(function ClinicsMap(outlet: AddressDetail) {
  // The fields are bound rather than passed as plain values, since the widget has to write the
  // choice into them. That must happen before onClick runs, or the next screen would show the
  // place chosen before.
  return (
    <MapPage title={['Nearest Center', 'أقرب مركز']}>
      <QZPimzoMap
        allServiceURL={bind(outlet, 'AllURL')}
        petServiceURL={bind(outlet, 'PetURL')}
        clinicsServiceURL={bind(outlet, 'ClinicURL')}
        mapLocale={say(['EN', 'AE'])}
        mapType="standard"
        provider="google"
        imageURL={{ value: 'Call' }}
        onClick={toAction(() => Act_ShowMapAddress(outlet))}
        orgID={bind(outlet, 'AddressId')}
        orgTitle={bind(outlet, 'Title')}
        orgTitleAr={bind(outlet, 'TitleAr')}
        orgEmail={bind(outlet, 'Email')}
        orgWeekdayStartTime={bind(outlet, 'StartTime')}
        orgWeekdayEndTime={bind(outlet, 'EndTime')}
        phoneNumber={bind(outlet, 'PhoneNumber')}
        secondaryPhoneNumber={bind(outlet, 'SecondaryNumber')}
        address={bind(outlet, 'Address1')}
        addressTwo={bind(outlet, 'Address2')}
        latitude={bind(outlet, 'Latitude')}
        longitude={bind(outlet, 'Longitude')}
        allOption={say(['All', 'الكل'])}
        petOption={say(['Pet Shops', 'حيوانات أليفة'])}
        clinicOption={say(['Clinics', 'عيادة'])}
        varnoText={say(['Varno', 'فارنو'])}
        hourText={say(['Hours', 'ساعات'])}
        moreDetailText={say(['More Details', 'المزيد من التفاصيل'])}
        serviceError={say(['Service not reachable, try again later', 'تعذر الوصول إلى الخدمة، يرجى المحاولة لاحقًا'])}
        style={[look('wholeMap')]}
      />
    </MapPage>
  );
});
