/*
 * Holds the texts and drawings for the numbered areas of the park's plan, with prices and closing
 * times taken from the facts so that both tell the same. An area's number ties everything
 * together: contentIn looks up the name by it, and the groups beside the synchronised places list
 * the same numbers. Attractions take 1 to 18 and facilities 19 to 32, with no number twice. Every
 * text is a pair, English first and Arabic second, of which contentIn picks one half. The order of
 * both lists is the order in which contentIn creates their objects.
 */
import { aed } from '../../src/common/amounts';
import type { Pair } from '../../src/runtime/language';
import { hallFee, hours } from './facts';

/** What there is to see, by the number of its area on the plan. */
export interface Attraction {
  /**
   * The number as a string, since it is compared with the plan's ids as text. It has to be an area
   * that areaWith finds: contentIn reads the name from the result without a check, so a number
   * that the plan lacks would make the whole content fail, not this attraction alone.
   */
  area: string;
  /**
   * A name for drawingUrl, not a URL. One picture serves as both icon and banner, and also for
   * those plants that name no drawing of their own. Two areas may share one, as 15 and 16 do with
   * 'play'.
   */
  drawing: string;
  /**
   * Position decides the language: index 0 is shown in English and index 1 in Arabic, so swapped
   * halves would still compile and show the wrong text.
   */
  summary: Pair;
  /**
   * Facts below the summary, each made into a description of its own in this order. Leaving them
   * out counts as an empty list: area 4 still gets its Descriptions object, with nothing in it.
   */
  lines?: readonly Pair[];
  /**
   * Without a drawing, a plant is shown with that of its attraction. In area 18 the olive gets
   * 'olives' that way, while the fig beside it has to name 'fig'. In area 2 each plant names its
   * own, or all three would show the glasshouse.
   */
  plants?: readonly { name: Pair; about: Pair; drawing?: string }[];
}
/**
 * Lets the list name a plant in one call. A drawing left out is still a property here, with the
 * value undefined; the default in contentIn treats that as missing and takes the attraction's
 * drawing.
 */
const plant = (name: Pair, about: Pair, drawing?: string) => ({ name, about, drawing });
/**
 * The fee of 10 as a pair, worked out once when the module loads. Areas 2 and 8 put entry[0] into
 * their English text and entry[1] into the Arabic one, so a new hallFee changes these lines and
 * the access prices together.
 */
const entry = aed(hallFee);

