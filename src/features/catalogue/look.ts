/*
 * Registers the style classes of the catalogue's lines, groups and tiles with the theme as soon as
 * the module is loaded.
 */
import { addClasses, crimson } from '../../theme';
import { circle } from '../../theme/families';
import { space } from '../../theme/scale';
import { box, words } from '../../theme/style';

addClasses({
  serviceLine: () => box({ gap: space.m }),
  serviceRing: () => circle(48, { borderWidth: 1, borderColor: crimson }),
  serviceGroup: () => box({ gap: space.xs }),
  serviceTiles: () => box({ gap: space.s, alignItems: 'stretch' }),
  // Growing from a basis of 0 gives the tiles of a row equal widths, however long their names;
  // stretching in serviceTiles evens out their heights.
  serviceTile: () =>
    box({
      flexGrow: 1,
      flexBasis: 0,
      alignItems: 'center',
      justifyContent: 'flex-start',
      gap: space.s,
      marginVertical: 0,
      paddingHorizontal: space.xs,
    }),
  serviceFacts: () => box({ columnGap: space.l, rowGap: space.xs, flexWrap: 'wrap' }),
  serviceFact: () => box({ gap: space.s }),
  serviceTileName: () => words({ fontSize: 14, textAlign: 'center' }),
});
