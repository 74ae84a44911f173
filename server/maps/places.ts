/*
 * Builds the fixed list of named places on the map, each with an id, a name and address in two
 * languages, a kind and a position. A table gives every place one of three forms of location, and
 * `stand` picks the resolver that fits the form. The resolvers look up districts, plots and main
 * roads in the ground modules and return a position with its address. All of this runs once, while
 * the module loads, so a row that names an unknown district or road stops the load. Ids are
 * counted from the order of the table.
 */
import { districtLayout } from './ground/blocks';
import { chance } from './ground/chance';
import { cityName, districtAt, districts, type Name } from './ground/districts';
import { centreOf, plotAt, plotsIn, type Plot } from './ground/plots';
import { mainRoads } from './ground/roads';
import { positionOf, spotAt, type Position } from './ground/sheet';

/**
 * A kind added here also needs a dot colour in the label drawing, whose table must cover every
 * kind. Its table of zooms is partial, and a kind left out there appears from zoom 16.
 */
export type PlaceKind =
  | 'serviceCentre'
  | 'clinic'
  | 'petShop'
  | 'hospital'
  | 'mall'
  | 'museum'
  | 'library'
  | 'hotel'
  | 'station'
  | 'park'
  | 'landmark';
/**
 * `name` and `address` are pairs with English at index 0 and Arabic at index 1, and callers choose
 * a language by that index.
 */
export type Place = { id: string; name: Name; kind: PlaceKind; position: Position; address: Name };

/** A place stands on a plot of the district it names, by a highway at a kilometre from the coast, or at a position of its own. */
type Where = string | { road: string; kilometre: number } | [lat: number, lng: number];
/**
 * The order of rows matters: the index makes the id and helps to choose the block for a row that
 * names a district. A row put in the middle renumbers every place after it and may move some of
 * them, so new rows belong at the end. A district or road is matched by its exact English name, as
 * in `Al Noor 1`.
 */
