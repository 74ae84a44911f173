/*
 * Maps class names to functions, so a style is put together when its entry is called; the control
 * inside an input is the exception, built once at load. Shared shapes come from families, and box,
 * words and merge arrange them into parts such as container, label and icon. Entries for a state,
 * such as tickBoxTicked or slideDotHere, hold only what differs from their base and make sense
 * only when laid over it.
 */
import { percentOfHeight } from '../column';
import { card, circle, mainButton, shadow, softButton, touchable } from '../families';
import { space } from '../scale';
import { box, merge, mirrored, picture, words, type ClassSet } from '../style';
import { blush, crimson, frame, ink, line, maroon, mist, quiet, white } from '../variables';

/**
 * An absolute box with all four edges at 0 stretches over its whole parent without needing a width
 * or height.
 */
const over = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
const label = { color: ink, fontSize: 16, fontWeight: '600', marginBottom: 4 } as const;
/**
 * Both inputControl and inputControlAr start from this box, so a change of size or place reaches
 * the two of them.
 */
const inputControl = box({
  position: 'absolute',
  right: 0,
  top: 0,
  width: touchable,
  height: touchable,
  alignItems: 'center',
  justifyContent: 'center',
});

/** What the built-in widgets wear besides the classes of their kinds, and what lies over the screens. */
export const kit: ClassSet = {
  Button: () => mainButton({ marginVertical: 6 }),
  buttonLine: () => box({ gap: 8, justifyContent: 'center', maxWidth: '100%' }),
  // Adds nothing, yet the name still has an entry.
  btn: () => ({}),
  iconButton: () => merge(circle(touchable, { backgroundColor: blush }), { icon: { color: maroon } }),
  iconButtonPlain: () => box({ backgroundColor: 'transparent' }),
  // Sets only the two colours; size and roundness have to come from iconButton.
  iconButtonOff: () => merge(box({ backgroundColor: mist }), { icon: { color: '#cfc5c8' } }),
  iconButtonPressed: () => merge(box({ backgroundColor: crimson }), { icon: { color: white } }),
  fieldMessage: () => words({ color: '#c8101a', fontSize: 14, fontWeight: '600', marginTop: 4 }),
  /** For screen readers alone. */
  spokenOnly: () => words({ position: 'absolute', width: 1, height: 1, overflow: 'hidden' }),
  inputControl: () => inputControl,
  inputControlAr: () => mirrored(inputControl),
  tickBox: () =>
    box({ width: 24, height: 24, borderRadius: 7, borderWidth: 2, borderColor: quiet, alignItems: 'center', justifyContent: 'center' }),
  // Border and ground take the same colour, so the outlined box turns into a solid one of the same
  // size.
  tickBoxTicked: () => box({ backgroundColor: crimson, borderColor: crimson }),
  // The whole line gets the touchable height, as the mark itself is only 24 high.
  markLine: () => box({ minHeight: touchable, maxWidth: '100%', justifyContent: 'center' }),
  'RadioGroup SliderField': () => merge(box({ marginVertical: 6 }), { label }),
  radioRow: () => box({ flexWrap: 'wrap', columnGap: 24 }),
  radioMark: () => box({ width: 24, height: 24, borderRadius: 12, borderWidth: 2, borderColor: quiet }),
  // The dot is drawn by the border alone. Borders lie inside the box, so a width of 7 leaves 24 -
  // 14 = 10 open in the middle, against 20 with the usual width of 2.
  radioMarkChosen: () => box({ borderWidth: 7, borderColor: crimson }),
  choiceChips: () => box({ flexWrap: 'wrap', columnGap: 8 }),
  // The radius is half the least height, 40, which makes the ends round. It is a minimum so that a
  // larger or wrapped caption can grow the chip.
  choiceChip: () => ({
    container: {
      minHeight: 40,
      minWidth: 48,
      justifyContent: 'center',
      borderRadius: 20,
      borderWidth: 1,
      borderColor: frame,
      backgroundColor: white,
      paddingHorizontal: 16,
    },
    label: { fontSize: 16, fontWeight: 'normal', color: ink },
  }),
  choiceChipHere: () => ({ container: { backgroundColor: crimson, borderColor: crimson }, label: { color: white, fontWeight: '600' } }),
  // The label takes the free width and so pushes the switch to the end of the line.
  toggleLine: () => merge(box({ justifyContent: 'space-between' }), { label: { flex: 1 } }),
  // The padding of 3 leaves 46 by 24 inside. The thumb of 24 fills that height exactly and has 46
  // - 24 = 22 to travel, so the three sizes must change together.
  toggle: () => box({ width: 52, height: 30, borderRadius: 15, padding: 3, backgroundColor: '#8c8487' }),
  toggleThumb: () => box({ width: 24, height: 24, borderRadius: 12, ...shadow(1, 0.2, 2) }),
  // Names no side, which has to come from another style. Touches pass through it to whatever lies
  // beneath.
  valueIcon: () => box({ position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' }),
  // A short list stays as low as its content, while choicesLong holds the full height however few
  // lines it has.
  choices: () => box({ maxHeight: percentOfHeight(60) }),
  choicesLong: () => box({ height: percentOfHeight(60) }),
  choiceLine: () => box({ minHeight: touchable }),
  // Stops a drag along the slider from selecting text.
  sliderGround: () => box({ height: touchable, justifyContent: 'center', userSelect: 'none' }),
  sliderValues: () => box({ justifyContent: 'space-between' }),
  sliderEnd: () => words({ fontSize: 13, color: quiet }),
  sliderValue: () => words({ fontSize: 16, fontWeight: '600', color: crimson }),

  // The track clips the fill, so a nearly empty bar keeps its round end. The width of the fill is
  // not set here, as it depends on the progress.
  ProgressBar: () => ({
    bar: { height: 6, borderRadius: 3, backgroundColor: blush, overflow: 'hidden' },
    fill: { backgroundColor: crimson, borderRadius: 3 },
  }),
  slideHead: () => box({ minHeight: touchable }),
  slideSteps: () => box({ justifyContent: 'center', gap: 4 }),
  slideStep: () => circle(touchable),
  slideDots: () => box({ gap: 8 }),
  slideDot: () => box({ width: 8, height: 8, borderRadius: 4, backgroundColor: '#d5bfc5' }),
  // Height and radius stay those of slideDot, so the dot of 8 stretches into a bar of 22 with
  // round ends.
  slideDotHere: () => box({ width: 22, backgroundColor: crimson }),
  // The least width keeps the neighbours in place when the count gains a digit.
  slideCount: () => words({ fontSize: 14, fontWeight: '600', color: ink, textAlign: 'center', minWidth: 72 }),
  introSlides: () => box({ flex: 1, backgroundColor: white }),
  introSteps: () => box({ justifyContent: 'space-between', paddingHorizontal: 16, paddingVertical: 12, gap: 8 }),
  introStep: () => box({ flex: 1 }),

  tab: () => box({ flex: 1, minHeight: touchable, justifyContent: 'center' }),
  tabHere: () => ({ label: { color: crimson }, icon: { color: crimson } }),
  // Replaces the centring of tab, so that icons line up at the top even if captions differ in
  // height.
  tabWithIcon: () => box({ justifyContent: 'flex-start', paddingBottom: 8 }),
  tabIcon: () => ({ ...box({ alignItems: 'center', paddingTop: 6 }), icon: { color: quiet } }),
  tabContent: () => box({ paddingVertical: 12 }),
  // Inset by 8 on both sides: under a tab 100 wide the mark is 84 wide.
  tabMark: () => box({ position: 'absolute', bottom: 0, left: 8, right: 8 }),
  // The spread comes first, so label and icon replace whole any part of that name from card.
  GroupBox: () => ({ ...card({ paddingVertical: 4 }), label: { fontSize: 16, fontWeight: '600', color: ink }, icon: { color: crimson } }),
  groupHead: () => box({ minHeight: touchable, justifyContent: 'center' }),
  groupContent: () => box({ paddingBottom: 12, gap: space.s }),
  groupHeadLine: () => box({ gap: 8 }),
  popupHead: () => box({ gap: 8, marginBottom: 8 }),
  popupTitle: () => words({ fontSize: 18, fontWeight: 'bold', color: ink }),
  // The negative margins let a button of 44 take up only 44 - 16 = 28 in the layout, so the head
  // of the popup stays low while the area to press keeps its size.
  popupClose: () => ({ ...circle(44, { marginVertical: -8, marginHorizontal: -8 }), icon: { color: maroon } }),
  frameAgain: () => box({ position: 'absolute', bottom: space.l }),
  frameAway: () => box({ paddingHorizontal: space.l }),
  standsAlone: () => box({ alignItems: 'center', gap: space.s, paddingVertical: space.l }),
  standsAloneText: () => words({ textAlign: 'center' }),
  standsAlonePicture: () => picture(150, 120, { alignSelf: 'center' }),
  emptyList: () => words({ color: quiet, fontSize: 16, paddingVertical: 12 }),
  listLine: () => box({ alignItems: 'stretch', gap: 12 }),

  overlay: () => box({ ...over, alignItems: 'center', justifyContent: 'center' }),
  overlayDimmed: () => box({ backgroundColor: 'rgba(40, 10, 16, 0.5)' }),
  // The overlay itself lets touches through to the screen below, while its children still receive
  // them.
  overlayOpen: () => box({ pointerEvents: 'box-none' }),
  'holdBox messageBox': () =>
    merge(card({ width: '88%', maxWidth: 400, maxHeight: '90%', padding: 22, borderRadius: 24, ...shadow(8, 0.3, 14) }), {
      icon: { color: crimson },
    }),
  messageTitle: () => words({ fontSize: 18, fontWeight: 'bold', color: ink, marginTop: 8 }),
  messageText: () => words({ fontSize: 16, color: ink, marginTop: 6 }),
  messageButtons: () => box({ gap: 12, marginTop: 20, alignItems: 'stretch' }),
  messageButton: () => box({ flex: 1 }),
  // Takes the same flex as messageButton, so that the two share a row equally.
  messageButtonQuiet: () => softButton({ flex: 1 }),
  progressBox: () => ({
    container: {
      backgroundColor: white,
      borderRadius: 20,
      paddingVertical: 20,
      paddingHorizontal: 28,
      alignItems: 'center',
      gap: 10,
      ...shadow(4, 0.25, 8),
    },
    text: { fontSize: 15, color: ink, textAlign: 'center' },
    icon: { color: crimson },
  }),

  appScreens: () => box({ flex: 1, width: '100%' }),
  emptyPage: () => box({ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 12, backgroundColor: white }),
  emptyPageLogo: () => ({ image: { width: 88, height: 88 } }),
  emptyPageTitle: () => words({ fontSize: 20, fontWeight: 'bold', color: maroon, textAlign: 'center' }),
  emptyPageText: () => words({ fontSize: 16, color: ink, textAlign: 'center', marginBottom: 12 }),
  // The icon of 30 inside the circle of 64 leaves 17 around it when centred, the border of 1
  // included.
  voiceButton: () => ({ ...circle(64, { borderWidth: 1, borderColor: line, backgroundColor: white }), icon: { color: crimson, size: 30 } }),
};
