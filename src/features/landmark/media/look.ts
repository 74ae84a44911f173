/*
 * Registers the media centre's classes under the names that its parts write in their look strings,
 * several at a time if need be. Modules import it for this effect alone.
 */
import { addClasses, hairline } from '../../../theme';
import { space } from '../../../theme/scale';
import { box, words } from '../../../theme/style';

addClasses({
  mediaTitle: () => words({ fontWeight: '600' }),
  mediaItem: () => box({ gap: space.s }),
  mediaRow: () => box({ paddingTop: space.m, borderTopWidth: 1, borderColor: hairline }),
  mediaBox: () => box({ marginVertical: space.s }),
  mediaEvents: () => box({ gap: space.m, marginTop: space.s }),
  // Lets a photo give up width where its row is too narrow.
  mediaPicture: () => box({ flexShrink: 1 }),
  mediaInAlbum: () => box({ justifyContent: 'center', paddingTop: space.s, paddingHorizontal: space.xs }),
  mediaMore: () => box({ minHeight: 44, justifyContent: 'center' }),
});
