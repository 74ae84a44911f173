import dayjs from 'dayjs';

// The dates of a plan are texts such as '5-02-2027'.

const read = (date: string) => {
  const [day = 1, month = 1, year = 1] = date.split('-').map(Number);
  return dayjs(new Date(year, month - 1, day));
};

/** The wanted day of the month that comes so many months after a date, or the last day of a shorter month. */
export function ACT_DateCalculation(Day: number, CurrentMonthDate: string, Months: number) {
  const month = read(CurrentMonthDate).startOf('month').add(Months, 'month');
  return `${Math.min(Day, month.daysInMonth())}-${month.format('MM-YYYY')}`;
}

const months: { [period: string]: number } = { Every_1_Month: 1, Every_2_Months: 2 };
/** How many months lie between two instalments. */
export const monthsIn = (period = '') => months[period] ?? 3;

/** As people read it everywhere in the app. */
export const readableDate = (date = '') => date.replace(/\b\d\b/g, '0$&').replaceAll('-', '/');
