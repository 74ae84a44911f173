import { addClasses } from '../../theme';
import { space } from '../../theme/scale';
import { box } from '../../theme/style';

addClasses({
  requestMap: () => box({ height: 140, borderRadius: 14, marginBottom: space.s }),
  requestAbout: () => box({ gap: space.s }),
  requestPhoto: () => box({ gap: space.xs, marginBottom: space.m }),
  requestPhotoRemove: () => box({ position: 'absolute', top: space.s, right: space.s }),
});
