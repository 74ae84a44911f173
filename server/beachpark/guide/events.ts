/*
 * Keeps the park's events as days relative to today and lists them in the reader's language.
 * Nothing is stored by date, so the programme moves along with the calendar and an event that is
 * past stays past. listEvents builds new objects for each call and returns the root, to which the
 * events are linked through the response.
 */
import { formatDate, inDays } from '../../../src/common/days';
import { Event_Response, Event_Root, GetEvent_JsonObject } from '../../../src/features/beachpark/guide/model';
import type { Pair } from '../../../src/runtime/language';
import { create } from '../../../src/runtime/objects';

interface Event {
  /** Days from today. */
  in: number;
  name: Pair;
  about: Pair;
  from: string;
  to: string;
  place: number;
  /**
   * Left out where it doesn't apply; listEvents then sends false.
   */
  isFeatured?: true;
}
// oxfmt-ignore
export const events: Event[] = [
  { in: -6, name: ['Kite Day', 'يوم الطائرات الورقية'], about: ['Bring a kite, or build one with us.', 'أحضر طائرتك الورقية أو اصنع واحدة معنا.'], from: '15:00', to: '18:00', place: 191 },
  { in: 0, name: ['Sunset Yoga', 'يوغا الغروب'], about: ['An hour for everyone on the lawn. Mats are there.', 'ساعة للجميع على العشب، وسجاد اليوغا متوفر.'], from: '17:30', to: '18:30', place: 141, isFeatured: true },
  { in: 2, name: ['Puppet Show', 'عرض الدمى'], about: ['The clever falcon, for children from four years.', 'الصقر الذكي، للأطفال من عمر أربع سنوات.'], from: '16:00', to: '17:00', place: 161 },
  { in: 5, name: ['Beach Cleaning', 'تنظيف الشاطئ'], about: ['We bring gloves and bags, and breakfast afterwards.', 'نوفر القفازات والأكياس، والفطور بعدها.'], from: '07:00', to: '09:00', place: 191 },
  { in: 12, name: ["Ladies' Day", 'يوم السيدات'], about: ['The whole park for women, with sports and music.', 'الحديقة كلها للسيدات، مع رياضة وموسيقى.'], from: '08:00', to: '20:00', place: 192, isFeatured: true },
  { in: 30, name: ['Poetry Night', 'أمسية شعرية'], about: ['Poets of Varno under the stars.', 'شعراء فارنو تحت النجوم.'], from: '20:00', to: '22:00', place: 161 },
];

export function listEvents(isArabic: boolean) {
  const root = create(Event_Root);
  const answer = create(Event_Response, { Event_Response_Event_Root: root });
  // `in` is a reserved word and needs another name here. On 1 March, 12 becomes 13 March. The
  // Ladies' Day has the same 12 as `ladiesDay` in chalets.ts, and the two have to change together.
  for (const { in: days, name, about, from, to, place, isFeatured = false } of events) {
    create(GetEvent_JsonObject, {
      EventName: name[Number(isArabic)],
      EventDescription: about[Number(isArabic)],
      EventDate: formatDate(inDays(days)),
      EventStartTime: from,
      EventEndTime: to,
      IsFeatured: isFeatured,
      PlaceDetailId: place,
      GetEvent_JsonObject_Event_Response: answer,
    });
  }
  return root;
}
