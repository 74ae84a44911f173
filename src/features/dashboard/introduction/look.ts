/*
 * Registers the classes of the slides when imported, which has to happen before they are worn.
 */
import { addClasses, ink, percentOfHeight } from '../../../theme';
import { box, merge, words } from '../../../theme/style';

/** What the slides of the walkthrough wear. */
addClasses({
  introSlide: () =>
    merge(
      box({ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 }),
      words({ fontSize: 16, color: ink, textAlign: 'center' }),
    ),
  // On a height of 700 the limit is 294, on 900 it is 360.
  introPicture: () => ({
    image: {
      width: '100%',
      maxWidth: Math.min(360, percentOfHeight(42)),
      flexShrink: 1,
      minHeight: 80,
      borderRadius: 28,
      resizeMode: 'cover',
    },
  }),
});
