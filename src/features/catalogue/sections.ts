import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { children, create, type Pair } from '../../runtime';
import type { Links } from '../../runtime/objects/fields';
import { catalogue, serviceNumbered, servicesIn } from './entries';
import { headedPage, titles } from './headers';
import { QZservicesList, type Hide } from './model';

/** One section of the catalogue: a few services at first, and all of its categories once it is opened. */
export interface Section {
  title: Pair;
  categories: readonly string[];
  /** Those that it shows at first, all of one category. */
  first: readonly string[];
  /** The row that opens the section carries this in place of a service's number. */
  code: string;
  /** Whether a page shows it opened. */
  flag: { [Key in keyof Hide & string]: Hide[Key] extends boolean ? Key : never }[keyof Hide & string];
  link: { [Key in keyof QZservicesList & string]: QZservicesList[Key] extends Links<Hide> ? Key : never }[keyof QZservicesList & string];
}

export const building: Section = {
  title: titles.building,
  categories: ['7'],
  first: ['110', '112', '113', '114', '116'],
  code: 'MS_Building',
  flag: 'Hide_Services_building',
  link: 'QZservicesList_Hide_Buildings',
};
export const safety: Section = {
  title: titles.safety,
  categories: ['5', '8'],
  first: ['7011', '7010', '203', '201', '200'],
  code: 'FH_Safety',
  flag: 'Hide_Safety_services',
  link: 'QZservicesList_Hide_FoodHSafety',
};
export const waste: Section = {
  title: titles.waste,
  categories: ['4', '3'],
  first: ['168', '171', '172', '197', '120'],
  code: 'WM_Drainage',
  flag: 'Hide_waste_services',
  link: 'QZservicesListWasteDrainage_Hide',
};
export const environment: Section = {
  title: titles.environment,
  categories: ['6', '1'],
  first: ['102', '108', '125', '129', '132'],
  code: 'EP_Pest',
  flag: 'Hide_env_services',
  link: 'QZservicesListEnvironment_Hide',
};
export const pets: Section = {
  title: titles.pets,
  categories: ['2'],
  first: ['103', '104', '139', '186', '187'],
  code: 'PETS',
  flag: 'Hide_Pets_Services',
  link: 'QZservicesList_Hide_Pets',
};
export const community: Section = {
  title: titles.community,
  categories: ['11', '12'],
  first: ['135', '136', '137', '144', '150'],
  code: 'COM',
  flag: 'Hide_Community_Services',
  link: 'QZservicesList_Hide_Community',
};

/** The page of the whole catalogue, every section closed. */
export function ACT_loadMostUsedServices_MOdfified() {
  SUB_SetScreenName_Firebase('Services', 'Services', 'Services');
  return headedPage();
}

/** A closed section's services with the row that opens it; nothing once it is open. All its services are linked to the page. */
const closed =
  ({ categories, first, code, flag, link }: Section) =>
  async (page: Hide) => {
    await catalogue();
    const atFirst = first.map(number => serviceNumbered(number)).filter(service => service !== undefined);
    // Opened, the section goes on after the services that it showed at first: nothing moves away under a finger.
    const offered = new Set([...atFirst.filter(({ service_status }) => service_status), ...servicesIn(...categories)]);
    for (const service of offered) service[link].add(page);
    if (page[flag]) return [];
    return [
      ...atFirst,
      create(QZservicesList, { Unique_Number: code, service_title_en: 'More Services', service_title_ar: 'المزيد من الخدمات' }),
    ];
  };
export const Get_BuildingServices = closed(building);
export const GetFood_Services = closed(safety);
export const Get_DrainageWasteManagementServices = closed(waste);
export const GET_EnviromentPestServices = closed(environment);
export const GET_PetServices = closed(pets);
export const GET_CommunityServices = closed(community);

/** All services of an open section. */
const opened =
  ({ link }: Section) =>
  (page: Hide) =>
    children(page, QZservicesList, link);
export const GET_Buiding_Services = opened(building);
export const GET_FoodHealthSafety_Services = opened(safety);
export const GET_DrainageWM_Services = opened(waste);
export const GetEnvironment_PestServices = opened(environment);
export const GET_Pet_Services = opened(pets);
export const GET_CommunityDetails_Services = opened(community);
