/*
 * Registers two looks with the theme when imported, which is why Head.tsx imports it without
 * taking a name from it.
 */
import { addClasses } from '../../theme';
import { space } from '../../theme/scale';
import { box, picture } from '../../theme/style';

addClasses({
  lumericPlant: () => picture(100, 100, { borderRadius: 5, resizeMode: 'cover' }),
  lumericPlantLine: () => box({ gap: space.m, alignItems: 'flex-start' }),
});
