import { weekdays } from '../../../common/days';
import { children, create, message, open, withProgress, type Pair } from '../../../runtime';
import type { PersonInfoBookChalet } from '../booking/model';
import { keepTimes, wrongTimes } from '../booking/times';
import type { BookChalet } from '../model';
import { ACT_GetListOfDates, ChaletCalenderJson } from './model';

/** Fetches the days on which chalets are offered, and hangs them on the context. */
export const DS_ChaletCalender = (BookChalet: BookChalet) =>
  withProgress(async () => {
    const days = await ACT_GetListOfDates();
    if (!days) throw new Error('The park tells of no days'); // which isn't to say that there are none
    return days.map(({ Date, WeekDayNameEn, DayNumber, NumberOfChalets, IsLadiesDay }) => {
      const WeekDayNameAr = weekdays.find(([english]) => english === WeekDayNameEn)?.[1];
      return create(ChaletCalenderJson, {
        Date,
        WeekDayNameEn,
        WeekDayNameAr,
        DayNumber,
        NumberOfChalets,
        IsLadiesDay,
        ChaletCalenderJson_BookChalet: BookChalet,
      });
    });
  });
const daysOf = (BookChalet: BookChalet) => children(BookChalet, ChaletCalenderJson);
/** Whoever came for something else has no calendar yet. */
export const calendarOf = (BookChalet: BookChalet) => (daysOf(BookChalet).length ? daysOf(BookChalet) : DS_ChaletCalender(BookChalet));
/** Whoever comes back to the calendar has booked a chalet, or was too late for one. */
export async function countAgain(BookChalet: BookChalet) {
  const counted = await ACT_GetListOfDates();
  if (counted) for (const day of daysOf(BookChalet)) day.NumberOfChalets = counted.find(({ Date }) => Date === day.Date)?.NumberOfChalets;
}

// Nine lists of ten days each, of which one is open.

type List = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;
const numbers: List[] = [1, 2, 3, 4, 5, 6, 7, 8, 9];

const tenDays = (list: List) => (BookChalet: BookChalet) => daysOf(BookChalet).slice(10 * (list - 1), 10 * list);
export const DS_SubCalenderListView1 = tenDays(1);
export const DS_SubCalenderListView2 = tenDays(2);
export const DS_SubCalenderListView3 = tenDays(3);
export const DS_SubCalenderListView4 = tenDays(4);
export const DS_SubCalenderListView5 = tenDays(5);
export const DS_SubCalenderListView6 = tenDays(6);
export const DS_SubCalenderListView7 = tenDays(7);
export const DS_SubCalenderListView8 = tenDays(8);
export const DS_SubCalenderListView9 = tenDays(9);

const openList = (list: List) => (form: PersonInfoBookChalet) => {
  for (const other of numbers) form[`ShowList${other}`] = other === list;
};
export const [ShowList2Down, ShowList3Down, ShowList4Down, ShowList5Down] = [openList(2), openList(3), openList(4), openList(5)];
export const [ShowList6Down, ShowList7Down, ShowList8Down, ShowList9Down] = [openList(6), openList(7), openList(8), openList(9)];
export const [ShowList1Up, ShowList2Up, ShowList3Up, ShowList4Up] = [openList(1), openList(2), openList(3), openList(4)];
export const [ShowList5Up, ShowList6Up, ShowList7Up, ShowList8Up] = [openList(5), openList(6), openList(7), openList(8)];

const lists = [
  { days: DS_SubCalenderListView1, down: ShowList2Down },
  { days: DS_SubCalenderListView2, down: ShowList3Down, up: ShowList1Up },
  { days: DS_SubCalenderListView3, down: ShowList4Down, up: ShowList2Up },
  { days: DS_SubCalenderListView4, down: ShowList5Down, up: ShowList3Up },
  { days: DS_SubCalenderListView5, down: ShowList6Down, up: ShowList4Up },
  { days: DS_SubCalenderListView6, down: ShowList7Down, up: ShowList5Up },
  { days: DS_SubCalenderListView7, down: ShowList8Down, up: ShowList6Up },
  { days: DS_SubCalenderListView8, down: ShowList9Down, up: ShowList7Up },
  { days: DS_SubCalenderListView9, up: ShowList8Up },
];
/** The list that is open: its days, and the ways to the one after it and the one before. */
export const openedList = (form: PersonInfoBookChalet) => lists[numbers.findIndex(list => form[`ShowList${list}`])]!;

export function showAval(form: PersonInfoBookChalet) {
  form.ShowAvailable = !form.ShowAvailable;
}
/** Takes a day, and closes the calendar. */
export function Check_Chalet_Aval(form: PersonInfoBookChalet, day: ChaletCalenderJson) {
  form.Date = day.Date;
  form.ShowAvailable = false;
}
export const chosenDay = (form: PersonInfoBookChalet, BookChalet: BookChalet) => daysOf(BookChalet).find(({ Date }) => Date === form.Date);

export const chaletsFree = (count = 0): Pair => [count === 1 ? '1 chalet free' : `${count} chalets free`, `الشاليهات المتاحة: ${count}`];

/** Goes on to the chalets that are free on the chosen day. */
export function ACT_ShowAvailableChalets(form: PersonInfoBookChalet, BookChalet: BookChalet) {
  const day = chosenDay(form, BookChalet);
  if (!day) return displayerrorAndGoBack_2(['Please choose a day.', 'يرجى اختيار يوم الزيارة.']);
  if (!day.NumberOfChalets)
    return displayerrorAndGoBack_2([
      'No chalet is free on this day. Please choose another one.',
      'لا توجد شاليهات متاحة في هذا اليوم. يرجى اختيار يوم آخر.',
    ]);
  const wrong = wrongTimes(form);
  if (wrong) return displayerrorAndGoBack_2(wrong);
  keepTimes(form);
  open('Al_Sorvel.AvailableChaletsToBook', form);
}
/** Says why it doesn't go on; the page stays. */
export const displayerrorAndGoBack_2 = (errorMessage: Pair) => message(errorMessage);
