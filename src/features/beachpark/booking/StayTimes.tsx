import { TimeBox, part } from '../../../kit';
import { Card, Halves } from '../../../layouts';
import type { PersonInfoBookChalet } from './model';
import { arrival, arriveAt, departure, leaveAt, lengthOfStay } from './times';

/** From when to when the place is taken. */
export const Times = part(({ of: booking }: { of: PersonInfoBookChalet }) => (
  <Card title={['Times', 'الأوقات']} note={lengthOfStay(booking)}>
    <Halves>
      <TimeBox of={booking} at="InTimeHr" label={['Arrival', 'الوصول']} value={arrival(booking)} write={time => arriveAt(booking, time)} />
      <TimeBox
        of={booking}
        at="OutTimeHr"
        label={['Departure', 'المغادرة']}
        value={departure(booking)}
        write={time => leaveAt(booking, time)}
      />
    </Halves>
  </Card>
));
