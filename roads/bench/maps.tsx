import { registerRootComponent } from 'expo';
import { Container, part, screen, Text } from '../../src/kit';
import { HeaderLayout } from '../../src/layouts/HeaderLayout';
import { create, domain, language, open, say, secret, setting, text } from '../../src/runtime';
import { App } from '../../src/start/App';
import { screens } from '../../src/start/screens';
import { GooogleWebNavigateMap } from '../../src/widgets/GooogleWebNavigateMap';
import { JyxMapWidget } from '../../src/widgets/JyxMapWidget';
import { QzBlankWidgetTwo } from '../../src/widgets/QzBlankWidgetTwo';
import { QzLumericParkNavigator } from '../../src/widgets/QzLumericParkNavigator';
import { LUMERINC_PARK_MAP } from '../../src/widgets/QzLumericParkNavigator/areas';
import { QzMapPlotting } from '../../src/widgets/QzMapPlotting';
import { QzMapPolygon } from '../../src/widgets/QzMapPolygon';
import { QzNearestLocation } from '../../src/widgets/QzNearestLocation';
import { QZPimzoMap } from '../../src/widgets/QZPimzoMap';
import { act, bind } from '../../src/widgets/widget';

// The app, and in it each map widget on a screen of its own; a walk opens one with show('Pets').

class Found extends domain('Bench.Found') {
  Latitude = '25.264601';
  Longitude = '55.311586';
  ToLatitude = text;
  ToLongitude = text;
  Title = text;
  Address = text;
  AddressTwo = text;
  Phone = text;
  Key = secret(text);
  Runs = 0;
  All = '/pet-services/petOrganization';
  Shops = '/pet-services/petOrganization?type=Pet_stores';
  Clinics = '/pet-services/petOrganization?type=Veterinary_clinics';
  Shape = '25.264455,55.311406,25.264832,55.311761,25.264476,55.3123,25.264099,55.311945,25.264455,55.311406';
  Point = '25.264467,55.311853';
  Number = '24602 79549';
  Nearby = '/maps/api/place/nearbysearch/json?rankby=distance&keyword=service%20centre&key=bench&location=25.2646,55.3116';
}
const found = create(Found, { Key: 'bench' });
const counted = act(() => void (found.Runs += 1));
Object.assign(window, { found });

const Outputs = part(() => (
  <Container>
    <Text text={`runs ${found.Runs}, at ${found.Latitude} ${found.Longitude}, to ${found.ToLatitude} ${found.ToLongitude}, ${found.Title}, ${found.Address}, ${found.AddressTwo}, ${found.Phone}`} />
  </Container>
));

const texts = () => ({
  serviceError: say(['Service not reachable, try again later', 'لا يمكن الوصول للخدمة حالياً ، حاول مرة أخرى في وقت لاحق']),
  serviceEmptyRecord: say(['No record found', 'لا يوجد سجلات']),
  locationData: say(['Location Data Not Available, try again later', 'بيانات الموقع غير متوفرة ، حاول مرة أخرى في وقت لاحق']),
  provider: 'google',
  mapType: 'standard' as const,
});
const destination = () => ({ destinationLatitude: bind(found, 'ToLatitude'), destinationLongitude: bind(found, 'ToLongitude'), onClick: counted });
const here = () => ({ latitude: bind(found, 'Latitude'), longitude: bind(found, 'Longitude') });

const Pets = screen(() => (
  <HeaderLayout title={['Nearest Center', 'أقرب مركز']}>
    <QZPimzoMap
      allServiceURL={bind(found, 'All')}
      petServiceURL={bind(found, 'Shops')}
      clinicsServiceURL={bind(found, 'Clinics')}
      mapLocale={say(['EN', 'AE'])}
      allOption={say(['All', 'الكل'])}
      petOption={say(['Pet Shops', 'حيوان أليف'])}
      clinicOption={say(['Clinics', 'عيادة'])}
      varnoText={say(['Varno', 'فارنو'])}
      hourText={say(['Hours', 'ساعات'])}
      moreDetailText={say(['More Details', 'المزيد من التفاصيل'])}
      imageURL={{ value: 'Call' }}
      onClick={counted}
      orgTitle={bind(found, 'Title')}
      address={bind(found, 'Address')}
      addressTwo={bind(found, 'AddressTwo')}
      phoneNumber={bind(found, 'Phone')}
      {...texts()}
    />
    <Outputs />
  </HeaderLayout>
));