const known: [kind: PlaceKind, name: Name, where: Where][] = [
  ['landmark', ['Varno City Hall', 'بلدية فارنو'], [25.264511, 55.311829]],
  ['landmark', ['Varno Frame', 'برواز فارنو'], [25.182686, 55.276101]],
  ['park', ['Al Hadiqa Park', 'الحديقة الكبرى'], [25.17993, 55.265042]],
  ['park', ['Al Rawda Park', 'حديقة الروضة'], [25.182536, 55.29729]],
  ['park', ['Al Sorvel Beach Park', 'حديقة شاطئ السورفيل'], [25.318255, 55.347574]],
  ['park', ['Lumeric Park', 'حديقة لوميريك'], [25.2365, 55.4715]],
  ['park', ['Heron Lake Reserve', 'محمية بحيرة البلشون'], [25.232558, 55.411494]],
  ['landmark', ['Varno Airport', 'مطار فارنو'], 'Al Matar'],
  ['landmark', ['Varno University', 'جامعة فارنو'], 'Al Jamia'],
  ['landmark', ['Pearl Harbour', 'ميناء اللؤلؤ'], 'Al Mina'],

  ['serviceCentre', ['Al Baladiya Service Centre', 'مركز خدمة البلدية'], 'Al Baladiya'],
  ['serviceCentre', ['Al Khor Service Centre', 'مركز خدمة الخور'], 'Al Khor'],
  ['serviceCentre', ['Al Noor Service Centre', 'مركز خدمة النور'], 'Al Noor 1'],
  ['serviceCentre', ['Al Qamar Service Centre', 'مركز خدمة القمر'], 'Al Qamar'],
  ['serviceCentre', ['Al Bustan Service Centre', 'مركز خدمة البستان'], 'Al Bustan 1'],
  ['serviceCentre', ['Al Misk Service Centre', 'مركز خدمة المسك'], 'Al Misk'],
  ['serviceCentre', ['Al Zaytoun Service Centre', 'مركز خدمة الزيتون'], 'Al Zaytoun 1'],

  ['clinic', ['Creekside Veterinary Clinic', 'عيادة الخور البيطرية'], 'Al Khor'],
  ['clinic', ['Gentle Paw Clinic', 'عيادة الرفق البيطرية'], 'Al Andalib 1'],
  ['clinic', ['Falcon Care Hospital', 'مستشفى رعاية الصقور'], { road: 'Founders Highway', kilometre: 27 }],
  ['clinic', ['Oasis Animal Clinic', 'عيادة الواحة للحيوانات'], 'Al Waha 1'],
  ['clinic', ['Green Palm Veterinary Clinic', 'عيادة النخلة الخضراء البيطرية'], 'Al Kawthar'],
  ['clinic', ['Rabee Pet Clinic', 'عيادة الربيع للحيوانات الأليفة'], 'Al Rabee'],
  ['clinic', ['Northern Stables Clinic', 'عيادة الإسطبلات الشمالية'], 'Al Barari'],
  ['clinic', ['Lighthouse Vets', 'عيادة المنارة البيطرية'], 'Al Manara'],
  ['clinic', ['Bustan Small Animals Clinic', 'عيادة البستان للحيوانات الصغيرة'], 'Al Bustan 2'],
  ['clinic', ['Camel Care Centre', 'مركز رعاية الإبل'], { road: 'Sorvel Highway', kilometre: 25 }],
  ['clinic', ['Dune Stables Clinic', 'عيادة إسطبلات الكثبان'], { road: 'Founders Highway', kilometre: 40 }],

  ['petShop', ['Whiskers Corner', 'ركن القطط'], 'Al Tijara 1'],
  ['petShop', ['The Parrot House', 'بيت الببغاء'], 'Al Turath'],
  ['petShop', ['Happy Tails', 'الأليف السعيد'], 'Al Majlis'],
  ['petShop', ['Coral Aquarium Shop', 'متجر المرجان للأحواض'], 'Al Fanar'],
  ['petShop', ['Feather and Fur', 'ريش وفرو'], 'Al Shams 1'],
  ['petShop', ['Little Gazelle Pets', 'الغزال الصغير للحيوانات'], 'Al Ghadeer'],
  ['petShop', ['Lulu Pet Supplies', 'لوازم اللؤلؤ للحيوانات'], 'Al Lulu'],
  ['petShop', ['Desert Fox Pet Store', 'متجر ثعلب الصحراء'], { road: 'Western Highway', kilometre: 28 }],
  ['petShop', ['Saddle and Feed', 'السرج والعلف'], { road: 'Sorvel Highway', kilometre: 34 }],

  ['hospital', ['Varno General Hospital', 'مستشفى فارنو العام'], 'Al Midan'],
  ['hospital', ['Al Amal Hospital', 'مستشفى الأمل'], 'Al Amal'],
  ['hospital', ['Al Salam Hospital', 'مستشفى السلام'], 'Al Salam 1'],
  ['mall', ['Pearl Gallery', 'رواق اللؤلؤ'], 'Al Burj 2'],
  ['mall', ['Waha Mall', 'الواحة مول'], 'Al Waha 2'],
  ['mall', ['Caravan Market', 'سوق القافلة'], 'Al Misk'],
  ['mall', ['Old Spice Souq', 'سوق التوابل القديم'], 'Al Souq'],
  ['museum', ['Museum of the Dhow', 'متحف المحمل'], 'Al Turath'],
  ['museum', ['House of Poets', 'بيت الشعراء'], 'Al Souq'],
  ['library', ['Varno Public Library', 'مكتبة فارنو العامة'], 'Al Maktaba'],
  ['library', ['Al Yasmin Library', 'مكتبة الياسمين'], 'Al Yasmin 2'],
  ['hotel', ['Sail Hotel', 'فندق الشراع'], 'Al Shiraa'],
  ['hotel', ['Crescent Bay Hotel', 'فندق خليج الهلال'], 'Al Rimal 1'],
  ['hotel', ['Harbour Lights Hotel', 'فندق أضواء الميناء'], 'Al Safina'],
  ['station', ['Union Station', 'محطة الوحدة'], 'Al Tijara 2'],
  ['station', ['Corniche Station', 'محطة الكورنيش'], 'Al Nawras'],

  ['landmark', ['Varno Courts', 'محاكم فارنو'], [25.237931, 55.30725]],
  ['landmark', ['Transport House', 'مبنى المواصلات'], [25.260111, 55.346043]],
  ['landmark', ['Residency House', 'مبنى هيئة الإقامة'], [25.226726, 55.330836]],
  ['landmark', ['Community Development Office', 'مكتب تنمية المجتمع'], [25.182787, 55.295321]],
];

