/*
 * Puts each map widget on a screen of its own, with points, outlines and service paths taken from
 * `given`. The small functions at the top build groups of properties that the screens spread into
 * their widgets; being functions, they make bindings and texts afresh at each render. The screens
 * share the same position and destination fields, so a place written on one is where another
 * begins.
 */
import { Button, Container, screen } from '../../src/kit';
import { Page } from '../../src/layouts';
import { HeaderLayout } from '../../src/layouts/HeaderLayout';
import { language, say, setting } from '../../src/runtime';
import { look } from '../../src/theme';
import { GooogleWebNavigateMap } from '../../src/widgets/GooogleWebNavigateMap';
import { JyxMapWidget } from '../../src/widgets/JyxMapWidget';
import { QzBlankWidgetTwo } from '../../src/widgets/QzBlankWidgetTwo';
import { QzLumericParkNavigator } from '../../src/widgets/QzLumericParkNavigator';
import { LUMERINC_PARK_MAP } from '../../src/widgets/QzLumericParkNavigator/areas';
import { QzMapPlotting } from '../../src/widgets/QzMapPlotting';
import { QzMapPolygon } from '../../src/widgets/QzMapPolygon';
import { QzNearestLocation } from '../../src/widgets/QzNearestLocation';
import { QZPimzoMap } from '../../src/widgets/QZPimzoMap';
import { bind } from '../../src/widgets/widget';
import { counted, given, texts } from './given';

/**
 * `as const` keeps `mapType` at the literal type 'standard'; without it the type would widen to
 * string. Screens spread this last, so a property added here would override one of the same name
 * set on the widget.
 */
const map = () => ({
  ...texts(),
  locationData: say(['Location Data Not Available, try again later', 'بيانات الموقع غير متوفرة ، حاول مرة أخرى في وقت لاحق']),
  provider: 'google',
  mapType: 'standard' as const,
});
const position = () => ({ latitude: bind(given, 'Latitude'), longitude: bind(given, 'Longitude') });
/**
 * Kept in fields apart from `position`, so a chosen destination does not overwrite the starting
 * point. It brings `onClick` along, so a screen that spreads it needs no click action of its own.
 */
const destination = () => ({
  destinationLatitude: bind(given, 'ToLatitude'),
  destinationLongitude: bind(given, 'ToLongitude'),
  onClick: counted,
});

/**
 * The three addresses share one path; Shops and Clinics narrow it with a `type` query, while All
 * has none. The locale passed for Arabic is the region code AE, not the language code that other
 * maps here receive.
 */
export const Pets = screen(() => (
  <HeaderLayout scroll="none" title={['Nearest Center', 'أقرب مركز']}>
    <QZPimzoMap
      allServiceURL={bind(given, 'All')}
      petServiceURL={bind(given, 'Shops')}
      clinicsServiceURL={bind(given, 'Clinics')}
      mapLocale={say(['EN', 'AE'])}
      allOption={say(['All', 'الكل'])}
      petOption={say(['Pet Shops', 'حيوانات أليفة'])}
      clinicOption={say(['Clinics', 'عيادة'])}
      varnoText={say(['Varno', 'فارنو'])}
      hourText={say(['Hours', 'ساعات'])}
      moreDetailText={say(['More Details', 'المزيد من التفاصيل'])}
      imageURL={{ value: 'Call' }}
      onClick={counted}
      orgTitle={bind(given, 'Title')}
      phoneNumber={bind(given, 'Phone')}
      {...map()}
    />
  </HeaderLayout>
));

/**
 * The button runs the same `counted` action as the widget's own click, so `given.Runs` tells that
 * one of them ran but not which.
 */
