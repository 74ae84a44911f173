/*
 * Answers two calls with the same news, once in English and once in Arabic. The archive holds its
 * texts as pairs; told takes one half of each pair and turns ages into dates, and the two handlers
 * hang the resulting items on a results object under a root, which they return. The trees differ
 * in the names of their entities and links but share their fields, so a new field goes into told
 * and reaches both.
 */
import { formatDate, momentDaysAgo } from '../../../src/common/days';
import * as model from '../../../src/features/landmark/media/model';
import type { Pair } from '../../../src/runtime/language';
import { create } from '../../../src/runtime/objects';
import { answers } from '../../serve';
import { photo } from './photos';

interface News {
  /**
   * An age instead of a date. told works the date out on each call, so the news doesn't grow older
   * while the server runs on.
   */
  daysAgo: number;
  title: Pair;
  /**
   * May be left out, as for the quiet hour; Cover_phone is then undefined.
   */
  photo?: string;
  /** What its card says, and then the rest of it. */
  short: Pair;
  /**
   * Leaves out the text of short, because told puts that in front. Blank lines part its
   * paragraphs.
   */
  more: Pair;
}
/**
 * Newest first by hand, from 1 day to 68: told and the handlers keep this order and don't sort, so
 * a new entry belongs where its age puts it.
 */
const archive: readonly News[] = [
  {
    daysAgo: 1,
    title: ['The sky deck stays open for the sunset', 'منصة المشاهدة مفتوحة حتى ما بعد الغروب'],
    photo: photo('deck', 1),
    short: [
      'On Fridays you can stay on the deck until the city lights are on.',
      'يمكنك البقاء على المنصة أيام الجمعة حتى تضاء أنوار المدينة.',
    ],
    more: [
      'The last lift goes up at 20:15. From the glass floor you see the old town on one side and the new towers on the other.\n\nYour ticket counts as on any other day. Come an hour before sunset: the queue is short then.',
      'ينطلق آخر مصعد في الساعة 20:15. ومن الأرضية الزجاجية ترى المدينة القديمة من جهة والأبراج الحديثة من الجهة الأخرى.\n\nالتذكرة المعتادة تكفي. ننصح بالوصول قبل الغروب بساعة، فالانتظار حينها أقصر.',
    ],
  },
  {
    daysAgo: 6,
    title: ['A dhow as old as the harbour', 'سفينة بعمر الميناء'],
    photo: photo('museum', 2),
    short: [
      'The museum shows a model that a family of boat builders has kept for a hundred years.',
      'يعرض المتحف نموذجًا احتفظت به عائلة من صناع السفن مئة عام.',
    ],
    more: [
      'It was made with the tools that built the real ships, and every rope can be moved. The family’s youngest boat builder shows how, each Saturday at 11:00.\n\nThe museum is part of every visit.',
      'صنع النموذج بالأدوات التي بنيت بها السفن الحقيقية، وكل حبل فيه يتحرك. ويعرض أصغر صناع العائلة طريقة عمله كل سبت في الساعة 11:00.\n\nزيارة المتحف جزء من كل تذكرة.',
    ],
  },
  {
    daysAgo: 13,
    title: ['Quiet hour on Monday mornings', 'ساعة هادئة صباح كل اثنين'],
    short: [
      'No music, softer light and fewer people, from 09:00 to 10:00.',
      'دون موسيقى، بإضاءة خافتة وعدد أقل من الزوار، من 09:00 إلى 10:00.',
    ],
    more: [
      'The hour is for everybody who finds a full deck too loud. Our staff know the way to a calm room on each floor.\n\nPeople of determination come in free of charge, with one companion.',
      'خصصنا هذه الساعة لكل من يزعجه الازدحام. ويرشدك موظفونا إلى غرفة هادئة في كل طابق.\n\nالدخول مجاني لأصحاب الهمم مع شخص مرافق واحد.',
    ],
  },
  {
    daysAgo: 24,
    title: ['The fountain garden blooms again', 'حديقة النوافير تزهر من جديد'],
    photo: photo('garden', 3),
    short: ['New trees give shade to the way from the gate to the lift.', 'أشجار جديدة تظلل الطريق من البوابة إلى المصعد.'],
    more: [
      'Forty ghaf trees were planted over the summer. They need little water, and the fountains now use each drop again and again.\n\nThe garden is open to everybody, also without a ticket.',
      'زرعنا أربعين شجرة غاف خلال الصيف، وهي لا تحتاج إلا إلى القليل من الماء، كما تعيد النوافير استخدام كل قطرة.\n\nالحديقة مفتوحة للجميع، حتى دون تذكرة.',
    ],
  },
  {
    daysAgo: 41,
    title: ['A million visitors this year', 'مليون زائر هذا العام'],
    photo: photo('visitors', 0),
    short: [
      'The millionth was Salma, eight years old, who came with her grandfather.',
      'كانت الزائرة المليون سلمى، وعمرها ثمانية أعوام، وقد جاءت مع جدها.',
    ],
    more: [
      'She pressed the button that lights the Frame in the evening, and chose green.\n\nMost people come in the cool months; in summer the mornings are the best time.',
      'ضغطت سلمى على الزر الذي يضيء البرواز في المساء، واختارت اللون الأخضر.\n\nيأتي معظم الزوار في الأشهر المعتدلة، أما في الصيف فالصباح أفضل وقت للزيارة.',
    ],
  },
  {
    daysAgo: 68,
    title: ['Old photos of Varno wanted', 'نبحث عن صور قديمة لمدينة فارنو'],
    photo: photo('town', 4),
    short: [
      'Bring a photo from before the towers, and see it on the museum’s wall.',
      'أحضر صورة التقطت قبل بناء الأبراج لتراها على جدار المتحف.',
    ],
    more: [
      'We copy it while you wait, and you take it home again. Tell us who is on it and where it was taken.\n\nThe desk beside the shop is open from 10:00 to 18:00.',
      'ننسخ الصورة أثناء انتظارك وتعود معك إلى البيت. أخبرنا من يظهر فيها وأين التقطت.\n\nالمكتب المجاور للمتجر مفتوح من 10:00 إلى 18:00.',
    ],
  },
];

