/*
 * Builds the city's places once, on loading, from a table of names and whereabouts, and answers
 * questions about them. Each row is settled on a plot, at the centre of its district or at its own
 * coordinates, and gets an address from there. The finished places, the districts and the main
 * roads together form the list that search and placeNamed look through. locate goes the other way,
 * from a text to a position, and falls back on search when the text is neither coordinates nor the
 * address of a house.
 */
import { builtIn } from './ground/blocks';
import { chance } from './ground/chance';
import { cityName, districtAt, districts, type Name } from './ground/districts';
import { centreOf, plotAt, plotsIn, type Plot } from './ground/plots';
import { mainRoads } from './ground/roads';
import { metresBetween, positionOf, spotAt, type Position } from './ground/sheet';

export type PlaceKind = 'serviceCentre' | 'clinic' | 'petShop' | 'hospital' | 'mall' | 'museum' | 'library' | 'hotel' | 'station' | 'park' | 'landmark';
export type Place = { id: string; name: Name; kind: PlaceKind; position: Position; address: Name };

/** A place stands on a plot of the district it names, or at a position of its own. */
const known: [kind: PlaceKind, name: Name, where: string | [lat: number, lng: number]][] = [
  ['landmark', ['Varno City Hall', 'بلدية فارنو'], [25.264601, 55.311586]],
  ['landmark', ['Varno Frame', 'برواز فارنو'], 'Al Hadiqa'],
  ['park', ['Al Hadiqa Park', 'حديقة الحديقة الكبرى'], 'Al Hadiqa'],
  ['park', ['Al Rawda Park', 'حديقة الروضة'], 'Al Rawda'],
  ['park', ['Al Sorvel Beach Park', 'حديقة شاطئ السورفيل'], [25.3195, 55.3455]],
  ['park', ['Lumeric Park', 'حديقة لوميريك'], [25.2394, 55.4725]],
  ['park', ['Heron Lake Reserve', 'محمية بحيرة البلشون'], 'Al Tuyoor'],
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
  ['clinic', ['Gentle Paw Clinic', 'عيادة المخلب اللطيف'], 'Al Noor 2'],
  ['clinic', ['Falcon Care Hospital', 'مستشفى رعاية الصقور'], 'Al Saqr 1'],
  ['clinic', ['Oasis Animal Clinic', 'عيادة الواحة للحيوانات'], 'Al Waha 1'],
  ['clinic', ['Green Palm Veterinary Clinic', 'عيادة النخلة الخضراء البيطرية'], 'Al Nakhla'],
  ['clinic', ['Rabee Pet Clinic', 'عيادة الربيع للحيوانات الأليفة'], 'Al Rabee'],
  ['clinic', ['Northern Stables Clinic', 'عيادة الإسطبلات الشمالية'], 'Al Barari'],
  ['clinic', ['Lighthouse Vets', 'عيادة المنارة البيطرية'], 'Al Manara'],
  ['clinic', ['Bustan Small Animals Clinic', 'عيادة البستان للحيوانات الصغيرة'], 'Al Bustan 2'],

  ['petShop', ['Whiskers Corner', 'ركن الشوارب'], 'Al Tijara 1'],
  ['petShop', ['The Parrot House', 'بيت الببغاء'], 'Al Turath'],
  ['petShop', ['Happy Tails', 'ذيول سعيدة'], 'Al Majlis'],
  ['petShop', ['Coral Aquarium Shop', 'متجر المرجان للأحواض'], 'Al Marjan 1'],
  ['petShop', ['Feather and Fur', 'ريش وفرو'], 'Al Shams 1'],
  ['petShop', ['Little Gazelle Pets', 'الغزال الصغير للحيوانات'], 'Al Ghadeer'],
  ['petShop', ['Lulu Pet Supplies', 'لوازم اللؤلؤ للحيوانات'], 'Al Lulu'],
  ['petShop', ['Desert Fox Pet Store', 'متجر ثعلب الصحراء'], 'Al Tin 1'],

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
];

/**
 * This has to stand above places, because settle calls addressOf while the module loads. A kind of
 * block that isn't listed gets "Building".
 */
const houseNames: Partial<Record<string, Name>> = { villas: ['Villa', 'فيلا'], old: ['House', 'منزل'], works: ['Unit', 'وحدة'] };

/**
 * Gives four parts joined by " - ", from the street to the city, in both languages. locate splits
 * at the same separator and compares whole addresses, so a change of format has to be made there
 * too.
 */
export function addressOf(plot: Plot): Name {
  const house = houseNames[plot.block.kind] ?? ['Building', 'مبنى'];
  const { name } = plot.block.district;
  return [
    `${plot.street[0]} - ${house[0]} ${plot.house} - ${name[0]} - ${cityName[0]}`,
    `${plot.street[1]} - ${house[1]} ${plot.house} - ${name[1]} - ${cityName[1]}`,
  ];
}

/** The address of a point: that of a house, or the name of a park; nothing on the open sea and in the desert. */
export function addressAt(position: Position): Name | undefined {
  const plot = plotAt(position);
  // A point on a plot but 400 metres or more from its centre gets no address at all; it isn't
  // named after the district either.
  if (plot) return metresBetween(positionOf(centreOf(plot)), position) < 400 ? addressOf(plot) : undefined;
  const district = districtAt(spotAt(position));
  if (!district) return;
  // The first match in the order of the table wins, not the nearest one.
  const near = places.find(place => ['park', 'landmark'].includes(place.kind) && districtAt(spotAt(place.position)) === district);
  // Without a park or landmark the district's name fills both of the first two parts.
  const [name, area] = [near?.name ?? district.name, district.name];
  return [`${name[0]} - ${area[0]} - ${cityName[0]}`, `${name[1]} - ${area[1]} - ${cityName[1]}`];
}

