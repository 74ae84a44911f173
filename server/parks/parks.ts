/*
 * Holds the facts about the parks, and the helpers that put hours and prices into words. Each text
 * is a pair, English first and Arabic second, and readers pick a half by its index. The helper
 * park builds each entry from its arguments, deriving the picture and the phone. Some entries take
 * names, hours, fees or entrances from the facts of other modules, so a change there shows here
 * too.
 */
import { aed } from '../../src/common/amounts';
import { timeRange } from '../../src/common/days';
import type { Pair } from '../../src/runtime/language';
import * as beachPark from '../beachpark/facts';
import { drawingUrl } from '../drawings';
import * as landmark from '../landmark/facts';
import type { Position } from '../maps/ground/sheet';
import * as themedPark from '../themedpark/facts';

/** A park, a beach or a sight of the city, as its visitors are told of it. */
export interface Park {
  /**
   * Goes out as _id in the feed, and its last two digits make the default phone number.
   */
  id: number;
  name: Pair;
  kind: 'Ponds' | 'Regular' | 'Attraction';
  /** Where more about it stands in the app: "2" the beach park, "4" the themed park, "5" the landmark. */
  page?: '2' | '4' | '5';
  /**
   * The feed sends both coordinates as text.
   */
  entrance: Position;
  /**
   * The advice groups parks by the English half, so two parks share a line only if these texts are
   * equal to the letter.
   */
  open: Pair;
  /** What each kind of visitor pays, in dirhams; nobody pays where there are none. */
  fees: readonly (readonly [who: Pair, price: number])[];
  about: Pair;
  /** What there is to see and to use. */
  has: readonly Pair[];
  /**
   * Derived from the id unless the entry brings its own.
   */
  phone: string;
  picture: string;
}

/**
 * Takes two times such as '08:00' and '22:00'. The words around the range are added for each
 * language, since timeRange gives only the range itself, again as a pair.
 */
function daily(from: string, to: string): Pair {
  const hours = timeRange(from, to);
  return [`Every day from ${hours[0]}`, `يوميًا ${hours[1]}`];
}
const always: Pair = ['Always open', 'مفتوح دائمًا'];
const everybody: Pair = ['Each visitor', 'لكل زائر'];
/**
 * A price of 0 reads “free” instead of an amount. That differs from a park with no fees at all,
 * where this isn't called.
 */
export const priceInWords = (price: number): Pair => (price ? aed(price) : ['free', 'مجانًا']);
/** 'Each visitor: 5.00 AED' */
export function feeInWords([who, price]: Park['fees'][number]): Pair {
  // A visitor who enters for nothing still gets a line, such as 'Each visitor: free'.
  const [english, arabic] = priceInWords(price);
  return [`${who[0]}: ${english}`, `${who[1]}: ${arabic}`];
}
/**
 * Latitude comes first, as in the calls below.
 */
const at = (lat: number, lng: number): Position => ({ lat, lng });
/**
 * This pair and the next are shared by several parks, so their wording changes everywhere at once.
 */
const pond: Pair = ['Pond', 'بحيرة صغيرة'];
const playground: Pair = ['Playground', 'ملعب للأطفال'];

/**
 * Fills in what follows from the other arguments. The phone ends in 6100 plus the last two digits
 * of the id: 73204 gives 6104 and 73150 gives 6150, so ids with the same last two digits would
 * share a number. What stands in more is spread last and therefore wins, as with the phone of the
 * first park; it also brings page, which most parks lack.
 */
const park = (
  id: number,
  name: Pair,
  kind: Park['kind'],
  drawing: string,
  entrance: Position,
  open: Pair,
  fees: Park['fees'],
  about: Pair,
  has: readonly Pair[],
  more?: Partial<Park>,
): Park => ({
  id,
  name,
  kind,
  entrance,
  open,
  fees,
  about,
  has,
  picture: drawingUrl(drawing),
  phone: `+9714000${6100 + (id % 100)}`,
  ...more,
});

