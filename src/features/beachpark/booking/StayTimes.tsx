/*
 * Shows the arrival and departure boxes of a booking. Both read their value through stayOf and
 * write through arriveAt or leaveAt, so the separate hour, minute and AM fields of the form aren't
 * changed here directly.
 */
import { TimeBox, part } from '../../../kit';
import { Card, Halves } from '../../../layouts';
import type { Pair } from '../../../runtime';
import type { PersonInfoBookChalet } from './model';
import { parkHours } from './stay';
import { arriveAt, leaveAt, lengthOfStay, stayOf } from './times';

interface Props {
  /**
   * The same form serves both kinds of booking; isWholeDay changes nothing but the note above the
   * boxes.
   */
  of: PersonInfoBookChalet;
  /** Whatever the times are. */
  isWholeDay?: boolean;
}
const wholeDay: Pair = [
  'The chalet is yours for the whole day. The times only tell us when you come and leave.',
  'الشاليه لك طوال اليوم. نسأل عن الوقت لنعرف متى تصل ومتى تغادر.',
];
/**
 * Both boxes share the opening hours, 07:00 to 22:00, which wrongStay checks too.
 */
const [min, max] = parkHours;

/** From when to when the place is taken. */
export const Times = part(({ of: booking, isWholeDay }: Props) => (
  <Card title={['Times', 'الأوقات']} note={isWholeDay ? wholeDay : lengthOfStay(booking)}>
    <Halves>
      <TimeBox
        of={booking}
        at="InTimeHr"
        min={min}
        max={max}
        label={['Arrival', 'الوصول']}
        value={stayOf(booking).from}
        write={time => arriveAt(booking, time)}
      />
      <TimeBox
        of={booking}
        at="OutTimeHr"
        min={min}
        max={max}
        label={['Departure', 'المغادرة']}
        value={stayOf(booking).to}
        write={time => leaveAt(booking, time)}
      />
    </Halves>
  </Card>
));
