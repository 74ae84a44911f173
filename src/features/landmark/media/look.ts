import { addClasses, hairline } from '../../../theme';
import { space } from '../../../theme/scale';
import { box, words } from '../../../theme/style';

addClasses({
  mediaTitle: () => words({ fontWeight: '600' }),
  mediaRow: () => box({ gap: space.s, paddingTop: space.m, borderTopWidth: 1, borderColor: hairline }),
  mediaBoxes: () => box({ gap: space.m }),
  mediaBox: () => box({ gap: space.s }),
  mediaCover: () => box({ alignItems: 'center' }),
  mediaPhoto: () => box({ alignItems: 'center', paddingTop: space.s }),
  mediaMore: () => box({ minHeight: 44, justifyContent: 'center' }),
});
