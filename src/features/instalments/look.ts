import { addClasses, blush, maroon } from '../../theme';
import { space } from '../../theme/scale';
import { box } from '../../theme/style';

addClasses({
  /** As the button that picks a picture. */
  instalmentFile: () => ({
    buttonView: { minHeight: 48, borderRadius: 30, marginBottom: space.m, backgroundColor: blush },
    buttonText: { color: maroon, fontSize: 14, fontWeight: '600' },
  }),
  instalmentPage: () => box({ height: 500 }),
  /** A field or a number, and what is done with it. */
  instalmentLine: () => box({ gap: space.m }),
  /** As far in as the words beside a box to tick. */
  instalmentIndent: () => box({ width: 34 }),
});
