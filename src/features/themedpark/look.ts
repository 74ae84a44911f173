import { addClasses, ink } from '../../theme';
import { space } from '../../theme/scale';
import { box, picture, words } from '../../theme/style';

addClasses({
  lumericTile: () => box({ alignItems: 'center', gap: space.xs, paddingVertical: space.s, paddingHorizontal: 2, minHeight: 104 }),
  lumericIcon: () => picture(48, 48, { borderRadius: 20, resizeMode: 'cover' }),
  lumericName: () => words({ textAlign: 'center', color: ink }),
  lumericPlant: () => picture(100, 100, { borderRadius: 5, resizeMode: 'cover' }),
  lumericPlantLine: () => box({ gap: space.m, alignItems: 'flex-start' }),
});
