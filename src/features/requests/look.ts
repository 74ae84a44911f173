/*
 * Registers the named looks that the request form's cards refer to, as a side effect of being
 * imported. PlaceCard and ProblemCard import it for that alone, so the names must match the
 * strings used there.
 */
import { addClasses, blush } from '../../theme';
import { aboveFinger } from '../../theme/families';
import { space } from '../../theme/scale';
import { box } from '../../theme/style';

addClasses({
  requestMap: () => box({ height: 140, borderRadius: 14, marginBottom: space.s }),
  requestAddresses: () => box({ paddingHorizontal: space.s }),
  requestLine: () => box({ gap: space.s }),
  requestMicrophone: () => ({
    textStyle: { ...aboveFinger, height: 'auto' },
    imageView: { borderRadius: 22, backgroundColor: blush },
    voiceImageSection: { transform: [{ scale: 0.5 }] },
  }),
  requestPhoto: () => box({ gap: space.xs, marginBottom: space.m }),
});
