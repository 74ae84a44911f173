/*
 * Decides which chalets can be had on a day, and answers both the calendar and the list of a
 * single day from that one decision, so that they agree. The full day, the ladies' day and the
 * weekends are fixed rules counted from today or read off the date; bookings are taken off after
 * that.
 */
import dayjs from 'dayjs';
import { daysAhead, daysOffered } from '../../src/features/beachpark/booking/stay';
import * as model from '../../src/features/beachpark/chalets/model';
import {
  ChaletAvailability_JsonObject,
  ChaletAvailability_Response,
  ChaletAvailability_Root,
  ChaletCalenderJson,
} from '../../src/features/beachpark/chalets/model';
import { cityNow, weekdays } from '../../src/common/days';
import { create } from '../../src/runtime/objects';
import { answers } from '../serve';
import type { Session } from '../sessions';
import { isBooked } from './bookings';
import { about, detailsFor } from './listing';
import { chalets, forLadies } from './places';

/** Counted from today. */
const [fullDay, ladiesDay] = [9, 12];
/** At weekends other people are quicker. */
const leftAtWeekends = [108, 112];

/** How many days from today it is; nothing where no chalets are offered yet, or no more. */
function daysUntil(day: string) {
  // A text that is no date gives NaN, which fails both comparisons below and so counts as not
  // offered.
  const days = dayjs(day).diff(cityNow().startOf('day'), 'day');
  return days >= 0 && days < daysAhead ? days : undefined;
}
/**
 * With a session, chalets that it holds but hasn't paid for stay in the list; without one they are
 * left out.
 */
export function freeChalets(day: string, session?: Session) {
  const days = daysUntil(day);
  if (days === undefined || days === fullDay || day < daysOffered()[0]) return [];
  const isWeekend = [5, 6, 0].includes(dayjs(day).day());
  return chalets.filter(place => (!isWeekend || leftAtWeekends.includes(place.id)) && !isBooked(place, day, session));
}

export const actions = answers(model, {
  ACT_GetListOfDates: (_, session) =>
    Array.from({ length: daysAhead }, (_, days) => {
      const date = cityNow().add(days, 'day');
      const day = date.format('YYYY-MM-DD');
      return create(ChaletCalenderJson, {
        Date: day,
        WeekDayNameEn: weekdays[date.day()]![0],
        DayNumber: days + 1,
        NumberOfChalets: freeChalets(day, session).length,
        IsLadiesDay: days === ladiesDay,
      });
    }),
  ACT_GetChaletByAvailableDate_REST({ BookingDate = '' }, session) {
    // Turns 13/03/2027 into 2027-03-13. Anything of another shape finds no chalets instead of
    // raising an error.
    const day = BookingDate.split('/').reverse().join('-');
    const free = /^\d{4}-\d\d-\d\d$/.test(day) ? freeChalets(day, session) : [];
    const IsSuccess = free.length > 0;
    const root = create(ChaletAvailability_Root, { IsSuccess });
    if (!IsSuccess) return root;
    const response = create(ChaletAvailability_Response, { ChaletAvailability_Response_ChaletAvailability_Root: root });
    for (const place of free) {
      // Copied, not changed: the place is the same object for all days, and the others keep their
      // own access.
      const details = daysUntil(day) === ladiesDay ? { ...place.details, access: forLadies } : place.details;
      create(ChaletAvailability_JsonObject, {
        ...about(place),
        ...detailsFor(details),
        ChaletAvailability_JsonObject_ChaletAvailability_Response: response,
      });
    }
    return root;
  },
});
