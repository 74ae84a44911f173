import { addClasses } from '../../theme';
import { card } from '../../theme/families';
import { space } from '../../theme/scale';
import { box, merge, picture, words } from '../../theme/style';

addClasses({
  lumericHead: () => merge(card({ marginVertical: 0, padding: 0, overflow: 'hidden' })),
  lumericView: () => picture('100%', 120, { resizeMode: 'cover' }),
  lumericWords: () => box({ padding: space.l, gap: space.xs }),
  lumericTile: () => box({ alignItems: 'center', gap: space.xs, paddingVertical: space.s, paddingHorizontal: 2, minHeight: 104 }),
  lumericIcon: () => picture(48, 48, { borderRadius: 20, resizeMode: 'cover' }),
  lumericName: () => words({ textAlign: 'center' }),
  lumericPlant: () => picture(100, 100, { borderRadius: 5, resizeMode: 'cover' }),
  lumericPlantLine: () => box({ gap: space.m, alignItems: 'flex-start' }),
});
