/*
 * Keeps the rumours with their true answers, and gives them to the app as a tree: categories under
 * the root, rumours under their category. Names, a price and opening hours are looked up in other
 * modules while this one loads, and are part of the finished texts from then on. The action builds
 * the tree once for a root and finds it there when asked again.
 */
import { momentDaysAgo } from '../../src/common/days';
import * as model from '../../src/features/media/model';
import { Category_NP, Rumors_NP } from '../../src/features/media/model';
import type { Pair } from '../../src/runtime/language';
import { children, create } from '../../src/runtime/objects';
import { aed } from '../advice/telling';
import { foods } from '../food/products';
import { parks } from '../parks/parks';
import { answers } from '../serve';

/** By the code of the English category, and that of its Arabic twin; the highest first, as the app orders them. */
const categories = {
  health: { codes: [450, 1389], name: ['Health And Public Safety', 'الصحة والسلامة العامة'] },
  food: { codes: [448, 1387], name: ['Food Safety', 'سلامة الغذاء'] },
  others: { codes: [0, 0], name: ['Others', 'أخرى'] },
} as const;

interface Rumour {
  /**
   * The key of the category under which the app lists it; the compiler refuses one that
   * `categories` lacks.
   */
  about: keyof typeof categories;
  /**
   * Turned into a date when the action runs, so a rumour keeps its age however long the server is
   * up.
   */
  daysAgo: number;
  title: Pair;
  /** What is true, in a sentence; and then the rest of it. */
  answer: Pair;
  /**
   * Follows the answer after a blank line in the full text; the short text leaves it out.
   */
  more: Pair;
  picture?: string;
}
/**
 * Found by English name as the module loads. If the product is renamed in its own list, taking the
 * pair apart throws and the module doesn't load; the parks below depend on their names in the same
 * way.
 */
const [barcode, sardines] = foods.find(([, name]) => name[0] === 'Harbour Sardines')!;
const park = parks.find(({ name }) => name[0] === 'Al Hadiqa Park')!;
/**
 * Takes the price from the first of the park's fees, so the order of that list matters: the answer
 * says that each visitor pays this.
 */
const entry = aed(park.fees[0]![1]);
const reserve = parks.find(({ name }) => name[0] === 'Heron Lake Reserve')!;

/** What people say, and what is true of it. What it says of a place or a product is what its own page says. */
export const rumours: readonly Rumour[] = [
  {
    about: 'food',
    daysAgo: 3,
    title: [`“${sardines[0]} are withdrawn”`, `«سحب ${sardines[1]} من الأسواق»`],
    answer: [`No: ${sardines[0]} are registered and safe to eat.`, `غير صحيح: ${sardines[1]} مسجل وآمن.`],
    more: [
      `You can look it up yourself. Choose “Food product inquiry” in the app and scan the barcode, or type its number: ${barcode}.`,
      `يمكنك التحقق بنفسك: اختر «الاستعلام عن منتج غذائي» في التطبيق وامسح الباركود، أو أدخل رقمه: ${barcode}.`,
    ],
  },
  {
    about: 'food',
    daysAgo: 26,
    title: ['“Restaurants can buy a better grade”', '«يمكن للمطاعم شراء درجة أفضل»'],
    answer: ['No: a grade comes from the last inspection alone.', 'غير صحيح: الدرجة تعتمد على آخر تفتيش وحده.'],
    more: [
      'Our inspectors come without notice. You find the grade of each restaurant on the map under “Food establishments”.',
      'يزور المفتشون المطاعم دون موعد. وتجد درجة كل مطعم على الخريطة في «المنشآت الغذائية».',
    ],
  },
  {
    about: 'health',
    daysAgo: 6,
    title: ['“Spray against mosquitoes harms children”', '«رش البعوض يضر الأطفال»'],
    answer: ['No: what we spray is harmless to people and pets.', 'غير صحيح: المواد المستخدمة لا تضر الناس ولا الحيوانات الأليفة.'],
    more: [
      'We treat streets on weekdays from 23:00 to 04:00, when nobody is on the way. If you want to, keep your windows closed for half an hour.',
      'نرش الشوارع في أيام العمل من 23:00 إلى 04:00، حين تخلو من المارة. ويمكنك إغلاق النوافذ لمدة نصف ساعة.',
    ],
  },
  {
    about: 'health',
    daysAgo: 17,
    title: [`“${reserve.name[0]} is closed because of sick birds”`, `«إغلاق ${reserve.name[1]} بسبب مرض الطيور»`],
    answer: [`No: the reserve is open, and its birds are well.`, 'غير صحيح: المحمية مفتوحة وطيورها بصحة جيدة.'],
    more: [`Opening hours: ${reserve.open[0]}.`, `ساعات العمل: ${reserve.open[1]}.`],
    picture: reserve.picture,
  },
  {
    about: 'others',
    daysAgo: 11,
    title: [`“Entry to ${park.name[0]} costs 30”`, `«الدخول إلى ${park.name[1]} بـ 30 درهمًا»`],
    answer: [`No: each visitor pays ${entry[0]}.`, `غير صحيح: يدفع كل زائر ${entry[1]}.`],
    more: [
      'The price hasn’t changed. You find the prices of all parks in the app, under “Parks”.',
      'لم يتغير السعر. وتجد أسعار جميع الحدائق في التطبيق ضمن «الحدائق».',
    ],
    picture: park.picture,
  },
];

/**
 * Works on the caller's root and changes it: new records are tied to it, and a later call depends
 * on finding them.
 */
export const actions = answers(model, {
  GET_AuthenticNews({ Lang, SmartCommunityRoot: root }) {
    const before = children(root, Category_NP);
    if (before.length) return before; // the answer that brought them got lost
    // Picks the same side of every pair, codes included: health is 450 in English and 1389
    // otherwise.
    const half = Lang === 'en' ? 0 : 1;
    // Entries come in the order in which `categories` is written, so that order is what the app
    // receives: health, food, others.
    return Object.entries(categories).map(([key, { codes, name }]) => {
      // The link to the root is what lets `children` find this category the next time; without it,
      // asking again would make a second set.
      const category = create(Category_NP, { Code: codes[half], CategoryName: name[half], Category_NP_SmartCommunityRoot: root });
      // Within a category the rumours keep the order of the list: food gets the one of 3 days ago,
      // then the one of 26. They are not returned themselves, but hang on the category through
      // `Rumors_NP_Category_NP`.
      for (const { daysAgo, title, answer, more, picture } of rumours.filter(({ about }) => about === key))
        create(Rumors_NP, {
          RumorTitle: title[half],
          RumorDate: momentDaysAgo(daysAgo),
          RumorBodySubStr: answer[half],
          RumorBody: `${answer[half]}\n\n${more[half]}`,
          RumorImage: picture,
          Rumors_NP_Category_NP: category,
        });
      return category;
    });
  },
});
