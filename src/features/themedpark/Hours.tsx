import { part } from '../../kit';
import { Card, Entries, Entry } from '../../layouts';
import { openingHours } from './content';
import type { Acf } from './model';

/** When the park and what is in it are open. */
export const Hours = part(({ of: chapter }: { of: Acf }) => (
  <Card title={['Opening hours', 'ساعات العمل']}>
    <Entries>
      {openingHours(chapter).map(({ Title = '', Day = '', Time = '' }, i) => (
        <Entry key={i} icon="clock" title={Title} line={`${Day} ${Time}`} />
      ))}
    </Entries>
  </Card>
));
