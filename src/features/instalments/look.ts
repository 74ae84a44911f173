import { addClasses } from '../../theme';
import { space } from '../../theme/scale';
import { box } from '../../theme/style';

addClasses({
  instalmentPage: () => box({ height: 500 }),
  /** A field or a number, and what is done with it. */
  instalmentLine: () => box({ gap: space.m }),
  /** As far in as the words beside a box to tick. */
  instalmentIndent: () => box({ width: 34 }),
});
