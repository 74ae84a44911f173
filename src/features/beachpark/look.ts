import { addClasses, quiet } from '../../theme';
import { space } from '../../theme/scale';
import { box } from '../../theme/style';

addClasses({
  /** What a service takes, and who does it. */
  parkServiceLine: () => box({ columnGap: space.l, rowGap: space.xs, flexWrap: 'wrap', marginTop: space.xs }),
  parkServiceFact: () => ({ ...box({ gap: space.xs }), icon: { color: quiet } }),
});
