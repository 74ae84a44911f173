import './look';
import { Image, part, Tap } from '../../kit';
import { say, type Screen } from '../../runtime';

/** The way out of a screen that has no header. */
export const CloseMark = part(({ run }: { run: (here: Screen) => unknown }) => (
  <Tap look={say(['closeMark', 'closeMark closeMarkAr'])} label={['Close', 'إغلاق']} run={run}>
    <Image name="Lock_close" look="closeMark" />
  </Tap>
));
