/*
 * Lays out a row of fixed shortcuts and, below it, one group for each entry of listed. A single
 * page object, made when the screen starts, goes to the loaders and to what runs on a tap. Its
 * flags decide whether a group shows its first services or all of them.
 */
import './look';
import { Container, List, part, Row, screen, Tap, Text, useNew, useSource } from '../../kit';
import { Page } from '../../layouts';
import type { Pair, Role } from '../../runtime';
import { Nanoflow_Parvolo } from '../queue/queue';
import { Bulky_waste, clean_Main } from './launchers';
import type { Hide, QZservicesList } from './model';
import {
  QZ247_DynamicFHS,
  QZ247_DynamicWMD,
  QZ247_DynamiEP,
  QZ247_DYnamic_New,
  QZ247_DYnamic_New_Community,
  QZ247_DYnamic_New_PetControl,
} from './opening';
import * as sections from './sections';
import { Service, ServiceCard } from './ServiceCard';
import { ServiceMark } from './ServiceMark';

interface Tile {
  text: Pair;
  /** The service whose mark it bears. */
  service: string;
  run(page: Hide): unknown;
}
/**
 * The service number is also the React key of the tile, so no two tiles may share one.
 */
const tiles: Tile[] = [
  { text: ['Request Cleanliness of main streets', 'طلب \u200b\u200bنظافة الشوارع الرئيسية'], service: '120', run: clean_Main },
  { text: ['Report Bulky Waste Removal Services ', 'تقرير خدمات إزالة النفايات الضخمة'], service: '115', run: Bulky_waste },
  { text: ['Parvolo - Book a  ticket now or Later', 'Parvolo -احجز تذكرة الان أو لاحقاً'], service: '7014', run: Nanoflow_Parvolo },
];

/**
 * How one section gets its services and what a tap on them does. The first ones come as a promise,
 * while the full list is returned at once and so has to find its services already on the device.
 */
interface Listed {
  section: sections.Section;
  first(page: Hide): Promise<QZservicesList[]>;
  all(page: Hide): QZservicesList[];
  tap(service: QZservicesList, page: Hide): Promise<void>;
  roles?: Role[];
}
const people: Role[] = ['User', 'Anonymous', 'QuoravelAdmin'];
const listed: Listed[] = [
  { section: sections.building, first: sections.Get_BuildingServices, all: sections.GET_Buiding_Services, tap: QZ247_DYnamic_New },
  {
    section: sections.safety,
    first: sections.GetFood_Services,
    all: sections.GET_FoodHealthSafety_Services,
    tap: QZ247_DynamicFHS,
    roles: people,
  },
  {
    section: sections.waste,
    first: sections.Get_DrainageWasteManagementServices,
    all: sections.GET_DrainageWM_Services,
    tap: QZ247_DynamicWMD,
    roles: people,
  },
  {
    section: sections.environment,
    first: sections.GET_EnviromentPestServices,
    all: sections.GetEnvironment_PestServices,
    tap: QZ247_DynamiEP,
    roles: people,
  },
  { section: sections.pets, first: sections.GET_PetServices, all: sections.GET_Pet_Services, tap: QZ247_DYnamic_New_PetControl },
  {
    section: sections.community,
    first: sections.GET_CommunityServices,
    all: sections.GET_CommunityDetails_Services,
    tap: QZ247_DYnamic_New_Community,
  },
];

/** All services of the city, section by section. */
export default screen(function Catalogue() {
  // Sections read their flags from this very object, and taps receive it too; a copy handed to
  // either would part the two.
  const page = useNew(sections.ACT_loadMostUsedServices_MOdfified);
  return (
    <Page title={['Individual Services', 'خدمات الأفراد']}>
      <Row look="serviceTiles">
        {tiles.map(({ text, service, run }) => (
          <Tap key={service} look="serviceCategoryCard serviceTile" run={() => run(page)}>
            <ServiceMark of={service} />
            <Text grows={1.15} look="servCategoryName serviceTileName" text={text} />
          </Tap>
        ))}
      </Row>
      {listed.map(each => (
        <Section key={each.section.code} of={each} page={page} />
      ))}
    </Page>
  );
});

/**
 * The section names the field of page that opens it. First and All are separate components, so
 * each calls useSource unconditionally, and opening a section replaces one by the other instead of
 * changing the source within it.
 */
const Section = part(({ of, page }: { of: Listed; page: Hide }) => (
  <Container look="serviceGroup">
    <Text role="heading" look="heading" text={of.section.title} />
    {page[of.section.flag] ? <All of={of} page={page} /> : <First of={of} page={page} />}
  </Container>
));

/**
 * The entry that bears the section's own code stands for the rest of the section. It gets the mark
 * 'more' and a fixed name, but the same tap as the services, so each tap function must be ready
 * for that entry as well.
 */
const First = part(({ of: { section, first, tap, roles }, page }: { of: Listed; page: Hide }) => (
  <List of={useSource(first, page)}>
    {service => {
      const run = () => tap(service, page);
      return service.Unique_Number === section.code ? (
        <ServiceCard id="more" name={['Show more services', 'عرض المزيد من الخدمات']} roles={roles} run={run} />
      ) : (
        <Service of={service} roles={roles} run={run} />
      );
    }}
  </List>
));
/**
 * Nothing here looks for the section's code: an entry that bore it would be drawn as an ordinary
 * service, so the full list has to come without it.
 */
const All = part(({ of: { all, tap, roles }, page }: { of: Listed; page: Hide }) => (
  <List of={useSource(all, page)}>{service => <Service of={service} roles={roles} run={() => tap(service, page)} />}</List>
));