export const Plot = screen(() => (
  <Page title={['Place Details', 'تفاصيل المكان']}>
    <QzMapPlotting
      polygon={bind(given, 'Shape')}
      initialMarker={bind(given, 'Point')}
      markerTitle={bind(given, 'Number')}
      reverseMode={false}
      strokeColor="#c7261ae0"
      imageURL={{ value: 'Tolvar_plate' }}
      {...destination()}
      {...map()}
    />
    <Button text={['Drive To Place', 'توجه الى المكان']} run={here => counted.execute(here)} />
  </Page>
));
export const Outline = screen(() => (
  <HeaderLayout scroll="none" title={['Place Details', 'تفاصيل المكان']}>
    <QzMapPolygon polygon={bind(given, 'Shape')} reverseMode={false} strokeColor="#c7261ae0" {...map()} />
  </HeaderLayout>
));
/**
 * The search address carries its own fixed location, 25.2646,55.3116, which is the starting
 * position rounded. It does not follow `given`, so moving Latitude and Longitude leaves the search
 * where it was. The language is read at render.
 */
export const Centres = screen(() => (
  <HeaderLayout scroll="none" title={['Nearest Center', 'أقرب مركز']}>
    <QzNearestLocation
      googleApiURL={`/maps/api/place/nearbysearch/json?rankby=distance&keyword=service%20centre&key=bench&location=25.2646,55.3116&language=${language.code}`}
      {...position()}
      {...destination()}
      {...map()}
    />
  </HeaderLayout>
));
/**
 * Both addresses name the same two points and must change together: one puts them in the path,
 * padded with zeros, and the other in `saddr` and `daddr`. Only the first carries the language.
 */
export const Directions = screen(() => (
  <HeaderLayout scroll="none" title={['Navigation', 'التنقل']}>
    <GooogleWebNavigateMap
      url={`${setting('CommonModule.GoogleMapURL')}/dir/25.3182550000,55.3475740000/25.2365000000,55.4715000000?hl=${language.code}`}
      urlNavigate={`${setting('CommonModule.GoogleMapURL')}?saddr=25.318255,55.347574&daddr=25.2365,55.4715`}
    />
  </HeaderLayout>
));
/**
 * The position is bound to Latitude and Longitude, the fields that SamplePick in parts.tsx also
 * uses, and Key is shared with it as well.
 */
export const Picker = screen(() => (
  <HeaderLayout title={['Change Location', 'تغيير الموقع']}>
    <Container look="MapContainer">
      <JyxMapWidget
        {...position()}
        ApiKey={bind(given, 'Key')}
        mapLanguage={language.code}
        imageURL={{ value: 'Map_pin' }}
        btnText={say(['Ok', 'حفظ'])}
        onClick={counted}
        style={[look('mapHeight')]}
      />
    </Container>
  </HeaderLayout>
));
/**
 * Spells out `provider` and `mapType` instead of spreading `map()`, and so gets none of the
 * service messages.
 */
export const Drag = screen(() => (
  <HeaderLayout scroll="none" title={['Lumeric Park', 'حفظ الموقف']}>
    <QzBlankWidgetTwo
      {...position()}
      imageURL={{ value: 'Map_pin' }}
      btnText={say(['MAP', ' حفظ الموقف'])}
      onClick={counted}
      provider="google"
      mapType="standard"
      style={[look('tolvarLocation')]}
    />
  </HeaderLayout>
));
/**
 * Every overlay named in the area list becomes a property of that name whose value is the name
 * again: an overlay "A" would arrive as A={{ value: 'A' }}. They are spread last, so an overlay
 * must not share a name with a property above. Both gates raise the same count.
 */
export const Park = screen(() => (
  <HeaderLayout scroll="none" title={['Lumeric Park', 'حديقة لوميريك']}>
    <QzLumericParkNavigator
      mapLocale={language.code}
      imageURL={{ value: 'Lumeric_park_plan' }}
      selectedID={{ value: '8' }}
      mapPlaceholder={{ value: say(['Select a place', 'اختر مكانًا']) }}
      firstBtn={say(['Gate 1', 'بوابة 1'])}
      secondBtn={say(['Gate 2', 'بوابة 2'])}
      onClickBtnOne={counted}
      onClickBtnTwo={counted}
      {...Object.fromEntries(LUMERINC_PARK_MAP.map(({ overlay }) => [overlay, { value: overlay }]))}
    />
  </HeaderLayout>
));