const Plot = screen(() => (
  <HeaderLayout title={['Place Details', 'تفاصيل المكان']}>
    <QzMapPlotting
      polygon={bind(found, 'Shape')}
      initialMarker={bind(found, 'Point')}
      markerTitle={bind(found, 'Number')}
      reverseMode={false}
      strokeColor="#c7261ae0"
      imageURL={{ value: 'Tolvar_plate' }}
      {...destination()}
      {...texts()}
      style={[{ container: { height: 420 } }]}
    />
    <Outputs />
  </HeaderLayout>
));
const Outline = screen(() => (
  <HeaderLayout title={['Place Details', 'تفاصيل المكان']}>
    <QzMapPolygon polygon={bind(found, 'Shape')} reverseMode={false} strokeColor="#c7261ae0" {...texts()} style={[{ container: { height: 420 } }]} />
  </HeaderLayout>
));
const Centres = screen(() => (
  <HeaderLayout title={['Nearest Center', 'أقرب مركز']}>
    <QzNearestLocation googleApiURL={`${found.Nearby}&language=${language.code}`} {...here()} {...destination()} {...texts()} />
    <Outputs />
  </HeaderLayout>
));
const Directions = screen(() => {
  const way = '25.3182550000,55.3475740000/25.2365000000,55.4715000000';
  return (
    <HeaderLayout title={['Navigation', 'التنقل']}>
      <GooogleWebNavigateMap
        url={found.Title === 'broken' ? '/maps/dir/nowhere/there' : `${setting('CommonModule.GoogleMapURL')}/dir/${way}?hl=${language.code}`}
        urlNavigate={`${setting('CommonModule.GoogleMapURL')}?saddr=25.318255,55.347574&daddr=25.2365,55.4715`}
        errorMessage={say(['An error occurred, please try again later', 'حدث خطأ، يرجى المحاولة لاحقاً'])}
      />
    </HeaderLayout>
  );
});
const Picker = screen(() => (
  <HeaderLayout title={['Change Location', 'تغيير الموقع']}>
    <JyxMapWidget {...here()} ApiKey={bind(found, 'Key')} mapLanguage={language.code} imageURL={{ value: 'Map_pin' }} btnText={say(['Ok', 'حفظ'])} onClick={counted} />
    <Outputs />
  </HeaderLayout>
));
const Drag = screen(() => (
  <HeaderLayout title={['Lumeric Park', 'حفظ الموقف']}>
    <QzBlankWidgetTwo {...here()} imageURL={{ value: 'Map_pin' }} btnText={say(['MAP', ' حفظ الموقف'])} onClick={counted} provider="google" mapType="standard" />
    <Outputs />
  </HeaderLayout>
));
const Park = screen(() => (
  <HeaderLayout title={['Lumeric Park', 'الحديقة Lumeric']}>
    <QzLumericParkNavigator
      mapLocale={language.code}
      imageURL={{ value: 'Lumeric_park_plan' }}
      selectedID={{ value: '8' }}
      mapPlaceholder={{ value: say(['Select a place', 'اختر مكاناً']) }}
      firstBtn={say(['Gate 1', 'بوابة 1'])}
      secondBtn={say(['Gate 2', 'بوابة 2'])}
      onClickBtnOne={counted}
      onClickBtnTwo={counted}
      {...Object.fromEntries(LUMERINC_PARK_MAP.map(({ overlay }) => [overlay, { value: overlay }]))}
    />
    <Outputs />
  </HeaderLayout>
));

const bench = { Pets, Plot, Outline, Centres, Directions, Picker, Drag, Park };
Object.assign(screens, Object.fromEntries(Object.entries(bench).map(([name, made]) => [name, async () => ({ default: made })])));
Object.assign(window, { show: open });
registerRootComponent(App);