// oxfmt-ignore
export const parks: readonly Park[] = [
  park(73201, beachPark.parkName, 'Attraction', 'chalet', beachPark.gate, daily(...beachPark.hours.park), beachPark.entry,
    ['A day by the sea, with chalets right on the beach.', 'يوم على البحر، مع شاليهات على الشاطئ مباشرة.'],
    [['Chalets', 'شاليهات'], ['Beaches with lifeguards', 'شواطئ مع منقذين'], ['Pool', 'مسبح'], ['Sports courts', 'ملاعب رياضية'], ['Open-air theatre', 'مسرح مكشوف']], { page: '2', phone: beachPark.phone }),
  park(73202, ['Lumeric Park', 'حديقة لوميريك'], 'Attraction', 'glasshouse', at(25.2365, 55.4715), daily(...themedPark.hours.park), themedPark.entry,
    ['Twelve orchards round a lake, each with a story of its own.', 'بساتين حول بحيرة، ولكل بستان قصته.'],
    [['Orchards', 'بساتين'], ['Lake', 'بحيرة'], ['Two play areas', 'منطقتا ألعاب'], ['Mosque', 'مسجد'], ['Café', 'مقهى']], { page: '4' }),
  park(73203, landmark.name, 'Attraction', 'frame', landmark.entrance, daily(...landmark.hours), landmark.entry,
    ['The whole city in one picture, from the old town to the desert.', 'المدينة كلها في صورة واحدة، من البلدة القديمة إلى الصحراء.'],
    [['Sky deck', 'منصة المشاهدة'], ['Museum', 'متحف'], ['Shop', 'متجر']], { page: '5' }),
  park(73204, ['Al Hadiqa Park', 'الحديقة الكبرى'], 'Regular', 'garden', at(25.17993, 55.265042), daily('08:00', '22:00'), [[everybody, 3]],
    ['Wide lawns and shaded paths in the middle of the city.', 'مساحات خضراء وممرات مظللة في وسط المدينة.'], [pond, ['Paths for walking', 'ممرات للمشي'], playground, ['Bicycles for hire', 'دراجات هوائية للإيجار']]),
  park(73205, ['Al Rawda Park', 'حديقة الروضة'], 'Ponds', 'boats', at(25.182536, 55.29729), daily('08:00', '22:00'), [[everybody, 3]],
    ['Row across the pond, then rest under the trees.', 'جولة بالقارب في البحيرة، ثم استراحة تحت الأشجار.'], [pond, ['Boats', 'قوارب'], playground]),
  park(73150, ['Heron Lake Reserve', 'محمية بحيرة البلشون'], 'Ponds', 'heron', at(25.232558, 55.411494), daily('07:00', '18:00'), [],
    ['Herons and flamingos, seen from close by.', 'طيور البلشون والنحام عن قرب.'], [['Hides to watch birds', 'أكواخ لمراقبة الطيور'], ['Boardwalk', 'ممشى خشبي']]),
  park(73206, ['Buhaira Lakeside', 'متنزه البحيرة'], 'Ponds', 'lake', at(25.249537, 55.391543), always, [],
    ['A long path by the water, beautiful in the evening.', 'ممشى طويل على الماء، وأجمل ما يكون مساءً.'], [['Lakeside path', 'ممشى على البحيرة'], ['Places for fishing', 'أماكن لصيد السمك']]),
  park(73207, ['Al Falah Garden', 'حديقة الفلاح'], 'Regular', 'play', at(25.324153, 55.368516), daily('08:00', '22:00'), [],
    ['The neighbourhood’s garden, made for children.', 'حديقة الحي للأطفال.'], [playground, ['Football pitch', 'ملعب كرة قدم']]),
  park(73208, ['Al Fadila Garden', 'حديقة الفضيلة'], 'Regular', 'palms', at(25.12643, 55.202238), daily('08:00', '22:00'), [],
    ['A quiet garden with seats under the palms.', 'حديقة هادئة مع جلسات تحت النخيل.'], [playground, ['Shaded seats', 'جلسات مظللة']]),
  park(73209, ['Al Mawj Beach', 'شاطئ الموج'], 'Attraction', 'beach', at(25.376616, 55.387353), ['Always open; lifeguards from 08:00 to 18:00', 'مفتوح دائمًا، والمنقذون من 08:00 إلى 18:00'], [],
    ['Soft sand and shallow water.', 'رمال ناعمة ومياه ضحلة.'], [['Beach', 'شاطئ'], ['Showers', 'مرافق استحمام'], ['Kiosks', 'أكشاك']]),
  park(73210, ['Museum of the Dhow', 'متحف المحمل'], 'Attraction', 'dhow', at(25.262623, 55.301441), daily('09:00', '18:00'), [[everybody, 10]],
    ['How the city’s ships were built, and where they sailed.', 'كيف بنيت سفن المدينة وإلى أين أبحرت.'], [['Old ships', 'سفن قديمة'], ['Workshop', 'ورشة'], ['Guided tours', 'جولات مع مرشد']]),
];
