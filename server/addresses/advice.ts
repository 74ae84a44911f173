/*
 * Holds what the app's advice says about finding addresses: a topic with the words that belong to
 * it, and questions with their answers, grouped by kind. Every text is a pair, English first and
 * Arabic second.
 */
import type { Pair } from '../../src/runtime/language';
import type { Advice } from '../advice/telling';

/**
 * Used twice below, as the topic's text and as the answer to a question, so a change here reaches
 * both.
 */
const find: Pair = [
  'Choose “Find an address” on the home screen. Type a number, a name or a street, or scan the plate beside the door. Then tap “Drive To Place”.',
  'اختر «ابحث عن عنوان» في الشاشة الرئيسية، ثم أدخل رقمًا أو اسمًا أو شارعًا، أو امسح اللوحة بجانب الباب. بعد ذلك اضغط على «توجه الى المكان».',
];

/**
 * The answer on keeping places begins with signing in because the favourites refuse guests.
 */
export const advice: Advice = {
  topics: [
    {
      name: ['Find an address', 'ابحث عن عنوان'],
      words: 'house building street directions way drive navigate plate geo-address بيت مبنى شارع اتجاهات طريق لوحة العنوان الجغرافي',
      says: find,
    },
  ],
  questions: {
    // oxfmt-ignore
    requests: [
      [['What is a geo-address?', 'ما العنوان الجغرافي؟'], ['The ten digits on the plate beside the door of every building. They lead us straight to it.', 'الأرقام العشرة على اللوحة بجانب باب كل مبنى، وهي تقودنا إليه مباشرة.']],
    ],
    // oxfmt-ignore
    services: [
      [['How do I find a building?', 'كيف أجد مبنى؟'], find],
      [['Can I keep a place for later?', 'هل يمكنني حفظ مكان لوقت لاحق؟'], ['Yes. Sign in, search for the place and tap its star. It waits under “Favourites”.', 'نعم. سجل الدخول وابحث عن المكان ثم اضغط على النجمة، وتجده في «المفضلة».']],
    ],
  },
};
