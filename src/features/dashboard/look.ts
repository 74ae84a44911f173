import { addClasses, blush, crimson, down, ground, hairline, ink, maroon, mist, peach, quiet, white } from '../../theme';
import { card, circle, mainButton, shadow, softButton, textButton } from '../../theme/families';
import { box, merge, picture, words } from '../../theme/style';

const figure = { fontSize: 26, fontWeight: 'bold', textAlign: 'center' } as const;

/** What the dashboard and the more menu wear besides the classes that all share. */
addClasses({
  personalPage: () => box({ padding: 16, paddingBottom: 32, gap: 4, backgroundColor: ground, minHeight: down(85) }),
  welcome: () => box({ backgroundColor: maroon, borderRadius: 22, overflow: 'hidden', marginBottom: 8, minHeight: 140, justifyContent: 'flex-end' }),
  welcomePicture: () => ({ image: { position: 'absolute', top: 0, left: 0, right: 0, width: '100%', height: 140, resizeMode: 'cover' } }),
  welcomeLine: () => box({ padding: 16, gap: 4, alignItems: 'flex-end' }),
  welcomeWords: () => box({ flex: 1 }),
  welcomeText: () => words({ fontSize: 15, color: white }),
  welcomeName: () => words({ fontSize: 22, fontWeight: 'bold', color: white }),
  welcomeControl: () => merge(circle(48, { backgroundColor: 'rgba(60, 4, 16, 0.55)' }), { icon: { color: white } }),

  // A guest's way in.
  wayIn: () => card({ paddingTop: 20, paddingBottom: 10, gap: 4, borderWidth: 1, borderColor: blush }),
  wayInPicture: () => picture(110, 77),
  wayInTitle: () => words({ fontSize: 20, fontWeight: 'bold', color: maroon }),
  wayInText: () => words({ fontSize: 15, color: ink }),
  wayInRow: () => box({ gap: 8 }),
  wayInMain: () => mainButton({ flex: 1 }),
  wayInHalf: () => softButton({ flex: 1 }),
  wayInLink: () => merge(textButton({ flex: 1, paddingHorizontal: 0, marginVertical: 0 }), { caption: { fontSize: 15 } }),
  menuEnd: () => softButton({ marginVertical: 8 }),

  // What waits for the person.
  urgent: () => box({ backgroundColor: peach, borderRadius: 20, padding: 16, marginVertical: 8, borderWidth: 1, borderColor: '#efcabd' }),
  urgentLine: () => box({ gap: 14 }),
  urgentIcon: () => merge(circle(48, { backgroundColor: white }), { icon: { color: '#a8430f' } }),
  urgentTitle: () => words({ fontSize: 16, fontWeight: 'bold', color: ink }),
  calmLine: () => merge(box({ gap: 10, paddingHorizontal: 8, minHeight: 44 }), words({ fontSize: 14, color: quiet, flexShrink: 1 })),

  sectionTitle: () => words({ fontSize: 17, fontWeight: 'bold', color: maroon }),
  sectionHead: () => box({ minHeight: 44, gap: 8, justifyContent: 'space-between' }),
  sectionControl: () => ({ container: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 }, text: { fontSize: 14, fontWeight: '600', color: crimson }, icon: { color: crimson } }),
  sectionControlLine: () => box({ gap: 4 }),
  sectionNote: () => words({ fontSize: 14, color: quiet, paddingVertical: 8 }),

  counters: () => box({ gap: 8, alignItems: 'stretch', marginTop: 4 }),
  counter: () => box({ flex: 1, minHeight: 84, borderRadius: 16, paddingVertical: 10, paddingHorizontal: 2, backgroundColor: mist, alignItems: 'center' }),
  counterOpen: () => box({ backgroundColor: blush }),
  counterFigure: () => words({ ...figure, color: quiet }),
  counterFigureOpen: () => words({ color: maroon }),
  counterText: () => words({ fontSize: 12, color: ink, textAlign: 'center' }),

  nothing: () => merge(box({ alignItems: 'center', gap: 4, paddingVertical: 8 }), words({ fontSize: 14, color: quiet, textAlign: 'center' })),
  nothingPicture: () => picture(110, 88),

  overviewTile: () => card({ alignItems: 'center', padding: 10, marginVertical: 4 }),
  overviewPicture: () => picture(44),
  overviewFigure: () => words({ ...figure, fontSize: 32, color: maroon }),
  overviewText: () => words({ fontSize: 14, color: ink, textAlign: 'center' }),

  statusCard: () => box({ paddingVertical: 12, gap: 6, borderTopWidth: 1, borderColor: hairline }),
  statusLine: () => box({ alignItems: 'baseline', gap: 8 }),
  statusLabel: () => words({ width: '46%', fontSize: 14, color: quiet }),
  statusValue: () => words({ flex: 1, fontSize: 15, fontWeight: '600', color: ink }),
  statusActions: () => box({ gap: 8, marginTop: 6 }),

  favourite: () => box({ flex: 1, alignItems: 'center', gap: 6, paddingVertical: 10, paddingHorizontal: 2, borderRadius: 14 }),
  noFavourites: () => words({ fontSize: 15, fontWeight: '600', color: '#a8430f', textAlign: 'center', paddingVertical: 16 }),
  favouriteText: () => words({ fontSize: 13, color: ink, textAlign: 'center' }),

  shareAll: () => merge(box({ alignSelf: 'center', minHeight: 48, paddingHorizontal: 16, justifyContent: 'center' }), { icon: { color: crimson } }),
  shareAllLine: () => box({ gap: 8 }),

  introSlide: () => merge(box({ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 }), words({ fontSize: 16, color: ink, textAlign: 'center' })),
  introPicture: () => ({ image: { width: '100%', maxWidth: Math.min(360, down(42)), flexShrink: 1, minHeight: 80, borderRadius: 28, resizeMode: 'cover' } }),

  entry: () => box({ minHeight: 52, justifyContent: 'center', borderRadius: 10 }),
  entryLine: () => box({ gap: 14 }),
  entryIcon: () => merge(circle(36, { backgroundColor: blush }), { icon: { color: maroon } }),
  entryWithChoice: () => box({ minHeight: 56, flexWrap: 'wrap' }),
  entryText: () => words({ flex: 1, fontSize: 16, color: ink }),
  entryNote: () => words({ fontSize: 14, color: quiet }),
  languageChoices: () => box({ backgroundColor: mist, borderRadius: 22, borderWidth: 1, borderColor: hairline }),
  languageChoice: () => merge(box({ minHeight: 44, minWidth: 72, borderRadius: 22, paddingHorizontal: 14, alignItems: 'center', justifyContent: 'center' }), words({ fontSize: 14, color: ink, textAlign: 'center' })),
  languageChosen: () => merge(box({ backgroundColor: white, ...shadow(1, 0.16, 3) }), words({ fontWeight: '600', color: crimson })),
});
