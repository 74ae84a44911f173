import { look } from '../theme';
import { Icon } from './Icon';
import { Tap, type TapProps } from './Tap';

/** Takes a card over the screen away, for whoever has neither Escape nor a way to touch beside it. */
export const Close = ({ run }: Pick<TapProps, 'run'>) => (
  <Tap look="popupClose" label={['Close', 'إغلاق']} run={run}>
    <Icon name="x" color={look('popupClose').icon?.color as string} />
  </Tap>
);
