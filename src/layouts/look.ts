import { addClasses, blush, column, crimson, green, ground, hairline, ink, maroon, mist, percentOfWidth, quiet, white } from '../theme';
import { card, circle, shadow, textButton } from '../theme/families';
import { kindsOfText, space } from '../theme/scale';
import { box, merge, picture, words } from '../theme/style';
import { danger } from '../theme/variables';

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const outline = '#cfc5c8',
  coming = '#efe9eb';
const tint = (backgroundColor: string, color: string) => ({ container: { backgroundColor }, text: { color } });

/** What pages and their parts wear. */
addClasses({
  pageInside: () => box({ padding: space.l, paddingBottom: space.xl, gap: space.l }),
  pageGround: () => box({ backgroundColor: ground }),
  pageCard: () => card({ marginVertical: 0, gap: space.xs }),
  pageHead: () => card({ marginVertical: 0, padding: 0, overflow: 'hidden' }),
  /** As high as wide pictures need it: nothing is cut off at their top, however wide the column. */
  pageHeadPicture: () => picture('100%', percentOfWidth(50), { resizeMode: 'cover' }),
  pageHeadWords: () => box({ padding: space.l, gap: space.xs }),
  cardHead: () => box({ minHeight: 32, columnGap: space.s, flexWrap: 'wrap', marginBottom: space.xs }),
  /** With large letters what stands at its end goes below it, where the line is too short for both. */
  cardTitle: () => words({ flexGrow: 1, flexShrink: 1, flexBasis: column.letters > 1.2 ? 'auto' : 120 }),
  cardMore: () => box({ gap: space.s }),
  textFills: () => words({ flex: 1 }),
  cardNote: () => words({ marginBottom: space.s }),
  cardControl: () =>
    merge(textButton({ paddingHorizontal: space.s, marginVertical: -space.s, marginHorizontal: -space.s }), { caption: { fontSize: 16 } }),
  buttons: () => box({ gap: space.m, alignItems: 'stretch', flexWrap: 'wrap' }),
  /** It keeps more of its width for words. */
  buttonsHalf: () => box({ flexGrow: 1, flexBasis: 120 * column.letters, paddingHorizontal: space.s }),
  buttonsWords: () => box({ paddingHorizontal: 0 }),
  halves: () => box({ columnGap: space.m, flexWrap: 'wrap', alignItems: 'flex-start' }),
  half: () => box({ flexGrow: 1, flexBasis: 130 }),
  steps: () => box({ gap: space.xs }),

  nextStep: () =>
    box({
      backgroundColor: white,
      borderTopWidth: 1,
      borderColor: hairline,
      paddingHorizontal: space.l,
      paddingVertical: space.s,
      columnGap: space.l,
      flexWrap: 'wrap',
    }),
  nextStepAbout: () => box({ width: '100%', paddingBottom: space.xs }),
  nextStepTells: () => box({ flexShrink: 1 }),
  /** The picker's button looks like the others. */
  photoButton: () => ({ qzUploadImageBtnCaption: { fontSize: 16 } }),
  attachedPhotoRemove: () => box({ position: 'absolute', top: space.s, right: space.s }),
  nextStepButton: () => box({ flexGrow: 1, flexBasis: 140 }),
  /** Two of them share the line, whatever the letters: a second one would take the page its room. */
  nextStepHalf: () => box({ flexBasis: 120 }),
  /** Beside something else it keeps more of its width for words. */
  nextStepShares: () => box({ paddingHorizontal: space.s }),
  /** With `useReadyForTaps`: what can't be pressed for a moment. */
  notReady: () => box({ pointerEvents: 'none' }),

  fact: () => box({ gap: space.m, alignItems: 'baseline', paddingVertical: space.xs }),
  factWide: () => box({ paddingVertical: space.xs }),
  factAbove: () => words({ color: quiet }),
  factLabel: () => words({ width: '38%', color: quiet }),
  facts: () => box({ flexWrap: 'wrap', alignItems: 'flex-start', rowGap: space.s, paddingVertical: space.xs, marginHorizontal: -space.s }),
  // As wide as its words, but half the line at least: two share it if both are short.
  factHalf: () => box({ minWidth: '50%', maxWidth: '100%', flexShrink: 1, paddingHorizontal: space.s }),
  sumLabel: () => words({ flex: 1, color: quiet }),
  sumTotal: () => box({ borderTopWidth: 1, borderColor: hairline, marginTop: space.xs, paddingTop: space.m }),

  // A hairline stands between two rows, not above the first.
  entries: () => box({ overflow: 'hidden', marginVertical: -space.s }),
  entriesInside: () => box({ marginTop: -1 }),
  cards: () => box({ gap: space.l }),
  entryRow: () => box({ minHeight: 64, justifyContent: 'center', paddingVertical: space.m, borderTopWidth: 1, borderColor: hairline }),
  // Several controls stand below the words where the line is too short for both.
  entryHalves: () => box({ columnGap: space.s, flexWrap: 'wrap', justifyContent: 'flex-end', borderTopWidth: 1, borderColor: hairline }),
  entryBeside: () => box({ alignItems: 'center', paddingVertical: space.s }),
  /** Several of them: below the words they keep close to these. */
  entryControls: () => box({ marginVertical: -space.m }),
  entryHalf: () => box({ flexGrow: 1, flexShrink: 1, flexBasis: 170, borderTopWidth: 0 }),
  entryRowLine: () => box({ gap: space.m }),
  // A price or a control stands below the words where it would leave them too little of the line.
  entryInside: () => box({ flex: 1, flexWrap: 'wrap', columnGap: space.m, rowGap: space.xs }),
  entryWords: () => box({ flexGrow: 1, flexShrink: 1, flexBasis: 110 * column.letters }),
  entryEnd: () => box({ gap: space.m, maxWidth: '100%' }),
  entryMore: () => box({ columnGap: space.s, flexWrap: 'wrap' }),
  /** What is longer than its line is broken there: an e-mail address, or a state in large letters. */
  fitsLine: () => merge(box({ maxWidth: '100%' }), words({ maxWidth: '100%' })),
  entryDisc: () => merge(circle(40, { backgroundColor: blush }), { icon: { color: maroon } }),
  entryPicture: () => picture(64, 64, { borderRadius: 14, resizeMode: 'cover' }),
  /** A card that folds away looks like the cards around it. */
  cardFold: () => ({ container: { marginVertical: 0 }, label: kindsOfText.heading }),
  entryFold: () => ({
    container: {
      backgroundColor: 'transparent',
      padding: 0,
      marginVertical: 0,
      paddingVertical: space.xs,
      borderRadius: 0,
      borderTopWidth: 1,
      borderColor: hairline,
      ...shadow(0, 0, 0),
    },
  }),

  status: () =>
    merge(box({ borderRadius: 14, paddingHorizontal: 10, paddingVertical: 3, flexShrink: 1 }), words({ fontSize: 14, fontWeight: '600' })),
  statusDone: () => tint('#e6f3e8', green),
  statusWaits: () => tint('#fdf3dc', '#8a4b00'),
  statusRuns: () => tint('#e6f0f8', '#00587d'),
  statusEnded: () => tint('#efecec', '#4d4649'),
  statusWrong: () => tint('#fdeaea', '#b0121b'),

  timeline: () => box({ marginBottom: -space.m }),
  moment: () => box({ alignItems: 'stretch', gap: space.m }),
  momentSide: () => box({ alignItems: 'center' }),
  momentMark: () => circle(28, { borderWidth: 2, borderColor: outline, backgroundColor: white }),
  momentDone: () => box({ backgroundColor: green, borderColor: green }),
  momentWrong: () => box({ backgroundColor: danger, borderColor: danger }),
  momentNow: () => box({ borderColor: crimson, borderWidth: 8 }),
  momentThread: () => box({ flex: 1, width: 2, backgroundColor: outline, minHeight: space.m }),
  momentWords: () => box({ flex: 1, paddingBottom: space.l }),
  momentLater: () => words({ color: quiet, fontWeight: 'normal' }),

  point: () => box({ gap: space.s, alignItems: 'flex-start', paddingVertical: space.xs }),
  pointMark: () => box({ paddingTop: 3 }),
  pointDot: () => circle(10, { backgroundColor: crimson, margin: 5 }),

  days: () => box({ flexWrap: 'wrap', gap: space.xs }),
  dayTile: () =>
    box({
      ...centred,
      flexGrow: 1,
      flexBasis: '17%',
      maxWidth: '19.2%',
      minHeight: 80,
      borderRadius: 14,
      borderWidth: 1,
      borderColor: outline,
      backgroundColor: white,
    }),
  dayFull: () => merge(box({ backgroundColor: mist, borderColor: mist }), words({ color: quiet })),
  dayChosen: () => merge(box({ backgroundColor: crimson, borderColor: crimson }), words({ color: white })),
  dayName: () => words({ fontSize: 13, textAlign: 'center', color: ink }),
  dayNumber: () => words({ fontSize: 20, fontWeight: 'bold', textAlign: 'center', color: ink }),
  dayFree: () => words({ fontSize: 13, textAlign: 'center', color: green }),

  placeCard: () => box({ padding: space.m }),
  placeHead: () => box({ gap: space.m, alignItems: 'flex-start' }),
  cardFoot: () => box({ gap: space.m, marginTop: space.xs, justifyContent: 'space-between', flexWrap: 'wrap' }),
  cardFootButton: () => box({ marginVertical: 0, minWidth: 130 }),

  comingBar: () => box({ height: 14, borderRadius: 7, backgroundColor: coming, width: '70%', marginVertical: 5 }),
  comingShort: () => box({ width: '40%' }),
  comingDisc: () => box({ backgroundColor: coming }),

  answerMark: () => circle(72),
  answerDone: () => box({ backgroundColor: green }),
  answerWrong: () => box({ backgroundColor: '#fdeaea' }),
  thanksNumber: () =>
    box({
      backgroundColor: mist,
      borderRadius: 16,
      paddingVertical: space.m,
      paddingHorizontal: space.l,
      alignSelf: 'stretch',
      marginTop: space.s,
      flexWrap: 'wrap',
    }),
  /** The number stays in one piece: with large letters its control stands below it. */
  thanksWords: () => box({ flexGrow: 1, maxWidth: '100%' }),
});
