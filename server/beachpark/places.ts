/*
 * Holds the fixed list of what there is in the park and finds places in it by their number, by the
 * guide's type or by the bookings' type. Entries pass through one builder, which derives position
 * and floor from a spot on the map sheet. The chalets are computed in a row, while the others are
 * written out with their coordinates. All of it is built once, when the module loads, and lookups
 * keep the order of the list and hand out the shared objects themselves.
 */
import type { Pair } from '../../src/runtime/language';
import { timeRange } from '../../src/common/days';
import { positionOf, spotAt, type Position, type Spot } from '../maps/ground/sheet';
import { hours } from './facts';

// What there is in the beach park: the bookings and the guide speak of the same places, but number their kinds differently.

/** By the number that the guide gives each kind. */
// oxfmt-ignore
const guideTypes = {
  '1': 'chalet', '2': 'grill', '3': 'playground', '4': 'lawn', '5': 'sport', '6': 'stage', '8': 'café', '12': 'beach', '13': 'changing room', '14': 'toilets',
  '15': 'accessible toilet', '17': 'prayer room', '18': 'smart place', '19': 'seats', '20': 'picnic', '21': 'track', '22': 'bus stop', '23': 'taxi stop', '24': 'bicycles', '25': 'wheelchairs',
} as const;
/**
 * Derived from the values above, which works because they are declared as constants. A new kind
 * needs a guide number there before a place can have it, and an entry in bookingTypes before
 * placesToBook can find it.
 */
type Kind = (typeof guideTypes)[keyof typeof guideTypes];
/** By the number that the bookings give them. */
const bookingTypes: { [type: string]: readonly Kind[] | undefined } = {
  '1': ['sport'],
  '2': ['grill'],
  '3': ['lawn', 'stage'],
  '4': ['playground'],
  '5': ['sport'],
};

/**
 * One object serves all requests. The fields are readonly, but those inside details are not, so a
 * change there would show up everywhere until the server restarts.
 */
export interface Place {
  /**
   * Must be unique, as placeNumbered stops at the first match. The tours name their stops by it
   * too, so changing one here means changing it there.
   */
  readonly id: number;
  readonly kind: Kind;
  readonly name: Pair;
  /**
   * English first and Arabic second, as in the other pairs; readers pick them by index.
   */
  readonly description: Pair;
  /**
   * Worked out from the spot on the sheet, so it has been through that conversion even where
   * coordinates were given.
   */
  readonly position: Position;
  readonly details: Details;
}
export interface Details {
  /**
   * How many people fit in; the listing sends it as text.
   */
  people: number;
  squareMetres: number;
  /**
   * Follows from where the place lies, so it can't be given when a place is declared.
   */
  floor: Pair;
  access: Pair;
  /** In dirhams; only what can be booked has one. */
  fare?: string;
}

export const forLadies: Pair = ['Ladies only', 'للسيدات فقط'];
/**
 * What a place gets when its declaration leaves out the last argument.
 */
const forAll: Pair = ['Everyone', 'للجميع'];
const sand: Pair = ['Sand', 'رمل'];
const grass: Pair = ['Grass', 'عشب'];

/**
 * Builds a place from its short form. The tuple holds people, square metres and fare: [12, 40,
 * '99.50'] is a grill area for 12 on 40 square metres. A café gives only the first two, so its
 * fare is undefined and the website's map leaves it out.
 */
function place(
  id: number,
  kind: Kind,
  name: Pair,
  description: Pair,
  spot: Spot,
  [people, squareMetres, fare]: [people: number, squareMetres: number, fare?: string],
  access = forAll,
): Place {
  // The second number of the spot decides the floor. The chalets lie at exactly 320, so the limit
  // has to include that value for them to stand on sand.
  const floor = spot[1] <= 320 ? sand : grass;
  return { id, kind, name, description, position: positionOf(spot), details: { people, squareMetres, fare, floor, access } };
}
/**
 * Lets a place be declared by its latitude and longitude. These become a spot first, because the
 * floor is chosen by the spot, and the builder then turns it back into a position.
 */
const at = (lat: number, lng: number) => spotAt({ lat, lng });

