import { create, type Pair } from '../../runtime';
import { Hide } from './model';

/** How the sections of the catalogue are headed, by the categories that they join. */
export const titles = {
  building: ['Land, Building and Construction', 'الأراضي و أعمال البناء والتشييد'],
  safety: ['Food, Health and Safety', 'الغذاء والصحة والسلامة'],
  waste: ['Drainage & Waste Management', 'الصرف الصحي و إدارة النفايات'],
  environment: ['Environment & Pest Control', 'البيئة ومكافحة الآفات'],
  pets: ['Pets & Animals', 'الحيوانات الأليفة'],
  community: ['Community', 'المجتمع'],
  leisure: ['Parks, Leisure and Tours', 'الحدائق والترفيه والجولات'],
} as const satisfies Record<string, Pair>;

/** Where a page keeps the header of a category; the others are headed alike on all pages. */
const places = {
  '7': ['Building_Header_EN', 'Building_Header_Ar'],
  '5': ['Health_Header_En', 'Health_Header_Ar'],
  '8': ['Food_Header_En', 'Food_Header_Ar'],
  '4': ['Waste_Header_En', 'Waste_Header_Ar'],
  '3': ['Drainage_Header_En', 'Drainage_Header_Ar'],
  '6': ['Environment_Header_En', 'Environment_Header_Ar'],
  '1': ['Pest_Header_EN', 'Pest_Header_Ar'],
} as const;
type Category = keyof typeof places;
type Headers = Record<Category, Pair>;

const ofSections: Headers = {
  '7': titles.building,
  '5': titles.safety,
  '8': titles.safety,
  '4': titles.waste,
  '3': titles.waste,
  '6': titles.environment,
  '1': titles.environment,
};
const usual: Record<string, Pair | undefined> = {
  ...ofSections,
  '2': titles.pets,
  '11': titles.community,
  '12': titles.community,
  '99': titles.leisure,
};

/** A new page that lists services, its categories headed like the sections of the catalogue or in words of their own. */
export function headedPage(headers = ofSections) {
  const page = create(Hide);
  for (const category of Object.keys(places) as Category[]) places[category].forEach((place, i) => (page[place] = headers[category][i]));
  return page;
}

/** How the category of a service is headed on the page from which it is opened. */
export function headerOf(category = '', page?: Hide): Pair {
  const [en, ar] = Object.hasOwn(places, category) ? places[category as Category].map(place => page?.[place]) : [];
  return en && ar ? [en, ar] : (usual[category] ?? titles.community);
}
