/*
 * Gives the petPicture class a box that fills its parent's height.
 */
import { addClasses } from '../../theme';
import { box } from '../../theme/style';

addClasses({
  petPicture: () => box({ height: '100%' }),
});
