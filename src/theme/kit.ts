/*
 * Styles the basic widgets, such as buttons, fields and tick boxes, and the layers above a screen:
 * messages, progress and empty pages. Several classes are written as additions to another and hold
 * just what differs, so in a list for look() they must come after the class they alter. Buttons,
 * round controls and cards start from the shared families and pass in their own deviations.
 */
import { card, circle, mainButton, shadow, softButton, touchable } from './families';
import { box, merge, mirrored, words, type ClassSet } from './style';
import { crimson, ink, line, maroon, quiet, white } from './variables';

/**
 * With all four edges at 0 an absolutely placed box fills its parent without a width or height.
 */
const over = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;
/**
 * Made once and used for both reading directions: the second class mirrors this same box, so a
 * change of size or place reaches both.
 */
const showPassword = box({ position: 'absolute', right: 0, top: 0, width: touchable, height: touchable, alignItems: 'center', justifyContent: 'center' });

/** What the built-in widgets wear besides the classes of their kinds, and what lies over the screens. */
export const kit: ClassSet = {
  Button: () => mainButton({ gap: 8 }),
  // Adds no style, but the name exists, so looking it up does not log a warning about an unknown
  // class.
  btn: () => ({}),
  Field: () => box({ marginVertical: 6 }),
  fieldLabel: () => words({ color: ink, fontSize: 14, fontWeight: '600', marginBottom: 4 }),
  fieldMessage: () => words({ color: '#c8101a', fontSize: 13, marginTop: 4 }),
  showPassword: () => showPassword,
  showPasswordAr: () => mirrored(showPassword),
  tickBox: () => box({ width: 24, height: 24, borderRadius: 7, borderWidth: 2, borderColor: quiet, marginHorizontal: 4, alignItems: 'center', justifyContent: 'center' }),
  // Goes after tickBox, whose size and border width it keeps while it replaces the border colour.
  tickBoxTicked: () => box({ backgroundColor: crimson, borderColor: crimson }),
  emptyList: () => words({ color: quiet, fontSize: 15, textAlign: 'center', paddingVertical: 24 }),
  listLine: () => box({ alignItems: 'stretch', gap: 12 }),

  carouselPlace: () => box({ alignItems: 'center', justifyContent: 'center', gap: 8 }),
  carouselStep: () => ({ ...circle(touchable), icon: { color: crimson } }),
  carouselDot: () => circle(8, { backgroundColor: '#d9c3c9' }),
  // Placed after carouselDot, it widens the dot from 8 to 22 and leaves the height alone, which
  // turns it into a short bar.
  carouselDotHere: () => box({ backgroundColor: crimson, width: 22 }),
  carouselCount: () => words({ fontSize: 14, color: quiet }),

  overlay: () => box({ ...over, alignItems: 'center', justifyContent: 'center' }),
  // Carries the colour alone; overlay gives the layer its place and extent.
  overlayDimmed: () => box({ backgroundColor: 'rgba(40, 10, 16, 0.5)' }),
  'holdBox messageBox': () => merge(card({ width: '88%', maxWidth: 400, maxHeight: '90%', padding: 22, borderRadius: 24, ...shadow(8, 0.3, 14) }), { icon: { color: crimson } }),
  messageTitle: () => words({ fontSize: 18, fontWeight: 'bold', color: ink, marginTop: 8 }),
  messageText: () => words({ fontSize: 16, color: ink, marginTop: 6 }),
  messageButtons: () => box({ gap: 12, marginTop: 20 }),
  // Each button takes an equal share of the row, whatever the length of its caption.
  messageButton: () => box({ flex: 1 }),
  messageButtonQuiet: () => softButton({ flex: 1 }),
  progressBox: () => ({
    container: { backgroundColor: white, borderRadius: 20, paddingVertical: 20, paddingHorizontal: 28, alignItems: 'center', gap: 10, ...shadow(4, 0.25, 8) },
    text: { fontSize: 15, color: ink, textAlign: 'center' },
    icon: { color: crimson },
  }),

  appScreens: () => box({ flex: 1, width: '100%' }),
  emptyPage: () => box({ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 12, backgroundColor: white }),
  emptyPageLogo: () => ({ image: { width: 88, height: 88 } }),
  emptyPageTitle: () => words({ fontSize: 20, fontWeight: 'bold', color: maroon, textAlign: 'center' }),
  emptyPageText: () => words({ fontSize: 16, color: ink, textAlign: 'center', marginBottom: 12 }),
  // The colour is drawn with the icon, while look() hands its size of 30 to the widget as a
  // setting.
  voiceButton: () => ({ ...circle(64, { borderWidth: 1, borderColor: line, backgroundColor: white }), icon: { color: crimson, size: 30 } }),
};
