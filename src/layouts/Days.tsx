import type { ReactNode } from 'react';
import { weekdays } from '../common/days';
import { part, Row, Tap, Text } from '../kit';
import type { Pair } from '../runtime';

/** Ten days or so, five in a line. */
export const Days = ({ label, children }: { label: Pair; children: ReactNode }) => (
  <Row look="days" role="group" label={label}>
    {children}
  </Row>
);

interface Props {
  date: Date;
  /** How many places are left. */
  free: number;
  isChosen: boolean;
  run(): unknown;
}

/** One day to choose; a full one can't be. */
export const Day = part(({ date, free, isChosen, run }: Props) => {
  const [weekday, arabic] = weekdays[date.getDay()]!;
  const state = isChosen ? 'dayChosen' : free ? '' : 'dayFull';
  return (
    <Tap look={`dayTile ${state}`} pressed={isChosen} disabled={!free} run={run}>
      <Text grows={1.15} look={`dayName ${state}`} text={[weekday.slice(0, 3), arabic]} />
      <Text grows={1.3} look={`dayNumber ${state}`} text={String(date.getDate())} />
      <Text grows={1.15} look={`dayFree ${state}`} text={free ? [`${free} free`, `متاح: ${free}`] : ['Full', 'محجوز']} />
    </Tap>
  );
});
