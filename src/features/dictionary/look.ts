import { addClasses, ink, maroon } from '../../theme';
import { space } from '../../theme/scale';
import { box, picture, words } from '../../theme/style';

// Words are Arabic in both languages: they stand at the right, and what belongs to them at their left.
addClasses({
  dictionaryWord: () => words({ fontSize: 16, fontWeight: 'bold', color: maroon }),
  dictionaryMeaning: () => words({ fontSize: 14, color: ink }),
  dictionaryRow: () => box({ minHeight: 52, paddingVertical: space.s }),
  dictionaryEntry: () => box({ flexDirection: 'row', alignItems: 'center', gap: space.m }),
  dictionaryControl: () => box({ width: '20%', alignItems: 'flex-start' }),
  dictionaryPicture: () => box({ alignItems: 'center', marginTop: space.m }),
  dictionaryControls: () => box({ justifyContent: 'center', flexWrap: 'wrap', gap: space.m, marginTop: space.m }),
  dictionaryCover: () => picture('100%', 96, { borderRadius: 14, overflow: 'hidden', marginVertical: space.s }),
  /** A picture that isn't a button has no ground of its own. */
  dictionaryPictureAlone: () => ({
    container: { justifyContent: 'center' },
    badge: { backgroundColor: 'transparent', borderRadius: 0, paddingHorizontal: 0, paddingVertical: 0 },
  }),
});
