import { normalizeNumber } from '../../src/common/patterns';
import { withLatinDigits } from '../../src/runtime/language';
import { geoAddressAt, geoAddressNumbered } from '../maps/geoAddresses';
import { districtLayout, type Block } from '../maps/ground/blocks';
import { districts } from '../maps/ground/districts';
import { housesOn } from '../maps/ground/houses';
import { centreOf, plotCalled, plotsIn, type Plot } from '../maps/ground/plots';
import { metresBetween, positionOf, type Position } from '../maps/ground/sheet';
import { places } from '../maps/places';
import { lookUpIn, type Searched } from '../search/matching';
import { normalizeText } from '../writing';
import { community, place, plot, withGeoAddress, type Located } from './located';

const most = 15;

/** What a person at this position may mean: by its number, its name or its address, the nearest first among equals. */
export function searchFor(words: string, from: Position): Located[] {
  const text = withLatinDigits(words);
  const numbered = byNumber(text);
  return numbered.length ? numbered : byName(text, from).slice(0, most);
}

/** The ten digits of a plate, wherever they stand in a text. */
export const geoAddressIn = (text: string) => /(?<!\d)\d(?:[\s-]?\d){9}(?!\d)/.exec(text)?.[0].replace(/\D/g, '');

/** "Plot 2101830" is called so everywhere. */
const plotIn = (text: string) => plotCalled(text) ?? plotCalled(/(?<!\d)\d{7}(?!\d)/.exec(text)?.[0]);

function byNumber(text: string): Located[] {
  const ground = plotIn(text);
  const area = districts.find(({ number }) => String(number) === normalizeNumber(text));
  const found = [withGeoAddress(geoAddressNumbered(geoAddressIn(text))), ground && plot(ground), area && community(area)];
  return found.filter(each => each !== undefined);
}

/** A place, by all that it may be called. Its own name says no more than its kind does: of the hospitals the nearest is meant. */
interface Named extends Searched {
  place: Located;
}
const named: Named[] = [
  ...places.map(each => ({ place: place(each), area: each.address.map(address => address.split(' - ').at(-2)) })),
  ...districts.map(each => ({ place: community(each), area: [] })),
].map(({ place, area }) => ({ place, name: ['', ''], words: [...place.name, ...place.category, ...area].join(' ') }));

/** A street with the blocks that front on it, in all communities that have one of this name. */
interface Street extends Searched {
  blocks: Block[];
}
let known: Street[] | undefined;
function allStreets(): Street[] {
  if (known) return known;
  const streets = new Map<string, Street>();
  for (const block of districts.flatMap(district => districtLayout(district).quarters).flatMap(quarter => quarter.blocks)) {
    for (const name of block.fronts) {
      const { blocks } = streets.get(name[0]) ?? { blocks: [] };
      streets.set(name[0], { name, words: name.map(inOneWord).join(' '), blocks: [...blocks, block] });
    }
  }
  return (known = [...streets.values()]);
}

/** "Street 63" and "St. 63" are a street, and "Pearl Street 63" is a house. */
const inOneWord = (text: string) =>
  text.replace(/(?<!\p{L})(?:st|ش)\.?(?=\s*\d)/giu, 'street').replace(/((?:^|[\d,،-]\s*)street|شارع)\s+(?=\d)/gi, '$1');
const houseNumber = /(?<![\p{L}\d])\d{1,4}(?!\d)/u;
const isAddress = /street|road|highway|شارع|طريق/i;

function byName(words: string, from: Position): Located[] {
  const near = (one: { position: Position }, other: { position: Position }) =>
    metresBetween(one.position, from) - metresBetween(other.position, from);
  const text = inOneWord(words.trim());
  const number = Number(houseNumber.exec(text)?.[0]);
  const things = [...named.toSorted((one, other) => near(one.place, other.place)), ...allStreets()];
  const found = lookUpIn<Named | Street>(things)(number > 2 ? text.replace(houseNumber, ' ') : text); // communities are called "Al Noor 1" and "Al Noor 2"
  const isCalledSo = ({ name }: Located) => name.some(each => normalizeText(each) === normalizeText(text));
  const others = found.flatMap(each => ('place' in each ? each.place : []));
  others.sort((one, other) => Number(isCalledSo(other)) - Number(isCalledSo(one)));
  const areas = new Set(others.map(({ featureClass, name }) => featureClass === '6' && name[0]));

  const plots = found
    .filter(each => 'blocks' in each)
    .slice(0, 3)
    .flatMap(({ name, blocks }) => blocks.flatMap(plotsIn).filter(({ street }) => street[0] === name[0]));
  const called = plots.filter(({ house }) => house === number);
  const isThere = ({ block }: Plot) => areas.has(block.district.name[0]);
  const exact = called.filter(isThere);
  const meant = [exact, called, plots.filter(isThere)].find(some => some.length);
  const doors = (meant ?? plots.filter(each => housesOn(each).length))
    .map(each => ({ position: positionOf(centreOf(each)), area: each.block.district }))
    .sort(near)
    .filter(({ area }, i, all) => meant || all.findIndex(other => other.area === area) === i); // one for each community
  const houses = doors.slice(0, most).flatMap(({ position }) => withGeoAddress(geoAddressAt(position)) ?? []);
  if (exact.length) return houses;
  return number || isAddress.test(text) ? [...houses, ...others] : [...others, ...houses];
}