// oxfmt-ignore
export const attractions: readonly Attraction[] = [
  { area: '1', drawing: 'smart', summary: ['A tree of steel that gives light, shade and power for your phone.', 'شجرة من الفولاذ تمنح الضوء والظل والطاقة لهاتفك.'],
    lines: [['Charging places for twelve phones', 'أماكن شحن لاثني عشر هاتفًا'], ['Lit by the day’s own sun after dark', 'تضيء مساءً بشمس النهار']] },
  { area: '2', drawing: 'glasshouse', summary: ['Cool and humid under glass: plants that need another climate than ours.', 'أجواء باردة ورطبة تحت الزجاج لنباتات تحتاج إلى مناخ آخر.'],
    lines: [[`Entry ${entry[0]}, open until ${hours.halls[1]}`, `رسوم الدخول ${entry[1]}، مفتوح حتى ${hours.halls[1]}`], ['Please don’t pick the fruit', 'يرجى عدم قطف الثمار']],
    plants: [plant(['Banana', 'الموز'], ['A herb as high as a house. Each stem bears fruit once.', 'عشبة بارتفاع بيت، وكل ساق تثمر مرة واحدة.'], 'banana'), plant(['Fig', 'التين'], ['Its flowers bloom inside the fruit.', 'تتفتح أزهاره داخل الثمرة.'], 'fig'), plant(['Ginger', 'الزنجبيل'], ['What we eat is its stem, which grows under the ground.', 'ما نأكله هو ساقه التي تنمو تحت الأرض.'], 'ginger')] },
  { area: '3', drawing: 'lake', summary: ['A path leads through the middle of the lake, with water standing on both sides.', 'ممر يشق وسط البحيرة، والماء قائم على جانبيه.'],
    lines: [['Water show every evening at 19:00', 'عرض مائي كل مساء في الساعة 19:00']] },
  { area: '4', drawing: 'onion', summary: ['Rows of onions and leeks, with a bench for those who weep.', 'صفوف من البصل والكراث، ومقعد لمن تدمع عيناه.'],
    plants: [plant(['Onion', 'البصل'], ['Grown by people for more than five thousand years.', 'يزرعه الناس منذ أكثر من خمسة آلاف عام.'])] },
  { area: '5', drawing: 'citron', summary: ['The scent of citrus in the shade of low trees.', 'عطر الحمضيات في ظل أشجار قصيرة.'],
    plants: [plant(['Citron', 'الأترج'], ['Mostly peel, and that is the best of it: it is candied.', 'معظمه قشر، وهو ألذ ما فيه حين يُحلى بالسكر.'])] },
  { area: '6', drawing: 'cucumber', summary: ['Cucumbers and melons climb over arches that you walk through.', 'خيار وشمام يتسلقان أقواسًا تمر من تحتها.'],
    plants: [plant(['Cucumber', 'الخيار'], ['Almost all water: it cools on hot days.', 'معظمه ماء، لذلك ينعش في الأيام الحارة.'])] },
  { area: '7', drawing: 'sidra', summary: ['Old sidr trees, whose honey is known far beyond the city.', 'أشجار سدر معمرة، وعسلها معروف خارج المدينة.'],
    plants: [plant(['Sidr', 'السدر'], ['Lives on little water and gives shade all year.', 'يكتفي بالقليل من الماء ويمنح الظل طوال العام.'])] },
  { area: '8', drawing: 'cave', summary: ['Seven chambers of light and sound tell old stories of wonders.', 'سبع حجرات من الضوء والصوت تروي قصص المعجزات.'],
    lines: [[`Entry ${entry[0]}, a round takes 30 minutes`, `رسوم الدخول ${entry[1]}، ومدة الجولة 30 دقيقة`], ['Level all the way, also for wheelchairs', 'أرضية مستوية تناسب الكراسي المتحركة']] },
  { area: '9', drawing: 'grapes', summary: ['Vines grow over long walks, heavy with fruit in June.', 'كروم تظلل ممرات طويلة، وتثقلها الثمار في يونيو.'],
    plants: [plant(['Grape', 'العنب'], ['Dried in the sun it becomes a raisin.', 'يصبح زبيبًا حين يجف تحت الشمس.'])] },
  { area: '10', drawing: 'lentil', summary: ['A small field like those that once fed whole villages.', 'حقل صغير كالحقول التي كانت تطعم قرى كاملة.'],
    plants: [plant(['Lentil', 'العدس'], ['It makes the soil richer for whatever grows next.', 'يغني التربة لما يزرع بعده.'])] },
  { area: '11', drawing: 'basil', summary: ['Touch the leaves, then smell your fingers.', 'المس الأوراق ثم شم أصابعك.'],
    plants: [plant(['Basil', 'الريحان'], ['Bees love its white flowers.', 'يحب النحل أزهاره البيضاء.'])] },
  { area: '12', drawing: 'blackseed', summary: ['Blue flowers in spring, small black seeds in summer.', 'أزهار زرقاء في الربيع وبذور سوداء صغيرة في الصيف.'],
    plants: [plant(['Black seed', 'الحبة السوداء'], ['Baked on bread, and pressed into oil.', 'تُرش على الخبز ويُعصر منها الزيت.'])] },
  { area: '13', drawing: 'palms', summary: ['Two hundred palms round a spring, the quietest place in the park.', 'مئتا نخلة حول نبع، وهو أهدأ مكان في الحديقة.'],
    plants: [plant(['Date palm', 'نخلة التمر'], ['Bears for a hundred years, in three steps: kimri, khalal, rutab.', 'تثمر مئة عام، وتنضج ثمارها على مراحل: كمري وخلال ورطب.'])] },
  { area: '14', drawing: 'ginger', summary: ['High leaves and a warm scent, in half shade.', 'أوراق عالية وعطر دافئ في شبه الظل.'],
    plants: [plant(['Ginger', 'الزنجبيل'], ['Fresh in tea, dried in cakes.', 'طازجًا في الشاي ومجففًا في الكعك.'])] },
  { area: '15', drawing: 'play', summary: ['Slides and swings for children up to six.', 'زحاليق وأراجيح للأطفال حتى سن السادسة.'], lines: [['Soft ground and shade all day', 'أرضية مرنة وظل طوال اليوم']] },
  { area: '16', drawing: 'play', summary: ['Nets and towers for those who climb.', 'شباك وأبراج لمحبي التسلق.'], lines: [['For children from 6 to 14', 'للأطفال من 6 إلى 14 سنة']] },
  { area: '17', drawing: 'pomegranate', summary: ['Red flowers first, then red fruit.', 'أزهار حمراء ثم ثمار حمراء.'],
    plants: [plant(['Pomegranate', 'الرمان'], ['Several hundred seeds in each fruit: count them.', 'في كل ثمرة مئات الحبات، جرب أن تعدها.'])] },
  { area: '18', drawing: 'olives', summary: ['Silver leaves beside large green ones.', 'أوراق فضية بجانب أوراق خضراء كبيرة.'],
    plants: [plant(['Olive', 'الزيتون'], ['Some trees still bear after a thousand years.', 'بعض أشجاره يثمر بعد ألف عام.']), plant(['Fig', 'التين'], ['Sweetest in August.', 'أحلى ما يكون في أغسطس.'], 'fig')] },
];

/** What there is to use, by its area, with its drawing. */
// oxfmt-ignore
export const facilities: readonly (readonly [area: string, drawing: string])[] = [
  ['19', 'toilets'], ['20', 'toilets'], ['21', 'toilets'], ['22', 'toilets'], ['23', 'toilets'], ['24', 'toilets'], ['25', 'café'],
  ['26', 'gate'], ['27', 'gate'], ['28', 'gate'], ['29', 'parking'], ['30', 'parking'], ['31', 'office'], ['32', 'mosque'],
];
