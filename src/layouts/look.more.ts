import { addClasses, blush, column, crimson, ground, hairline, ink, maroon, white } from '../theme';
import { card, shadow } from '../theme/families';
import { space } from '../theme/scale';
import { box, merge, mirrored, picture, words } from '../theme/style';

const ticksNameWidth = 108;
const ticksEdge = box({ position: 'absolute', top: 0, bottom: 0, right: 0, width: ticksNameWidth, ...shadow(0, 0.25, 8) });

const storyHeight = 180;

/** What those parts wear that no page at the app's start shows. */
addClasses({
  mapAbove: () =>
    box({
      backgroundColor: white,
      paddingHorizontal: space.l,
      paddingVertical: space.s,
      gap: space.s,
      alignItems: 'flex-end',
      borderBottomWidth: 1,
      borderColor: hairline,
    }),
  // A card that goes on below the window; its first row has no line above.
  listGround: () => box({ flex: 1, backgroundColor: ground, paddingHorizontal: space.l, paddingTop: space.l, gap: space.l }),
  listCard: () =>
    card({ marginVertical: 0, padding: 0, flex: 1, overflow: 'hidden', borderBottomLeftRadius: 0, borderBottomRightRadius: 0 }),
  listInside: () => box({ marginTop: -1, paddingHorizontal: space.l, paddingBottom: space.l }),
  listShort: () => box({ flex: 1, marginTop: -space.l, marginHorizontal: -space.l }),
  /** Level with a field, which keeps its distance. */
  mapBeside: () => box({ paddingBottom: 6 }),
  // On a low screen the map gives way first, so that a line or two about what was tapped stay in sight.
  mapFills: () => box({ flexGrow: 1, flexShrink: 2, flexBasis: 160, minHeight: 100 }),
  mapSheet: () => box({ flexGrow: 0, flexShrink: 1, backgroundColor: white, borderTopWidth: 1, borderColor: hairline }),
  mapSheetInside: () => box({ padding: space.l, gap: space.s }),
  /** For map widgets that would leave a margin round the map. */
  wholeMap: () => ({ container: { flex: 1, width: '100%' }, mapArea: { flex: 1, width: '100%', borderRadius: 0 } }),

  searchLine: () => box({ gap: space.s, alignItems: 'flex-start' }),
  searchControls: () => box({ gap: space.s, minHeight: 48 }),
  searchBox: () => box({ marginVertical: 0 }),

  scanCamera: () => box({ flex: 1, minHeight: 160, justifyContent: 'center', overflow: 'hidden' }),
  scanHelp: () => box({ backgroundColor: white, padding: space.l, gap: space.s }),

  ticketHead: () => box({ alignItems: 'center', backgroundColor: blush, borderRadius: 16, padding: space.l, marginBottom: space.s }),
  ticketNumber: () => words({ fontSize: 44, textAlign: 'center' }),

  ticks: () => box({ flexGrow: 1 }),
  ticksLine: () => box({ minHeight: 48, borderTopWidth: 1, borderColor: hairline }),
  ticksCell: () =>
    merge(
      box({ flexGrow: 1, flexBasis: 68 * column.letters, alignItems: 'center', paddingVertical: space.xs }),
      words({ textAlign: 'center' }),
    ),
  ticksName: () =>
    box({
      width: ticksNameWidth,
      alignSelf: 'stretch',
      justifyContent: 'center',
      paddingVertical: space.xs,
      paddingHorizontal: space.s,
      backgroundColor: white,
    }),
  ticksNames: () => box({ position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, overflow: 'hidden', pointerEvents: 'none' }),
  /** Shows that there are more ticks beneath the names. */
  ticksEdge: () => ticksEdge,
  ticksEdgeAr: () => mirrored(ticksEdge),
  ticksHead: () => box({ flex: 1 }),
  ticksEnd: () => box({ justifyContent: 'flex-end' }),

  tile: () =>
    box({ flex: 1, alignItems: 'center', gap: space.xs, minHeight: 104, paddingVertical: space.s, paddingHorizontal: 2, borderRadius: 14 }),
  tilePicture: () => picture(56, 56, { borderRadius: 16, resizeMode: 'cover' }),
  tileName: () => words({ textAlign: 'center', color: ink }),

  filtersInside: () => box({ gap: space.s }),

  storyPicture: () =>
    box({
      height: storyHeight,
      marginTop: -space.l,
      marginHorizontal: -space.l,
      marginBottom: space.m,
      overflow: 'hidden',
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
    }),
  storyBy: () => box({ marginBottom: space.m }),
  storyPictureBelow: () => box({ marginTop: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 }),
  storyPhoto: () => picture('100%', '100%', { resizeMode: 'cover' }),
  /** For picture widgets that would keep a shape of their own. */
  storyWidget: () => ({ image: { height: storyHeight } }),
  storyMore: () => box({ gap: space.s }),

  /** The button that picks a file, as the one that picks a picture. */
  pickFile: () => ({
    buttonView: { minHeight: 48, borderRadius: 30, marginVertical: space.s, backgroundColor: blush },
    buttonText: { color: maroon, fontSize: 16, fontWeight: '600' },
  }),
  /** The same among the small controls of a card. */
  pickFileAgain: () => ({
    buttonView: { minHeight: 44, paddingHorizontal: space.s, backgroundColor: 'transparent' },
    buttonText: { color: crimson, fontSize: 16, fontWeight: '600' },
  }),

  timeLeft: () => ({
    container: { padding: 0, backgroundColor: 'transparent' },
    text: { fontSize: 22, fontWeight: 'bold', color: maroon },
  }),
});
