/*
 * Registers the styles of the help doors, question groups and paragraphs under class names when it
 * is imported, which is why `WaysToHelp` imports it without taking a name from it.
 */
import { addClasses, blush, column, crimson, ink, maroon, white } from '../../theme';
import { circle } from '../../theme/families';
import { space } from '../../theme/scale';
import { box, merge, words } from '../../theme/style';

const chosen = { backgroundColor: maroon };

addClasses({
  helpDoors: () => box({ alignItems: 'flex-start', gap: space.xs, flexWrap: 'wrap' }),
  // The basis follows `column.letters`; where five such doors and their gaps don't fit side by
  // side, the row wraps.
  helpDoor: () => box({ flexGrow: 1, flexBasis: 52 * column.letters, alignItems: 'center', gap: space.xs, minHeight: 72 }),
  helpDoorDisc: () => merge(circle(48, { backgroundColor: blush }), { icon: { color: maroon } }),
  // Added to two elements of a door: the disc uses its container and icon colours, the name its
  // text.
  helpDoorHere: () => ({ container: chosen, icon: { color: white }, text: { color: crimson, fontWeight: 'bold' } }),
  helpDoorName: () => words({ fontSize: 14, color: ink, textAlign: 'center' }),
  helpGroupName: () => words({ flex: 1 }),
  helpGroup: () => box({ paddingVertical: space.s }),
  helpQuestion: () => box({ gap: space.m, minHeight: 48, alignItems: 'center' }),
  helpParagraph: () => words({ marginBottom: space.m }),
});
