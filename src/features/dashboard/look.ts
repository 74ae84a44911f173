/*
 * Registers the classes of the dashboard and the more menu as an effect of being imported, which
 * is why those screens import it without names. Each class is a function, so its values are worked
 * out when it is called. Some classes, such as counterRests, hold only what differs and are worn
 * beside a fuller one.
 */
import { addClasses, blush, column, crimson, hairline, ink, maroon, mist, quiet, white } from '../../theme';
import { circle, shadow } from '../../theme/families';
import { space } from '../../theme/scale';
import { box, merge, picture, words } from '../../theme/style';

/** What the dashboard and the more menu wear besides the classes that all share. */
addClasses({
  // The hidden overflow cuts the picture to the round corners. At the least height of 120 it also
  // cuts 20 off the picture's 140.
  welcome: () => box({ backgroundColor: maroon, borderRadius: 20, overflow: 'hidden', minHeight: 120, justifyContent: 'flex-end' }),
  welcomePicture: () => ({ image: { position: 'absolute', top: 0, left: 0, right: 0, width: '100%', height: 140, resizeMode: 'cover' } }),
  welcomeLine: () => box({ padding: space.l, gap: space.s, alignItems: 'flex-end' }),
  welcomeText: () => words({ flex: 1, color: white }),
  // The dark, half-clear ground keeps the white icon readable on the picture.
  welcomeControl: () => merge(circle(48, { backgroundColor: 'rgba(60, 4, 16, 0.55)' }), { icon: { color: white } }),
  wayIn: () => box({ gap: space.s, marginBottom: space.s }),
  wayInPicture: () => picture(110, 77),

  counters: () => box({ gap: space.s, alignItems: 'stretch', flexWrap: 'wrap' }),
  // A width of 390 with letters at 1 is 390, so 45% each: two fit with their gap, a third wraps,
  // and flexGrow fills the rest. Letters at 1.3 leave 300, so each counter gets its own line.
  counter: () =>
    box({
      flexGrow: 1,
      flexBasis: column.width / column.letters < 340 ? '100%' : '45%', // two in a line, where that leaves room for their words
      minHeight: 64,
      borderRadius: 16,
      paddingHorizontal: space.m,
      paddingVertical: space.s,
      backgroundColor: mist,
      justifyContent: 'center',
    }),
  counterOpen: () => box({ backgroundColor: blush }),
  counterLine: () => box({ gap: space.s }),
  counterRests: () => words({ color: quiet }),
  counterText: () => words({ flex: 1 }),

  overviewTile: () => box({ alignItems: 'center' }),
  overviewPicture: () => picture(44),

  shareAll: () =>
    merge(box({ alignSelf: 'center', minHeight: 48, paddingHorizontal: 16, justifyContent: 'center' }), { icon: { color: crimson } }),
  shareAllLine: () => box({ gap: 8 }),

  languageChoices: () => box({ marginTop: space.xs, backgroundColor: mist, borderRadius: 22, borderWidth: 1, borderColor: hairline }),
  // The radius is half of the least height, which makes the ends round.
  languageChoice: () =>
    merge(
      box({ flex: 1, minHeight: 44, borderRadius: 22, paddingHorizontal: 14, alignItems: 'center', justifyContent: 'center' }),
      words({ fontSize: 14, color: ink, textAlign: 'center' }),
    ),
  languageChosen: () => merge(box({ backgroundColor: white, ...shadow(1, 0.16, 3) }), words({ fontWeight: '600', color: crimson })),
});
