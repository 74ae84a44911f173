/*
 * Registers the looks that the card's screens name in their look props. It exports nothing, so the
 * screens import it for this effect alone.
 */
import { addClasses, blush, crimson, maroon, white } from '../../theme';
import { space } from '../../theme/scale';
import { box, merge, picture, words } from '../../theme/style';

addClasses({
  buildersCard: () => box({ backgroundColor: maroon, borderRadius: 20, padding: space.l, gap: space.xl }),
  buildersCardText: () => words({ color: white }),
  buildersCardOffers: () => picture('100%', 90, { borderRadius: 16, resizeMode: 'cover' }),
  // OfferList gives this name to both a container and its text, hence box and words in one.
  buildersCardRate: () =>
    merge(
      box({
        minWidth: 64,
        minHeight: 48,
        paddingHorizontal: space.s,
        borderRadius: 14,
        backgroundColor: blush,
        alignItems: 'center',
        justifyContent: 'center',
      }),
      words({ color: crimson }),
    ),
});