/**
 * Twelve chalets side by side: index 0 gives number 101, "Chalet 01" and a first coordinate of
 * 7100, index 11 gives 112, "Chalet 12" and 7100 + 110 * 11 = 8310. The beach tour counts on 101
 * and 112 being among them.
 */
const chalets = Array.from({ length: 12 }, (_, index) => {
  const number = String(index + 1).padStart(2, '0');
  // The index starts at zero, so the large ones are Chalet 09 to Chalet 12, numbered 109 to 112.
  // They take 14 people on 110 square metres instead of 8 on 60.
  const isLarge = index >= 8;
  return place(
    101 + index,
    'chalet',
    [`Chalet ${number}`, `شاليه ${number}`],
    isLarge
      ? ['For two families, with a covered terrace, a grill and a kitchen.', 'لعائلتين، مع شرفة مظللة وشواية ومطبخ.']
      : ['Right on the beach, with a shaded terrace, a grill and a shower.', 'على الشاطئ مباشرة، مع شرفة مظللة وشواية ودش.'],
    [7100 + 110 * index, 320],
    isLarge ? [14, 110, '950.00'] : [8, 60, '1500.00'],
  );
});

/**
 * Needed before the list below, whose Family Beach puts the English text into one description and
 * the Arabic into the other. It is read once, so the description keeps the hours known at start.
 */
