/*
 * Turns a small letter plan into the districts of a city, each with a number, a name, a kind and
 * an area in metres. The lines in across and along are the edges of a grid of 17 columns and 8
 * rows, and plan holds one letter for each cell, so the three have to change together. When the
 * module loads, lay makes one row of districts from each row of plan. The result is kept twice:
 * rows still has the empty cells and serves lookup by place, districts leaves them out.
 */
import type { Area, Spot } from './sheet';

export type Name = readonly [english: string, arabic: string];
export type Kind =
  | 'beach'
  | 'harbour'
  | 'old'
  | 'centre'
  | 'flats'
  | 'villas'
  | 'works'
  | 'green'
  | 'campus'
  | 'airport'
  | 'wetland'
  | 'themed';
export type District = Area & { number: number; name: Name; kind: Kind };

export const cityName: Name = ['Varno', 'فارنو'];

/** Where the main roads run: across the coast, and along it. */
export const across = [-27, -22.5, -18.6, -15.2, -12.2, -9.6, -7.2, -5, -3, -1.1, 0.9, 3.5, 6.2, 9.7, 12.7, 16, 20, 25].map(metres);
/**
 * Nine lines bound eight rows, the first of them on the coast. metres can be called up here
 * because function declarations are hoisted; a const arrow in its place would throw on load.
 */
export const along = [0, 0.92, 2.9, 4.9, 7.2, 9.9, 12.7, 15.2, 17.8].map(metres);

function metres(kilometres: number) {
  return kilometres * 1000;
}

const kinds: Record<string, Kind> = {
  b: 'beach',
  h: 'harbour',
  o: 'old',
  c: 'centre',
  f: 'flats',
  v: 'villas',
  i: 'works',
  g: 'green',
  u: 'campus',
  a: 'airport',
  w: 'wetland',
  t: 'themed',
};

/** The city seen from the land: the coast on top, south-west on the left, one letter for each district. */
// oxfmt-ignore
const plan: [letters: string, names: Name[]][] = [
  ['bbhbbfbbhohfbfbhb', [
    ['Al Sadaf', 'الصدف'], ['Al Marsa', 'المرسى'], ['Al Marjan', 'المرجان'], ['Al Shiraa', 'الشراع'], ['Al Rimal', 'الرمال'],
    ['Al Mina', 'الميناء'], ['Al Souq', 'السوق'], ['Al Safina', 'السفينة'], ['Al Manara', 'المنارة'], ['Al Sorvel', 'السورفيل'],
    ['Al Nawras', 'النورس'], ['Al Mawj', 'الموج'], ['Al Dana', 'الدانة'], ['Al Fanar', 'الفنار'],
  ]],
  ['vvvvffffocofvfvii', [
    ['Al Yasmin', 'الياسمين'], ['Al Rayhan', 'الريحان'], ['Al Bustan', 'البستان'], ['Al Waha', 'الواحة'],
    ['Al Turath', 'التراث'], ['Al Baladiya', 'البلدية'],
    ['Al Khor', 'الخور'], ['Al Naseem', 'النسيم'], ['Al Zohoor', 'الزهور'], ['Al Lulu', 'اللؤلؤ'], ['Al Ghadeer', 'الغدير'], ['Al Sanaa', 'الصناعة'],
  ]],
  ['.vvvvvfccccffvvii', [
    ['Al Ghaf', 'الغاف'], ['Al Sidr', 'السدر'], ['Al Nakhla', 'النخلة'], ['Al Majlis', 'المجلس'], ['Al Burj', 'البرج'],
    ['Al Tijara', 'التجارة'], ['Al Jisr', 'الجسر'], ['Al Ward', 'الورد'], ['Al Warsha', 'الورشة'],
  ]],
  ['..vvgvffcffavfvi.', [
    ['Al Saqr', 'الصقر'], ['Al Hadiqa', 'الحديقة'], ['Al Amal', 'الأمل'], ['Al Noor', 'النور'], ['Al Midan', 'الميدان'], ['Al Shams', 'الشمس'],
    ['Al Matar', 'المطار'], ['Al Qamar', 'القمر'], ['Al Rabee', 'الربيع'], ['Al Reef', 'الريف'], ['Al Masna', 'المصنع'],
  ]],
  ['..vvvgvfuvwvvvv..', [
    ['Al Hilal', 'الهلال'], ['Al Maha', 'المها'], ['Al Rawda', 'الروضة'], ['Al Nada', 'الندى'], ['Al Maktaba', 'المكتبة'],
    ['Al Jamia', 'الجامعة'], ['Al Fajr', 'الفجر'], ['Al Buhaira', 'البحيرة'], ['Al Salam', 'السلام'], ['Al Andalib', 'العندليب'],
  ]],
  ['...viivvvfwvvvv..', [
    ['Al Tal', 'التل'], ['Al Hadid', 'الحديد'], ['Al Wadi', 'الوادي'], ['Al Harir', 'الحرير'], ['Al Misk', 'المسك'],
    ['Al Tuyoor', 'الطيور'], ['Al Luban', 'اللبان'], ['Al Zaytoun', 'الزيتون'],
  ]],
  ['....iivv.v.vvv...', [
    ['Al Qafila', 'القافلة'], ['Al Rumman', 'الرمان'], ['Al Najma', 'النجمة'], ['Al Tin', 'التين'], ['Al Anbar', 'العنبر'],
  ]],
  ['.......v...vtv...', [['Al Samar', 'السمر'], ['Al Kawthar', 'الكوثر'], ['Lumeric', 'لوميريك'], ['Al Barari', 'البراري']]],
];

/** Two neighbours of one kind share a name and are told apart by a number. */
function lay([letters, names]: (typeof plan)[number], row: number): (District | undefined)[] {
  // shift takes names off this list, so it works on a copy and plan stays whole.
  const left = [...names];
  // Set only when the next cell has the same letter, so the very next call uses it up. That holds
  // because map goes from left to right.
  let twin: Name | undefined;
  const nameOf = (column: number): Name => {
    if (twin) {
      const [english, arabic] = twin;
      twin = undefined;
      return [`${english} 2`, `${arabic} الثانية`];
    }
    const name = left.shift()!;
    // Five v's in a row, as in the third row of plan, become Al Ghaf 1, Al Ghaf 2, Al Sidr 1, Al
    // Sidr 2 and a plain Al Nakhla.
    if (letters[column + 1] !== letters[column]) return name;
    twin = name;
    return [`${name[0]} 1`, `${name[1]} الأولى`];
  };
  // Row 1, column 9 gets 110 + 100 + 36 = 246. The last column adds only 64, so no two rows share
  // a number.
  return [...letters].map((letter, column) =>
    letter === '.'
      ? undefined
      : {
          number: 110 + row * 100 + column * 4,
          name: nameOf(column),
          kind: kinds[letter]!,
          from: [across[column]!, along[row]!],
          to: [across[column + 1]!, along[row + 1]!],
        },
  );
}

const rows = plan.map(lay);
export const districts = rows.flat().filter(district => district !== undefined);

export function districtAt([along_, inland]: Spot) {
  // A spot right on a line belongs to the district that begins there. Before the first line the
  // index is -1 and past the last one it is too high; both find nothing, as a gap in the plan
  // does.
  const column = across.findLastIndex(at => at <= along_);
  return rows[along.findLastIndex(at => at <= inland)]?.[column];
}
