/*
 * Adds the looks for an event's time row and the park office's picture.
 */
import { addClasses } from '../../../theme';
import { space } from '../../../theme/scale';
import { box, picture } from '../../../theme/style';

addClasses({
  eventTime: () => box({ gap: space.s }),
  parkOffice: () => picture('100%', 140, { borderRadius: 14 }),
});
