import { mostPhotos, noiseHours } from '../../src/features/requests/limits';
import type { Pair } from '../../src/runtime/language';
import * as features from '../../src/start/features';
import type { Service } from '../catalogue/services';

const opened = Object.values<features.Feature>(features).flatMap(({ doors = {} }) => Object.keys(doors));
/** A service that no feature opens in a way of its own is asked for with a request. */
export const hasForm = ({ number, isOffered }: Service) => isOffered && !opened.includes(number);

/** Some wrongs are reported by people who don't want to be known. */
const anonymous = ['109', '114', '116', '132', '139', '144', '201'];
export const canBeAnonymous = ({ number }: Service) => anonymous.includes(number);

const hour = (hour: number) => `${String(hour).padStart(2, '0')}:00`;
const [from, until, untilAtWeekends] = [noiseHours.from, noiseHours.until, noiseHours.untilAtWeekends].map(hour);
const noise: Pair[] = [
  ['You record the noise itself.', 'يمكنك تسجيل الضوضاء نفسها.'],
  [
    `The form is open from ${from} to ${until}, at weekends to ${untilAtWeekends}.`,
    `النموذج متاح من ${from} إلى ${until}، وفي عطلة نهاية الأسبوع حتى ${untilAtWeekends}.`,
  ],
];
const photos: Pair = [`You can add up to ${mostPhotos} photos.`, `الحد الأقصى للصور: ${mostPhotos}.`];

/** What the form of a service takes, and when. */
export function aboutForm(service: Service): Pair[] {
  if (!hasForm(service)) return [];
  return [
    ...(service.number === '144' ? noise : [photos]),
    ...(canBeAnonymous(service)
      ? [['You can stay anonymous: choose it on the form.', 'يمكنك إخفاء هويتك باختيار ذلك في النموذج.'] as const]
      : []),
  ];
}
