import { addClasses } from '../../theme';
import { space } from '../../theme/scale';
import { box } from '../../theme/style';

addClasses({
  instalmentPage: () => box({ height: 500 }),
  instalmentSearch: () => box({ gap: space.s }),
});
