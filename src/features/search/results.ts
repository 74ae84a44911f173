/*
 * Sorts found services into groups and later reads them back for the pages of results. Both ways
 * of searching end in hang, which links each service to the root, raises the flag of its group and
 * notes the best group. The lists below follow the same links back from the root, and groupsOf
 * uses the flags to choose and order what is shown. A group's flag and link therefore have to be
 * the same for writing and reading.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { children, type Pair } from '../../runtime';
import type { Links } from '../../runtime/objects/fields';
import { catalogue, serviceNumbered } from '../catalogue/entries';
import { headedPage, titles } from '../catalogue/headers';
import { QZService_Root, QZservicesList } from '../catalogue/model';
import { Search_Global, type ImageSearch_JsonObject, type Search_Global_NP } from './model';

/** A group of results: the services of some categories. */
interface Group {
  categories: readonly string[];
  /**
   * Resolves to the names of the boolean fields of QZService_Root, so a flag that doesn't exist
   * there fails to compile, and hang may set it to true.
   */
  flag: { [Key in keyof QZService_Root & string]: QZService_Root[Key] extends boolean ? Key : never }[keyof QZService_Root & string];
  /**
   * Likewise allows only those fields of a service that link to a QZService_Root, which is what
   * makes the add in hang possible.
   */
  link: { [Key in keyof QZservicesList & string]: QZservicesList[Key] extends Links<QZService_Root> ? Key : never }[keyof QZservicesList &
    string];
}
const building: Group = { categories: ['7'], flag: 'IsBuildingandConstruction', link: 'BuildingServices_QZService_Root' };
const safety: Group = { categories: ['5', '8'], flag: 'IsFoodHealthandSafety', link: 'FoodHealthServices_QZService_Root' };
const waste: Group = { categories: ['4', '3'], flag: 'IsWasteManagement', link: 'DrainageWM_QZService_Root' };
const environment: Group = { categories: ['6', '1'], flag: 'IsEnvironment', link: 'EnvironmentPestControl_QZService_Root' };
const pets: Group = { categories: ['2'], flag: 'IsPetsAndAnimals', link: 'PetControl_QZService_Root' };
/**
 * This group raises IsPestControl, whereas services of category 1, the pest services, raise
 * IsEnvironment. Go by these constants and not by the flag's name.
 */
const community: Group = { categories: ['11'], flag: 'IsPestControl', link: 'CommunityServices_QZService_Root' };
const leisure: Group = { categories: ['99'], flag: 'IsParksLeisureTours', link: 'ParkLeisure_QZService_Root' };
/**
 * A category stands in one group only. If it stood in two, find would take the first and the
 * second would never get its services.
 */
const groups = [building, safety, waste, environment, pets, community, leisure];

/** Hangs the services of these numbers on what a search has found, each in the group of its category. */
async function hang(numbers: readonly (string | undefined)[], root: QZService_Root) {
  // Awaited before the loop, because the lookups in it are synchronous and need the catalogue's
  // entries.
  await catalogue();
  for (const number of numbers) {
    const service = number ? serviceNumbered(number) : undefined;
    // A service without a category is looked up as '', which no group lists. It is skipped like an
    // empty or unknown number.
    const group = service && groups.find(({ categories }) => categories.includes(service.category_id ?? ''));
    if (!group) continue;
    // The link sits on the service, not on the root. That is why the lists name it when they ask
    // for the root's children.
    service[group.link].add(root);
    root[group.flag] = true;
    // Keeps the first group that gets a service, so the order of the numbers matters. On a root
    // without a best group, services of the categories 6, 7 and 6 make it IsEnvironment, although
    // building is listed first.
    root.BestGroup ||= group.flag;
    // Nothing here sets this to true: a root that gets no service keeps the value it had.
    root.NoDataFound = false;
  }
  return root;
}
export const ACT_CreateFinalResultList = (found: readonly ImageSearch_JsonObject[], root: QZService_Root) =>
  hang(
    found.map(({ UniqueNumber }) => UniqueNumber),
    root,
  );
export const Map_GlobalSearch_ServiceRoot = (hits: readonly Search_Global_NP[], root: QZService_Root) =>
  hang(
    hits.map(({ Service_ID }) => Service_ID),
    root,
  );

// What the pages of results list

const servicesOf =
  ({ link }: Group) =>
  (root: QZService_Root) =>
    children(root, QZservicesList, link);
/**
 * Wraps a list so that each call also reports the screen name. Only the building and leisure lists
 * are wrapped.
 */
const logged = (list: ReturnType<typeof servicesOf>) => (root: QZService_Root) => {
  SUB_SetScreenName_Firebase('TextImage_SearchResults', 'Home', 'Home');
  return list(root);
};
export const GET_BuildingServicesList = logged(servicesOf(building));
export const Get_FoodHealthSafety = servicesOf(safety);
export const Get_WasteDrainageServices = servicesOf(waste);
export const GET_EnvironmentPestServices = servicesOf(environment);
export const GET_PetServicesDetails = servicesOf(pets);
export const GET_CommunityServices_Details = servicesOf(community);
export const GET_ParkLeisureServicesList = logged(servicesOf(leisure));
/**
 * Finds the pages of the app, which are linked to the root when they are created and not by hang.
 */
export const GET_GlobalResults = (root: QZService_Root) => children(root, Search_Global);

interface Listed {
  title: Pair;
  flag: Group['flag'];
  list(root: QZService_Root): readonly (QZservicesList | Search_Global)[];
}
/**
 * This is the order on the page until groupsOf moves the best group to the top. The sort is
 * stable, so the rest stay as they are: with building, waste and pets found and waste the best,
 * the page shows waste, building, pets. The filter has made a new array by then, so this one isn't
 * reordered.
 */
const listed: readonly Listed[] = [
  { title: titles.building, flag: building.flag, list: GET_BuildingServicesList },
  { title: titles.safety, flag: safety.flag, list: Get_FoodHealthSafety },
  { title: titles.waste, flag: waste.flag, list: Get_WasteDrainageServices },
  { title: titles.environment, flag: environment.flag, list: GET_EnvironmentPestServices },
  { title: titles.pets, flag: pets.flag, list: GET_PetServicesDetails },
  { title: titles.community, flag: community.flag, list: GET_CommunityServices_Details },
  { title: titles.leisure, flag: leisure.flag, list: GET_ParkLeisureServicesList },
  { title: ['In the app', 'في التطبيق'], flag: 'IsOthers', list: GET_GlobalResults },
];
/** In the order in which a page of results shows them. */
export const groupsOf = (root: QZService_Root) =>
  listed.filter(({ flag }) => root[flag]).sort((one, other) => Number(other.flag === root.BestGroup) - Number(one.flag === root.BestGroup));

/** The page of results, for the services that are opened from there. */
export const Data_Search_Categories = () =>
  Object.assign(
    headedPage({
      '7': ['Building and Construction', 'الأراضي و أعمال البناء والتشييد'],
      '5': ['Health and Safety', 'الغذاء والصحة والسلامة'],
      '8': ['Food and Safety', 'سلامة الأغذية'],
      '4': ['Waste Management', 'إدارة النفايات'],
      '3': ['Drainage & Sewage', 'الصرف الصحي'],
      '6': ['Environment', 'البيئة و الزراعة'],
      '1': ['Pest Services', 'فئة مكافحة الحشرات'],
    }),
    { Community: 'Pets___Animals', HIde_New: 'QZ24' },
  );
