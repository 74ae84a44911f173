import { across, along, districtAt, type Name } from './districts';
import type { Spot } from './sheet';

export type Rank = 'motorway' | 'main' | 'collector' | 'street';
export type Street = { name: Name; rank: Rank; from: Spot; to: Spot };
/** In metres. No road is wider than the 14 m that plots leave free. */
export const streetWidths: Record<Rank, number> = { motorway: 14, main: 13, collector: 11, street: 9 };

/** In the order in which the main roads stand on the sheet: from south-west to north-east, and from the coast to the desert. */
// oxfmt-ignore
const acrossNames: Name[] = [
  ['Sunset Road', 'طريق الغروب'], ['Lighthouse Road', 'طريق المنارة'], ['Salt Road', 'طريق الملح'], ['Marsa Road', 'طريق المرسى'],
  ['Western Highway', 'الطريق الغربي السريع'], ['Gardens Road', 'طريق البساتين'], ['Library Road', 'طريق المكتبة'], ['Waha Road', 'طريق الواحة'],
  ['Founders Highway', 'طريق المؤسسين السريع'], ['Municipality Road', 'طريق البلدية'], ['Creek Road', 'طريق الخور'], ['Airport Road', 'طريق المطار'],
  ['Sorvel Highway', 'طريق السورفيل السريع'], ['Lumeric Road', 'طريق لوميريك'], ['Pearl Divers Road', 'طريق الغواصين'], ['Workshop Road', 'طريق الورش'],
  ['Foundry Road', 'طريق المسبك'], ['Northern Road', 'الطريق الشمالي'],
];
const alongNames: Name[] = [
  ['', ''],
  ['Corniche Road', 'طريق الكورنيش'],
  ['Old Wall Road', 'طريق السور القديم'],
  ['Union Highway', 'طريق الوحدة السريع'],
  ['Market Road', 'طريق الأسواق'],
  ['University Road', 'طريق الجامعة'],
  ['Caravan Highway', 'طريق القوافل السريع'],
  ['Ghaf Road', 'طريق الغاف'],
  ['Desert Ring Highway', 'الطريق الدائري الصحراوي'],
];
const rankOf = (name: Name): Rank => (name[0].endsWith('Highway') ? 'motorway' : 'main');
const beyond = 120_000;

/** Highways lead on through the desert; other main roads end with the last district on either side of them. */
function stretch(name: Name, from: Spot, to: Spot, middles: Spot[], sideways: Spot): Street | undefined {
  const rank = rankOf(name);
  const used = middles.filter(
    ([first, second]) => districtAt([first + sideways[0], second + sideways[1]]) || districtAt([first - sideways[0], second - sideways[1]]),
  );
  if (!used.length) return;
  if (rank === 'motorway') return { name, rank, from, to };
  const side = sideways[0] ? 1 : 0;
  const lines = side ? along : across;
  const start = lines.findLast(at => at < used[0]![side])!;
  const end = lines.find(at => at > used.at(-1)![side])!;
  return side ? { name, rank, from: [from[0], start], to: [to[0], end] } : { name, rank, from: [start, from[1]], to: [end, to[1]] };
}

const middlesOf = (lines: number[]) => lines.slice(1).map((at, index) => (at + lines[index]!) / 2);

// oxfmt-ignore
export const mainRoads: Street[] = [
  ...across.map((at, index) => stretch(
    acrossNames[index]!, [at, along[1]!], [at, beyond], middlesOf(along).slice(1).map((inland): Spot => [at, inland]), [500, 0])),
  ...along.slice(1).map((at, index) => stretch(
    alongNames[index + 1]!, [-beyond, at], [beyond, at], middlesOf(across).map((middle): Spot => [middle, at]), [0, 400])),
].filter(road => road !== undefined);