/**
 * Makes the fields ready to be spread into create, under the names they have there. Descriptions
 * repeats the short text, then a blank line and the rest, so the full story can be read without
 * the card. Half 0 gives English, 1 Arabic.
 */
const told = (half: 0 | 1) =>
  archive.map(({ daysAgo, title, photo: Cover_phone, short, more }) => ({
    Title: title[half],
    Date: formatDate(momentDaysAgo(daysAgo)),
    Cover_phone,
    Short_description: short[half],
    Descriptions: `${short[half]}\n\n${more[half]}`,
  }));

/**
 * Builds from the top down, because a child names its parent when it is created: root, then
 * results, then one item for each story.
 */
function inEnglish() {
  const root = create(model.Value);
  const results = create(model.Results, { Results_Value: root });
  for (const news of told(0)) create(model.JsonObject, { ...news, JsonObject_Results: results });
  return root;
}
/**
 * Keeps the shape of inEnglish with entities of its own, so a change to the tree there has to be
 * made here as well.
 */
function inArabic() {
  const root = create(model.News_Value_Ar);
  const results = create(model.News_Results_Ar, { News_Results_Ar_News_Value_Ar: root });
  for (const news of told(1)) create(model.News_JsonObject_Ar, { ...news, News_JsonObject_Ar_News_Results_Ar: results });
  return root;
}

/**
 * News comes first among the spreads in the media index, so a later module with a Microflow key of
 * its own would replace the English list.
 */
export const actions = answers(model, { Microflow: inEnglish, MF_CallRest_News_Ar: inArabic });
