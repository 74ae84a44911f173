import { addClasses, mist } from '../../theme';
import { space } from '../../theme/scale';
import { box, picture, words } from '../../theme/style';

addClasses({
  // Its first slide stands below the words above it.
  landmarkDay: () => box({ width: 'auto', marginHorizontal: -space.m, marginTop: space.s, marginBottom: -space.s }),
  landmarkWeather: () => box({ alignItems: 'center', gap: space.xs, padding: space.m, marginHorizontal: space.xs, borderRadius: 14, backgroundColor: mist }),
  landmarkCentred: () => words({ textAlign: 'center' }),
  landmarkService: () => box({ gap: space.xs, padding: space.xs, paddingBottom: space.m }),
  landmarkServicePicture: () => picture('100%', 100, { borderRadius: 5, resizeMode: 'cover' }),
  landmarkWays: () => box({ gap: space.m }),
});
