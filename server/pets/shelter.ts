/*
 * Holds the animals that can be adopted, as short rows of keys that are joined at load time with
 * the tables of colours and breeds. A pet's ids come from its place in the list: the fourth row
 * gets P-1027 and S-4103, so new rows belong at the end if the ids of the others are to stay. The
 * breed brings the species and the face, the colour brings the fur, and face and fur are what
 * portrait() takes. Ages are kept as written and become a date of birth in bornAt().
 */
import { cityNow } from '../../src/common/days';
import type { species } from '../../src/features/pets/adoption/model';
import type { Pair } from '../../src/runtime/language';
import type { Face, Fur } from './portraits';

interface Colour {
  name: Pair;
  fur: Fur;
}
/**
 * Here satisfies checks the entries but keeps their keys, so that a row with an unknown colour
 * does not compile; a plain Record<string, Colour> would let any text through.
 */
const colours = {
  black: { name: ['Black', 'أسود'], fur: { main: '#4a4144', dark: '#2f282a', light: '#e9dfd6' } },
  white: { name: ['White', 'أبيض'], fur: { main: '#f3efe9', dark: '#d9d0c6', light: '#ffffff' } },
  brown: { name: ['Brown', 'بني'], fur: { main: '#9a6b45', dark: '#74492a', light: '#ecd9c3' } },
  sand: { name: ['Sand', 'رملي'], fur: { main: '#d8b58a', dark: '#a97f52', light: '#f6ead9' } },
  golden: { name: ['Golden', 'ذهبي'], fur: { main: '#e0b070', dark: '#c68f4c', light: '#f6e3c4' } },
  grey: { name: ['Grey', 'رمادي'], fur: { main: '#9aa0a8', dark: '#6d737c', light: '#eceff1' } },
  ginger: { name: ['Ginger', 'برتقالي'], fur: { main: '#e39a55', dark: '#bf6f2e', light: '#fbe8d2' } },
  green: { name: ['Green', 'أخضر'], fur: { main: '#6fb36a', dark: '#3f8a48', light: '#f0e27a' } },
} satisfies Record<string, Colour>;

interface Breed {
  name: Pair;
  /**
   * A key of the app's own table of species, so that the compiler refuses one that the app does
   * not know.
   */
  species: keyof typeof species;
  /**
   * Breeds of one species can differ here: a Saluki is drawn with hanging ears, a Husky with
   * standing ones.
   */
  face: Face;
}
const breeds = {
  saluki: { name: ['Saluki', 'سلوقي'], species: 'Dog', face: 'dog' },
  retriever: { name: ['Golden Retriever', 'غولدن ريتريفر'], species: 'Dog', face: 'dog' },
  labrador: { name: ['Labrador', 'لابرادور'], species: 'Dog', face: 'dog' },
  shepherd: { name: ['German Shepherd', 'راعٍ ألماني'], species: 'Dog', face: 'hound' },
  husky: { name: ['Husky', 'هاسكي'], species: 'Dog', face: 'hound' },
  mixed: { name: ['Mixed breed', 'سلالة مختلطة'], species: 'Dog', face: 'hound' },
  mau: { name: ['Arabian Mau', 'ماو عربي'], species: 'Cat', face: 'cat' },
  persian: { name: ['Persian', 'شيرازي'], species: 'Cat', face: 'cat' },
  siamese: { name: ['Siamese', 'سيامي'], species: 'Cat', face: 'cat' },
  shorthair: { name: ['British Shorthair', 'بريطاني قصير الشعر'], species: 'Cat', face: 'cat' },
  lop: { name: ['Dutch rabbit', 'أرنب هولندي'], species: 'Rabbit', face: 'rabbit' },
  budgie: { name: ['Budgerigar', 'ببغاء الدرة'], species: 'Bird', face: 'bird' },
  cockatiel: { name: ['Cockatiel', 'كوكاتيل'], species: 'Bird', face: 'bird' },
} satisfies Record<string, Breed>;

/**
 * Its keys are the words that the rows use for spayed, so the lookup there cannot miss.
 */
export const yesOrNo: Record<'yes' | 'no', Pair> = { yes: ['Yes', 'نعم'], no: ['No', 'لا'] };

/** Years and months; a text stands in the shelter's book as somebody has written it. */
type Age = readonly [years: number, months: number] | string;
/**
 * Leaving out the last place means that there is a picture; 'none' makes hasPicture false. Breed
 * and colour have to be keys of the tables above.
 */
