/*
 * Lets visitors choose the day and the times for a chalet. The days hang on the page's context,
 * while the chosen date, the times and the list that is open are kept on the booking; the calendar
 * and the button for the next step both read these two objects, and so agree without passing
 * anything to each other. A tap on a day sets the date and folds the calendar into a card, from
 * which it can be opened again.
 */
import { dayInWords, months } from '../../../common/days';
import { Button, IconButton, part, useOnReturn, useSource } from '../../../kit';
import { Card, Day, Days, EmptyState, Loading, NextStep } from '../../../layouts';
import { open, type Pair } from '../../../runtime';
import type { PersonInfoBookChalet } from '../booking/model';
import { Times } from '../booking/StayTimes';
import type { BookChalet } from '../model';
import {
  ACT_ShowAvailableChalets,
  calendarOf,
  chaletsFree,
  Check_Chalet_Aval,
  chosenDay,
  countAgain,
  openedList,
  showAval,
} from './calendar';

interface Props {
  /**
   * The booking being filled in: it holds the date, the times and the flags for what is open.
   */
  of: PersonInfoBookChalet;
  /**
   * The context that the offered days belong to.
   */
  among: BookChalet;
}

/** The days with their free chalets, ten at a time, and the times of the stay. */
export const Calendar = part(({ of: booking, among }: Props) => {
  // Days that already hang on the context are used again; only a context without any fetches them.
  const offered = useSource(calendarOf, among);
  // Only the numbers of free chalets are renewed, on the same day objects, so the chosen day and
  // the open list stay as they are.
  useOnReturn(() => countAgain(among));
  const day = chosenDay(booking, among);
  // Not yet loaded, as opposed to the empty list below, which means that no days are offered.
  if (!offered)
    return (
      <Card>
        <Loading />
      </Card>
    );
  if (!offered.length)
    return (
      <Card>
        <EmptyState
          picture="Nothing_found"
          title={['No Chalet available', 'لا يوجد أي شاليه متاح']}
          text={['Please look in again later.', 'يرجى المحاولة مرة أخرى لاحقًا.']}
        />
      </Card>
    );
  // The ten days also stay open when ShowAvailable is off but the date is missing or isn't among
  // those offered, since there would be no day to put on the card.
  return (
    <>
      {booking.ShowAvailable || !day ? (
        <TenDays of={booking} among={among} />
      ) : (
        <Card
          title={dayInWords(day.Date!)}
          note={chaletsFree(day.NumberOfChalets)}
          more={<Button look="cardControl" text={['Change', 'تعديل']} run={() => showAval(booking)} />}
        />
      )}
      <Times isWholeDay of={booking} />
      <Button
        look="btnText"
        icon="globe"
        text={['The chalets on the park’s website', 'الشاليهات على موقع الحديقة']}
        run={() => void open('Al_Sorvel.BookChalet_Only')}
      />
    </>
  );
});

const TenDays = part(({ of: booking, among }: Props) => {
  // The first list has no way up and the ninth none down, which disables the button on that side.
  const { days, up, down } = openedList(booking);
  const shown = days(among);
  // The open list may hold fewer than ten days: of 24, the third list has the last four. With none
  // at all both dates are undefined, and the title asks for a day instead.
  const [first, last] = [shown[0]?.Date, shown.at(-1)?.Date];
  return (
    <Card
      title={first && last ? span(first, last) : ['Choose a day', 'اختر يوم الزيارة']}
      more={
        <>
          <IconButton icon="chevron-left" directional label={['Earlier days', 'الأيام السابقة']} disabled={!up} run={() => up?.(booking)} />
          <IconButton
            icon="chevron-right"
            directional
            label={['Later days', 'الأيام التالية']}
            disabled={!down}
            run={() => down?.(booking)}
          />
        </>
      }
    >
      <Days label={['Day', 'يوم الزيارة']}>
        {shown.map(day => (
          <Day
            key={day.Date}
            date={new Date(`${day.Date}T00:00`)}
            free={day.NumberOfChalets ?? 0}
            isChosen={day.Date === booking.Date}
            run={() => Check_Chalet_Aval(booking, day)}
          />
        ))}
      </Days>
    </Card>
  );
});
/** '24 Dec to 2 Jan' */
function span(first: string, last: string): Pair {
  // '2026-12-24' splits into 2026, 12 and 24; the months are counted from 0, so 12 finds the entry
  // at 11. English names are cut to three letters, Arabic ones stay whole.
  const [from, to] = [first, last].map(day => {
    const [, month, date] = day.split('-').map(Number) as [number, number, number];
    const [english, arabic] = months[month - 1]!;
    return [`${date} ${english.slice(0, 3)}`, `${date} ${arabic}`] as const;
  }) as [Pair, Pair];
  return [`${from[0]} to ${to[0]}`, `من ${from[1]} إلى ${to[1]}`];
}

/** The way on, beside the day that was chosen. */
export const ChooseChalet = part(({ of: booking, among }: Props) => {
  const day = chosenDay(booking, among);
  // Without days in the open list there is nothing to go on with; this also hides the button while
  // the calendar is loading.
  if (!openedList(booking).days(among).length) return null;
  return (
    <NextStep
      label={day ? chaletsFree(day.NumberOfChalets) : ['Your day', 'يوم الزيارة']}
      value={day ? dayInWords(day.Date!) : ['Not chosen yet', 'لم يتم الاختيار بعد']}
      text={['Choose a chalet', 'اختر الشاليه']}
      run={() => ACT_ShowAvailableChalets(booking, among)}
    />
  );
});