const guarded = timeRange(...hours.lifeguards);
// oxfmt-ignore
export const places: readonly Place[] = [
  ...chalets,
  place(121, 'grill', ['Palm Grill Area', 'منطقة النخيل للشواء'], ['Two grills and long tables under the palms, near the gate.', 'شوايتان وطاولات طويلة تحت النخيل، قرب البوابة.'], at(25.321181, 55.348386), [12, 40, '99.50']),
  place(122, 'grill', ['Shore Grill Area', 'منطقة الشاطئ للشواء'], ['Four grills by the water, with a view of the sunset.', 'أربع شوايات على الماء بإطلالة على الغروب.'], at(25.334343, 55.359169), [20, 70, '150.00']),
  place(131, 'playground', ['Dolphin Playground', 'ملعب الدلفين للأطفال'], ['Slides, swings and a splash fountain in the shade.', 'زحاليق وأراجيح ونافورة لعب في الظل.'], at(25.322566, 55.348418), [60, 900, '200.00']),
  place(141, 'lawn', ['Sunset Lawn', 'ساحة الغروب'], ['An open lawn for parties, with power and lights.', 'ساحة عشبية مفتوحة للحفلات، مزودة بالكهرباء والإنارة.'], at(25.330833, 55.359656), [400, 2500, '2500.00']),
  place(151, 'sport', ['Volleyball Arena', 'ملعب الكرة الطائرة'], ['A court with a net, a ball and seats for friends.', 'ملعب مع شبكة وكرة ومقاعد للأصدقاء.'], at(25.3348, 55.362556), [24, 360, '120.00']),
  place(152, 'sport', ['Football Pitch', 'ملعب كرة القدم'], ['A pitch with goals, lights and changing rooms.', 'ملعب مع مرميين وإنارة وغرف تبديل.'], at(25.336154, 55.364958), [22, 1800, '250.00']),
  place(161, 'stage', ['Open-air Theatre', 'المسرح المكشوف'], ['Steps of stone around a large stage.', 'مدرجات حجرية حول مسرح كبير.'], at(25.329003, 55.359505), [600, 1500, '3000.00']),
  place(162, 'stage', ['Small Stage', 'المسرح الصغير'], ['For music and puppets, beside the theatre.', 'للموسيقى وعروض الدمى، بجانب المسرح.'], at(25.328008, 55.359601), [80, 200, '700.00']),
  place(181, 'café', ['Pelican Café', 'مقهى البجع'], ['Breakfast, sandwiches and ice cream.', 'فطور وشطائر ومثلجات.'], at(25.320918, 55.345768), [80, 300]),
  place(182, 'café', ['Mango Kiosk', 'كشك المانجو'], ['Fresh juice, water and fruit.', 'عصائر طازجة وماء وفواكه.'], at(25.333756, 55.357204), [10, 20]),
  place(191, 'beach', ['Family Beach', 'شاطئ العائلات'], [`Calm water, with lifeguards from ${guarded[0]}.`, `مياه هادئة، ومنقذون ${guarded[1]}.`], at(25.327092, 55.347552), [900, 9000]),
  place(192, 'beach', ["Ladies' Beach", 'شاطئ السيدات'], ['Screened from view, with women as lifeguards.', 'شاطئ محجوب عن الأنظار، مع منقذات.'], at(25.339256, 55.360981), [300, 4000], forLadies),
  place(201, 'changing room', ["Ladies' Changing Room", 'غرفة تبديل الملابس للسيدات'], ['With lockers and showers.', 'مع خزائن ودش.'], at(25.338457, 55.361765), [12, 60], forLadies),
  place(211, 'toilets', ['Toilets', 'دورات المياه'], ['Beside the gate, with a room to change babies.', 'بجانب البوابة، مع غرفة لتغيير حفاضات الأطفال.'], at(25.319432, 55.347037), [10, 50]),
  place(221, 'accessible toilet', ['Accessible Toilet', 'دورة مياه لأصحاب الهمم'], ['Beside the gate, without a step.', 'بجانب البوابة، دون درجات.'], at(25.31941, 55.347298), [2, 12]),
  place(231, 'prayer room', ['Prayer Room', 'مصلى'], ['Rooms for men and for women, with a place to wash.', 'غرفة للرجال وأخرى للنساء، مع مكان للوضوء.'], at(25.323259, 55.353252), [40, 90]),
  place(241, 'smart place', ['Solar Charging Point', 'نقطة شحن بالطاقة الشمسية'], ['Charges six phones with the sun.', 'تشحن ستة هواتف بالطاقة الشمسية.'], at(25.32393, 55.346299), [6, 10]),
  place(251, 'seats', ['Shaded Seats', 'جلسات مظللة'], ['Benches and tables with a view of the sea.', 'مقاعد وطاولات بإطلالة على البحر.'], at(25.324769, 55.350874), [30, 120]),
  place(261, 'picnic', ['Picnic Lawn', 'ساحة التنزه'], ['Bring a blanket; grills stay in the grill areas.', 'أحضر بساطك، والشواء في مناطق الشواء فقط.'], at(25.331927, 55.36259), [200, 3000]),
  place(271, 'track', ['Running Track', 'مسار الجري'], ['Soft ground, 800 metres round.', 'أرضية مرنة بطول 800 متر.'], at(25.338239, 55.365681), [50, 2400]),
  place(281, 'bus stop', ['Bus Stop', 'موقف الحافلات'], ['In front of the gate.', 'أمام البوابة.'], at(25.317787, 55.347551), [30, 60]),
  place(282, 'taxi stop', ['Taxi Stop', 'موقف سيارات الأجرة'], ['To the right of the gate.', 'على يمين البوابة.'], at(25.318249, 55.348205), [8, 80]),
  place(283, 'bicycles', ['Bicycle Stand', 'موقف الدراجات الهوائية'], ['With an air pump.', 'مع مضخة هواء.'], at(25.318594, 55.34828), [40, 50]),
  place(284, 'wheelchairs', ['Beach Wheelchairs', 'كراسٍ متحركة للشاطئ'], ['They roll on sand; lent free of charge.', 'تسير على الرمل، وتعار مجانًا.'], at(25.318639, 55.347761), [6, 15]),
];

/**
 * Takes numbers and text alike: 181 and "181" both find the Pelican Café. A missing id becomes
 * NaN, which equals nothing, so the result is undefined, and callers must reckon with that.
 */
export const placeNumbered = (id: string | number | undefined) => places.find(place => place.id === Number(id));
/** The places of a type as the guide numbers them. */
export const placesInGuide = (type = '') => places.filter(({ kind }) => kind === guideTypes[type as keyof typeof guideTypes]);
/** The places of a type as the bookings number them. */
export const placesToBook = (type = '') =>
  places.filter(({ kind }) => Object.hasOwn(bookingTypes, type) && bookingTypes[type]!.includes(kind));
/**
 * These are the very objects that open the list of places, not copies, so a chalet found by either
 * way is the same one.
 */
export { chalets };
