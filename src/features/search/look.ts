/*
 * Adds two style classes as a side effect of being imported; it exports nothing.
 */
import { addClasses } from '../../theme';
import { space } from '../../theme/scale';
import { box, words } from '../../theme/style';
import { danger } from '../../theme/variables';

addClasses({
  photoPlace: () => box({ alignItems: 'center', gap: space.s, paddingVertical: space.l }),
  photoMissing: () => words({ color: danger }),
});
