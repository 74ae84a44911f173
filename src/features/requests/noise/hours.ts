/*
 * Tells the noise report from other services by its English name, and whether it can be made now.
 */
import { cityNow } from '../../../common/days';
import type { Pair } from '../../../runtime';
import { noiseHours } from '../limits';

export const isNoiseReport = ({ Service_Name_En }: { Service_Name_En?: string }) => Service_Name_En === 'Report Construction Noise';

export function isNoiseReportOpen(now = cityNow()) {
  // A fraction, so that 06:00:00 gives 6 and is open, while 06:00:01 gives slightly more and is
  // closed.
  const hour = now.diff(now.startOf('day'), 'hour', true);
  // Sunday is 0 and Saturday 6.
  const isWeekend = now.day() % 6 === 0;
  return hour >= noiseHours.from || hour <= (isWeekend ? noiseHours.untilAtWeekends : noiseHours.until);
}
export const noiseReportClosed: Pair = [
  'Report construction Noise is enabled only between 8:00 PM to Morning 6:00 AM on weekdays and 7:00 AM on weekends',
  'هذه الخدمة متاحة من الثامنة مساء إلى السادسة صباحا أيام الأسبوع وإلى السابعة صباحا في أيام نهاية  الاسبوع\n',
];