function settle([kind, name, where]: (typeof known)[number], index: number): Place {
  // The table must spell a district exactly as its English name. Otherwise no district is found,
  // and the first two letters of the text would be taken for coordinates further down.
  const district = typeof where === 'string' ? districts.find(each => each.name[0] === where)! : undefined;
  const plots = district ? builtIn(district).quarters.flatMap(quarter => quarter.blocks).filter(block => block.use === 'plots') : [];
  // A chance of 0.5 over 7 blocks picks index 3. With no blocks to choose from, block is undefined
  // and the place falls back to the centre of the district.
  const block = plots[Math.floor(chance(index, district?.number ?? 0) * plots.length)];
  // Of the rows with coordinates only landmarks are looked up on a plot, and those then move to
  // its centre. A park keeps the coordinates it was given.
  const plot = block ? plotsIn(block)[0] : kind === 'landmark' && typeof where !== 'string' ? plotAt({ lat: where[0], lng: where[1] }) : undefined;
  const position = plot ? positionOf(centreOf(plot)) : district ? positionOf(centreOf(district)) : { lat: where[0] as number, lng: where[1] as number };
  const area = (district ?? districtAt(spotAt(position)))?.name ?? cityName;
  const address: Name = plot ? addressOf(plot) : [`${area[0]} - ${cityName[0]}`, `${area[1]} - ${cityName[1]}`];
  // The id and the chance above both depend on the row's index. A row inserted in the middle
  // renumbers all places after it and may move them, so new rows belong at the end.
  return { id: `place-${index + 1}`, name, kind, position, address };
}

export const places: Place[] = known.map(settle);

/** Letters that people write in several ways count as one. */
const plain = (text: string) => text.toLowerCase().normalize('NFD').replace(/[\u0300-\u036f\u064b-\u0655]/g, '')
  .replace(/[أإآ]/g, 'ا').replace(/ة/g, 'ه').replace(/ى/g, 'ي').trim();

type Found = Pick<Place, 'id' | 'name' | 'position' | 'address'>;

/**
 * The order matters: search keeps it among equal ranks, so places come before districts and
 * districts before roads. A road gets the middle between its ends, so [0, 2000] to [4000, 2000]
 * gives [2000, 2000]. Where an end lies beyond 50,000, as tested below, a fixed number replaces
 * that half of the middle.
 */
const searched: Found[] = [
  ...places,
  ...districts.map(({ number, name, ...area }): Found => ({ id: `district-${number}`, name, position: positionOf(centreOf(area)), address: cityName })),
  ...mainRoads.map(({ name, from, to }, index): Found => ({
    id: `road-${index + 1}`, name, address: cityName,
    position: positionOf([Math.abs(from[0]) > 50_000 ? 0 : (from[0] + to[0]) / 2, to[1] > 50_000 ? 6000 : (from[1] + to[1]) / 2]),
  })),
];

/** Names that begin with the words come first. */
export function search(words: string): Found[] {
  const wanted = plain(words);
  // Each name begins with the empty text, so without this line a blank search would return the
  // whole list.
  if (!wanted) return [];
  // The better of the two languages counts: 0 for the start of the name, 1 for the start of a
  // later word, 2 for anywhere else, 3 for not at all. "hospital" gives Al Amal Hospital 1, and
  // "our" gives Harbour Lights Hotel 2.
  const rank = ({ name }: Found) => Math.min(...name.map(plain).map(each => each.startsWith(wanted) ? 0 : each.includes(` ${wanted}`) ? 1 : each.includes(wanted) ? 2 : 3));
  return searched.map(found => ({ found, rank: rank(found) })).filter(each => each.rank < 3)
    .sort((one, other) => one.rank - other.rank).map(each => each.found);
}

/**
 * Looks by id, not by name, and finds districts and roads as well as places.
 */
export const placeNamed = (id: string) => searched.find(each => each.id === id);

/**
 * filter makes a new array, so sorting it leaves the order of places alone.
 */
export const nearest = (kind: PlaceKind, position: Position) => places.filter(place => place.kind === kind)
  .sort((one, other) => metresBetween(one.position, position) - metresBetween(other.position, position));

/** The place that a written address, a name or a pair of coordinates stands for. */
export function locate(text: string): Position | undefined {
  const [lat, lng] = text.split(',').map(Number);
  if (text.includes(',') && Number.isFinite(lat) && Number.isFinite(lng)) return { lat: lat!, lng: lng! };
  const parts = text.split(' - ');
  // name is a pair, so includes asks for a whole part equal to the English or the Arabic name, not
  // for a fragment of it.
  const district = districts.find(({ name }) => parts.some(part => name.includes(part)));
  // Listing a district's plots is only worth it for a text of three parts or more, since the
  // address of a house has four.
  const blocks = district && parts.length > 2 ? builtIn(district).quarters.flatMap(quarter => quarter.blocks) : [];
  const plot = blocks.flatMap(plotsIn).find(each => addressOf(each).includes(text));
  // The address of a park, such as one beginning "Al Rawda Park - Al Rawda", belongs to no plot,
  // so its first part is searched and the best match taken.
  return plot ? positionOf(centreOf(plot)) : search(parts[0]!)[0]?.position;
}
