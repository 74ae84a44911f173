import { DropDown, part, useNew } from '../../../kit';
import { Card, Halves } from '../../../layouts';
import { months, years } from './events';
import type { Media } from './model';

/** Which month's events a visitor wants to see. */
export const EventsChoice = part(({ of: media }: { of: Media }) => (
  <Card title={['When do you want to come?', 'متى تريد الزيارة؟']}>
    <Halves>
      <DropDown
        of={media}
        at="Year"
        options={useNew(years)}
        label={['Year', 'السنة']}
        placeholder={['Choose', 'اختر']}
        wrong={media.HasValidation && !media.Year && ['Please choose the year.', 'يرجى اختيار السنة.']}
      />
      <DropDown
        of={media}
        at="EventMonth"
        options={months}
        label={['Month', 'الشهر']}
        placeholder={['Choose', 'اختر']}
        wrong={media.HasValidation && !media.EventMonth && ['Please choose the month.', 'يرجى اختيار الشهر.']}
      />
    </Halves>
  </Card>
));