type Row = [
  name: Pair,
  breed: keyof typeof breeds,
  colour: keyof typeof colours,
  gender: 'f' | 'm',
  spayed: 'yes' | 'no',
  age: Age,
  picture?: 'none',
];
// oxfmt-ignore
const rows: Row[] = [
  [['Pepper', 'فلفل'], 'labrador', 'black', 'm', 'yes', [2, 4]],
  [['Simsim', 'سمسم'], 'mau', 'sand', 'm', 'no', [0, 5]],
  [['Zaatar', 'زعتر'], 'persian', 'grey', 'm', 'yes', [9, 0]],
  [['Rex', 'ريكس'], 'shepherd', 'brown', 'm', 'yes', [4, 1], 'none'],
  [['Kishmish', 'كشمش'], 'lop', 'brown', 'f', 'no', [1, 2]],
  [['Najma', 'نجمة'], 'saluki', 'sand', 'f', 'yes', 'about 3 years'],
  [['Hail', 'هيل'], 'shorthair', 'grey', 'f', 'yes', ''],
  [['Ward', 'ورد'], 'retriever', 'golden', 'f', 'yes', [3, 6]],
  [['Mango', 'مانجو'], 'budgie', 'green', 'm', 'no', [0, 9]],
  [['Laila', 'ليلى'], 'siamese', 'white', 'f', 'yes', [5, 3]],
  [['Zafaran', 'زعفران'], 'mau', 'ginger', 'm', 'yes', [2, 0]],
  [['Ghazala', 'غزالة'], 'saluki', 'golden', 'f', 'no', [1, 8]],
  [['Bunn', 'بن'], 'mixed', 'brown', 'm', 'yes', [7, 5]],
  [['Qamar', 'قمر'], 'persian', 'white', 'f', 'yes', [6, 10]],
  [['Fahm', 'فحم'], 'shepherd', 'black', 'm', 'no', [0, 4]],
  [['Louz', 'لوز'], 'lop', 'sand', 'm', 'yes', [2, 7]],
  [['Thalj', 'ثلج'], 'husky', 'grey', 'm', 'yes', [3, 1]],
  [['Mishmish', 'مشمش'], 'shorthair', 'ginger', 'f', 'no', [0, 3]],
  [['Sukkar', 'سكر'], 'cockatiel', 'grey', 'f', 'no', [4, 6]],
  [['Barq', 'برق'], 'saluki', 'grey', 'm', 'yes', [8, 2]],
  [['Loulou', 'لولو'], 'mau', 'black', 'f', 'yes', [1, 0], 'none'],
  [['Tamr', 'تمر'], 'retriever', 'golden', 'm', 'no', [0, 7]],
  [['Yasmin', 'ياسمين'], 'siamese', 'sand', 'f', 'yes', [11, 4]],
  [['Shams', 'شمس'], 'labrador', 'golden', 'f', 'yes', [5, 9]],
  [['Ful', 'فول'], 'mixed', 'sand', 'm', 'yes', [2, 11]],
  [['Samra', 'سمراء'], 'shorthair', 'black', 'f', 'no', [3, 3]],
  [['Habba', 'حبة'], 'lop', 'white', 'f', 'no', [0, 6]],
  [['Asal', 'عسل'], 'mixed', 'ginger', 'f', 'yes', [10, 1], 'none'],
];
/** The pets that look for a home, the one that everybody should meet first. */
export const pets = rows.map(([name, breed, colour, gender, spayed, age, picture], i) => ({
  id: `P-${1024 + i}`,
  otherId: `S-${4100 + i}`,
  name,
  breed: breeds[breed] as Breed,
  colour: colours[colour],
  gender: gender === 'f' ? ('Female' as const) : ('Male' as const),
  spayed: yesOrNo[spayed],
  age,
  hasPicture: picture !== 'none',
}));

/**
 * Counts back from today, so the date moves along and the age stays as in the list. The 3 extra
 * days put the last month fully behind: on 20 June an age of [2, 4] goes back two years, then to
 * 20 February, then to the 17th. A text is passed on unchanged, so callers cannot count on getting
 * a date.
 */
export const bornAt = (age: Age) =>
  typeof age === 'string' ? age : cityNow().subtract(age[0], 'year').subtract(age[1], 'month').subtract(3, 'day').format('YYYY-MM-DD');
