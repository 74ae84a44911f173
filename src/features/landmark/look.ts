/*
 * Registers the landmark's style classes under the names that screens use in their look, with
 * sizes taken from the theme where it has them.
 */
import { addClasses, column, mist } from '../../theme';
import { space } from '../../theme/scale';
import { box, picture, words } from '../../theme/style';

// The weather box starts at 76 times column.letters and grows from there: at 1.5 that makes 114.
// In a wrapping row such as landmarkDay, boxes that no longer fit move to the next line.
addClasses({
  landmarkDay: () => box({ gap: space.s, flexWrap: 'wrap', alignItems: 'stretch' }),
  landmarkWeather: () =>
    box({
      flexGrow: 1,
      flexBasis: 76 * column.letters,
      alignItems: 'center',
      gap: space.xs,
      paddingVertical: space.m,
      paddingHorizontal: space.xs,
      borderRadius: 14,
      backgroundColor: mist,
    }),
  landmarkCentred: () => words({ textAlign: 'center' }),
  landmarkService: () => box({ gap: space.xs, padding: space.xs, paddingBottom: space.m }),
  landmarkServicePicture: () => picture('100%', 100, { borderRadius: 5, resizeMode: 'cover' }),
});