/**
 * Keyed by the kind of block. A kind without an entry is called a Building.
 */
const houseNames: Partial<Record<string, Name>> = { villas: ['Villa', 'فيلا'], old: ['House', 'منزل'], works: ['Unit', 'وحدة'] };

export const houseNameOf = ({ block }: Plot): Name => houseNames[block.kind] ?? ['Building', 'مبنى'];

/**
 * Runs from the smallest part to the largest: street, house, district, city. House 12 on a block
 * of villas reads `<street> - Villa 12 - <district> - <city>`, and the Arabic line keeps the same
 * order.
 */
export function addressOf(plot: Plot): Name {
  const house = houseNameOf(plot);
  const { name } = plot.block.district;
  return [
    `${plot.street[0]} - ${house[0]} ${plot.house} - ${name[0]} - ${cityName[0]}`,
    `${plot.street[1]} - ${house[1]} ${plot.house} - ${name[1]} - ${cityName[1]}`,
  ];
}

const inCity = (area: Name): Name => [`${area[0]} - ${cityName[0]}`, `${area[1]} - ${cityName[1]}`];

/**
 * The two fields that depend on where a place lies. Each resolver returns both together, so that
 * the address describes the position it comes with.
 */
type Stand = Pick<Place, 'position' | 'address'>;
const onPlot = (plot: Plot): Stand => ({ position: positionOf(centreOf(plot)), address: addressOf(plot) });

/**
 * Puts the place on the first plot of one block that is divided into plots, chosen by chance from
 * the row's index and the district's number. Two places in one district thus get different seeds,
 * though they may still land on the same block.
 */
function inDistrict(name: string, index: number): Stand {
  const district = districts.find(each => each.name[0] === name)!;
  const blocks = districtLayout(district)
    .quarters.flatMap(quarter => quarter.blocks)
    .filter(block => block.use === 'plots');
  // With 40 blocks and a chance of 0.37, floor(14.8) picks the block at index 14. In a district
  // without such blocks this is undefined, and the place then stands at the district's centre with
  // no street or house in its address.
  const block = blocks[Math.floor(chance(index, district.number) * blocks.length)];
  return block ? onPlot(plotsIn(block)[0]!) : { position: positionOf(centreOf(district)), address: inCity(district.name) };
}
/**
 * Kilometre 27 becomes 27000 metres from the coast, 80 metres to the side of the road's starting
 * point. Only the start of the road is read, so this fits a road that runs straight inland. The
 * area in the address is fixed and isn't looked up from the position.
 */
function byRoad({ road, kilometre }: { road: string; kilometre: number }): Stand {
  const { name, from } = mainRoads.find(each => each.name[0] === road)!;
  const [english, arabic] = inCity(['Al Badiya', 'البادية']);
  return {
    position: positionOf([from[0] + 80, kilometre * 1000]),
    address: [`${name[0]} - Km ${kilometre} - ${english}`, `${name[1]} - الكيلو ${kilometre} - ${arabic}`],
  };
}
/**
 * A landmark that falls on a plot moves to the centre of that plot and takes its full street
 * address. Other kinds, and landmarks off the plots, keep their exact coordinates and name just
 * the district and city, with the city's name standing in where no district holds the spot.
 */
function at([lat, lng]: [number, number], kind: PlaceKind): Stand {
  const position = { lat, lng };
  const plot = kind === 'landmark' ? plotAt(position) : undefined;
  return plot ? onPlot(plot) : { position, address: inCity(districtAt(spotAt(position))?.name ?? cityName) };
}
/**
 * The array test has to come before the road case, since `typeof` gives 'object' for both a pair
 * of coordinates and a road.
 */
function stand(where: Where, kind: PlaceKind, index: number): Stand {
  if (typeof where === 'string') return inDistrict(where, index);
  return Array.isArray(where) ? at(where, kind) : byRoad(where);
}

/**
 * Ids count from 1, so the first row is `place-1`, while `stand` gets the index counted from 0.
 */
export const places = known.map(([kind, name, where], index): Place => ({
  id: `place-${index + 1}`,
  name,
  kind,
  ...stand(where, kind, index),
}));
