/*
 * Answers the programme of events for one month, in English or Arabic. Both actions check the
 * month in monthOf, get the same events from eventsIn and pick their language with told. The
 * programme is worked out from the current month in the city, so it moves along with the calendar.
 */
import dayjs from 'dayjs';
import { cityNow, formatDate } from '../../../src/common/days';
import * as model from '../../../src/features/landmark/media/model';
import type { Pair } from '../../../src/runtime/language';
import { create } from '../../../src/runtime/objects';
import { answers, HttpError } from '../../serve';
import { photo } from './photos';

const evenings: readonly (readonly [Pair, string])[] = [
  [['Oud under the Frame', 'أمسية عود تحت البرواز'], photo('festival', 2)],
  [['Lantern walk through the garden', 'جولة الفوانيس في الحديقة'], photo('garden', 2)],
  [['Stories of the old harbour', 'حكايات الميناء القديم'], photo('town', 1)],
  [['Stars from the sky deck', 'النجوم من منصة المشاهدة'], photo('deck', 2)],
  [['Boat builders at work', 'صناع السفن يعملون أمامك'], photo('museum', 1)],
];
const eachWeek: readonly (readonly [Pair, string])[] = [
  [['Tour of the museum', 'جولة في المتحف'], photo('museum', 3)],
  [['Children draw the city', 'الأطفال يرسمون المدينة'], photo('visitors', 3)],
];

interface Event {
  name: Pair;
  cover: string;
  date: string;
}
/** This month is full, with something on each of 25 evenings; the programme ends with the next one. */
function eventsIn(month: string): Event[] {
  const first = dayjs(`${month}-01`);
  // Whole months from the current one: 0 is this month, 1 the next, and past months are negative.
  const ahead = first.diff(cityNow().startOf('month'), 'month');
  const on = (day: number, [name, cover]: readonly [Pair, string]) => ({ name, cover, date: formatDate(first.date(day).toDate()) });
  if (ahead > 1) return [];
  // The five evenings take turns: the 1st, 6th and 11th show the same one.
  if (ahead === 0) return Array.from({ length: 25 }, (_, i) => on(i + 1, evenings[i % evenings.length]!));
  // The next month and past ones get four dates: the tour on the 3rd and 17th, the drawing on the
  // 10th and 24th.
  return [3, 10, 17, 24].map((day, i) => on(day, eachWeek[i % eachWeek.length]!));
}

function monthOf(EventDate = '') {
  // Wants a year and a month, such as 2030-04. A missing date becomes empty text and ends in a 400
  // too, so eventsIn gets only real months.
  if (!/^\d{4}-(0[1-9]|1[0-2])$/.test(EventDate)) throw new HttpError(400);
  return eventsIn(EventDate);
}
const told =
  (half: 0 | 1) =>
  ({ name, cover, date }: Event) => ({ Title: name[half], Date: date, Cover_phone: cover });

export const actions = answers(model, {
  MF_CallRest_DemoEvent({ EventDate }) {
    const events = monthOf(EventDate);
    const root = create(model.DemoEvent_Value, { Row_count: events.length });
    // The last two digits choose the picture: 2030-04 asks for number 4. Only the English answer
    // has a banner.
    create(model.DemoEvent_Page_banner, {
      Phone: photo('frame', Number(EventDate?.slice(-2))),
      DemoEvent_Page_banner_DemoEvent_Value: root,
    });
    const results = create(model.Results_6, { Results_6_DemoEvent_Value: root });
    for (const event of events.map(told(0))) create(model.DemoEvent_JsonObject, { ...event, DemoEvent_JsonObject_Results_6: results });
    return root;
  },
  MF_CallRest_DemoEvent_Ar({ EventDate }) {
    const events = monthOf(EventDate);
    const root = create(model.DemoEvent_Ar_Value, { Row_count: events.length });
    const results = create(model.DemoEvent_Ar_Results, { DemoEvent_Ar_Results_DemoEvent_Ar_Value: root });
    for (const event of events.map(told(1)))
      create(model.DemoEvent_Ar_JsonObject, { ...event, DemoEvent_Ar_JsonObject_DemoEvent_Ar_Results: results });
    return root;
  },
});
