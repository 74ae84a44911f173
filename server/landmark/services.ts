/*
 * Holds the visitor services as fixed data in English and Arabic, for other modules to import.
 * There is no logic beyond drawingUrl, which is called for each picture as the module loads, not
 * when a service is shown.
 */
import type { Pair } from '../../src/runtime/language';
import { drawingUrl } from '../drawings';

/**
 * The tuple type of about asks for at least one pair, so its first entry, the introduction, can be
 * read without a check; the others are short facts and may be as many as needed.
 */
interface Service {
  /**
   * Distinct for each service; a new one needs a number of its own.
   */
  id: string;
  /**
   * English first, then Arabic, as in the pairs of about.
   */
  name: Pair;
  picture: string;
  /** What it is, then what else there is to know of it. */
  about: readonly [Pair, ...Pair[]];
}

/** What the landmark does for its visitors. */
export const services: readonly Service[] = [
  {
    id: 'VS-1',
    name: ['Group visits', 'زيارات المجموعات'],
    picture: drawingUrl('group'),
    about: [
      [
        'Come with your class, your team or the whole family: a guide waits for you at the entrance.',
        'تفضل مع صفك أو فريقك أو عائلتك، وسيكون المرشد في انتظارك عند المدخل.',
      ],
      ['From 10 to 60 people', 'من 10 أشخاص إلى 60 شخصًا'],
      ['Tours in English and Arabic', 'جولات بالعربية والإنجليزية'],
      ['Please write to us a week ahead.', 'يرجى مراسلتنا قبل أسبوع من الزيارة.'],
    ],
  },
  {
    id: 'VS-2',
    name: ['Photos and films', 'التصوير'],
    picture: drawingUrl('camera'),
    about: [
      [
        'Take your own photos wherever you like. For a film or a wedding album we keep the sky deck free.',
        'يمكنك التقاط الصور التذكارية في كل مكان، ونخصص منصة المشاهدة لتصوير الأفلام والأعراس.',
      ],
      ['Before opening, from 07:00 to 09:00', 'قبل فتح الأبواب، من 07:00 إلى 09:00'],
      ['Drones stay on the ground.', 'لا يسمح بالطائرات المسيرة.'],
    ],
  },
  {
    id: 'VS-3',
    name: ['Lost property', 'المفقودات'],
    picture: drawingUrl('umbrella'),
    about: [
      ['Tell us what you miss and where you had it last.', 'أخبرنا بما فقدته وأين كان معك آخر مرة.'],
      ['We look for it every evening after closing.', 'نبحث عن المفقودات كل مساء بعد الإغلاق.'],
      ['What is found waits for you for 90 days.', 'نحتفظ بالمفقودات لمدة 90 يومًا.'],
    ],
  },
  {
    id: 'VS-4',
    name: ['Help on your visit', 'المساعدة أثناء الزيارة'],
    picture: drawingUrl('wheelchair'),
    about: [
      ['Our staff are glad to come with you, from the car park to the sky deck.', 'يسعد موظفونا بمرافقتك من المواقف إلى منصة المشاهدة.'],
      ['Wheelchairs, lent free of charge', 'كراسٍ متحركة تعار مجانًا'],
      ['Lifts to every floor', 'مصاعد إلى جميع الطوابق'],
    ],
  },
];
