import { timeRange } from '../../src/common/days';
import type { Pair } from '../../src/runtime/language';

// What the park tells of itself, beside its attractions and facilities.

export const address: Pair = ['Lumeric Park\nLumeric Road\nVarno', 'حديقة لوميريك\nطريق لوميريك\nفارنو'];
export const geoAddresses: readonly (readonly [place: Pair, number: string])[] = [
  [['Gate 1', 'بوابة ١'], '4825056184'],
  [['Gate 2', 'بوابة ٢'], '4876356444'],
  [['Gate 3', 'بوابة ٣'], '4832755700'],
];

interface Hours {
  what: Pair;
  days: Pair;
  time: Pair;
}
/** From and to, every day. */
export const hours = { park: ['08:00', '22:00'], halls: ['09:00', '21:00'] } as const;
const daily: Pair = ['Every day', 'يوميًا'];
export const openingHours: readonly Hours[] = [
  { what: ['Park', 'الحديقة'], days: daily, time: timeRange(...hours.park) },
  { what: ['The Glass House and Cave of Miracles', 'البيت الزجاجي وكهف المعجزات'], days: daily, time: timeRange(...hours.halls) },
];

export const destinations: readonly Pair[] = [
  ['Twelve orchards, each with a story', 'بساتين لكل منها قصة'],
  ['The Glass House, with plants from cooler lands', 'البيت الزجاجي بنباتات من بلاد أبرد'],
  ['The Cave of Miracles', 'كهف المعجزات'],
  ['The lake, with its path through the water', 'البحيرة وممرها بين المياه'],
];
/** In dirhams. */
export const hallFee = 10;
export const access: readonly (readonly [what: Pair, price: number, about: Pair])[] = [
  [['Park', 'الحديقة'], 0, ['Come in by any of the gates.', 'الدخول من أي من البوابات.']],
  [['The Glass House', 'البيت الزجاجي'], hallFee, ['Pay at its door, by card.', 'الدفع بالبطاقة عند المدخل.']],
  [['Cave of Miracles', 'كهف المعجزات'], hallFee, ['Pay at its door, by card.', 'الدفع بالبطاقة عند المدخل.']],
];
export const entry = access.map(([what, price]): [who: Pair, price: number] => [what, price]);
export const rules: readonly Pair[] = [
  ['Leave fruit and flowers for those who come after you.', 'اترك الثمار والأزهار لمن يأتي بعدك.'],
  ['Grills stay at home; picnics are welcome.', 'الشواء غير مسموح، والنزهات مرحب بها.'],
  ['Pets wait outside; guide dogs come in.', 'لا يسمح بدخول الحيوانات الأليفة، عدا كلاب الإرشاد.'],
  ['Bicycles are pushed inside the orchards.', 'يرجى النزول عن الدراجات داخل البساتين.'],
];

export const forPeopleOfDetermination: { about: Pair; services: readonly Pair[] } = {
  about: [
    'Every path is level, and the staff at the gates are glad to come with you.',
    'جميع الممرات مستوية، ويسعد الموظفون عند البوابات بمرافقتك.',
  ],
  services: [
    ['Parking beside gates 1 and 2', 'مواقف بجانب البوابتين 1 و2'],
    ['Wheelchairs, lent free of charge at Gate 1', 'كراسٍ متحركة تعار مجانًا عند البوابة 1'],
    ['Accessible toilets in all restrooms', 'جميع دورات المياه مهيأة لأصحاب الهمم'],
    ['Signs in Braille at every orchard', 'لوحات بطريقة برايل عند كل بستان'],
    ['Quiet hour in the Cave of Miracles, daily from 09:00', 'ساعة هادئة في كهف المعجزات يوميًا من 09:00'],
    ['Free entry to everything, with one companion', 'دخول مجاني إلى كل الأماكن مع شخص مرافق واحد'],
  ],
};
