/*
 * Registers named styles for the account screens, which components then wear by name through their
 * look. Importing the module is what registers them, so a component such as LockContent imports it
 * without taking anything from it. Each entry is a function, so sizes that depend on the column or
 * its height are worked out when it is called, not on import.
 */
import { addClasses, hairline, ink, maroon, white } from '../../theme';
import { column, percentOfHeight } from '../../theme/column';
import { box, picture, words } from '../../theme/style';

/** What the screens of an account wear besides the classes that all share. */
addClasses({
  cardNumber: () => box({ flexDirection: 'row', alignItems: 'flex-start', gap: 10, marginTop: -8 }),
  cardNumberStart: () => words({ fontSize: 18, fontWeight: '600', color: ink, marginTop: 18 }),
  cardNumberRest: () => ({ input: { textAlign: 'left' } }), // goes on from 784, in Arabic too

  signInHelp: () => box({ paddingHorizontal: 16, borderTopWidth: 1, borderColor: hairline }),
  identityButton: () => box({ gap: 10 }),
  identityWay: () => box({ alignSelf: 'stretch' }),
  identityMark: () => picture(26),

  // Pinned to all four edges and opaque, so that nothing of the page behind shows through.
  lockPage: () => box({ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: white, outlineWidth: 0 }),
  // A minimum height, not a fixed one: short content is centred, while large letters can make it
  // taller and let the Scroll around it move. A column of 800 gives at least 660.
  lockContent: () =>
    box({
      minHeight: column.height - 140,
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: 12,
      paddingHorizontal: 28,
      gap: 12,
    }),
  // Matches the room a close mark takes, 48 high with a margin of 8 above and below: 48 + 8 + 8 =
  // 64. Change the two together, or the content sits at different heights.
  lockAlone: () => box({ marginTop: 64 }), // where the others have their close mark
  lockPictures: () => box({ gap: 24, marginVertical: percentOfHeight(2) }),
  lockPicture: () => picture(percentOfHeight(12)),
  lockTitle: () => words({ fontSize: 24, fontWeight: 'bold', color: maroon, textAlign: 'center' }),
  lockText: () => words({ fontSize: 16, color: ink, textAlign: 'center', marginBottom: 16 }),
  lockButton: () => box({ alignSelf: 'stretch' }),
  // The box is larger than the picture of 30, which leaves 9 around it on each side.
  closeMark: () => ({
    container: { width: 48, height: 48, margin: 8, alignSelf: 'flex-end', alignItems: 'center', justifyContent: 'center' },
    image: { width: 30, height: 30 },
  }),
  closeMarkAr: () => box({ alignSelf: 'flex-start' }),
});
