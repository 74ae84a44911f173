import { addClasses } from '../../theme';
import { space } from '../../theme/scale';
import { box, words } from '../../theme/style';
import { danger } from '../../theme/variables';

addClasses({
  searchLine: () => box({ gap: space.s, alignItems: 'flex-start' }),
  searchControls: () => box({ gap: space.s, minHeight: 48 }),
  searchBox: () => box({ marginVertical: 0 }),
  photoPlace: () => box({ alignItems: 'center', gap: space.s, paddingVertical: space.l }),
  photoMissing: () => words({ color: danger }),
});
