/*
 * Styles the permit tabs, group boxes, state panels and the table of floors. Two constants, one
 * for the tabs and one for the finishing texts, are built on import and either returned as they
 * are or spread into variants. A variant that names a slot again replaces that slot whole, so keys
 * it does not repeat are lost.
 */
import { down } from '../column';
import { card, panel } from '../families';
import { box, words, type ClassSet } from '../style';
import { blush, crimson, hairline, ink, line, maroon, mist, peach, quiet } from '../variables';

/**
 * The vertical variant adds a rotation and a width of 90. A rotation turns only the drawing: in
 * the layout the text still takes 90 across, not its line height.
 */
const finishing = words({ fontSize: 13, fontWeight: '600', color: ink, textAlign: 'center' });
/**
 * The container may grow beyond its minimum. TabHeightAppDetails swaps in a container with a fixed
 * height, and the minimum goes with the old one.
 */
const tabs = { container: { minHeight: down(70), width: '100%' }, label: { fontSize: 15, fontWeight: '600' }, indicator: { backgroundColor: crimson } } as const;

/** Building permits: applications, their state, and a building's floors. */
export const permits: ClassSet = {
  // A fixed height, also for the web views that stand in it.
  TabHeightAppDetails: () => ({ ...tabs, container: { height: down(72), width: '100%' } }),
  'TabHeight TabHeightConsultant TabHeightNoteCondition TabHeightOrange': () => tabs,
  'TabContainerActive TabContainerActiveENG': () => ({ label: { color: crimson, fontWeight: '600' }, indicator: { backgroundColor: crimson } }),
  'groupBoxQZ groupBoxHelp groupBoxHelpFaq groupBoxHelpFaqOrange groupBoxApplicationTimeline': () => ({
    container: { borderRadius: 15, overflow: 'hidden', marginVertical: 6 },
    header: { backgroundColor: blush, padding: 14 },
    headerContent: { color: maroon },
    content: { padding: 14 },
  }),
  groupBoxQZBorder: () => box({ borderWidth: 1, borderColor: hairline, borderRadius: 15 }),
  'ApprovedBox ApprovedIcon': () => panel('#e4f3e6'),
  ReturnedBox: () => panel('#fdeaea'),
  'ConsultantsBox ConsultantsBoxMain': () => card(),
  'NoteConditionBg AccordanceBackground GreyBackground': () => panel(mist),
  BorderBottomWidthNote: () => box({ borderBottomWidth: 1, borderColor: line }),
  // Cells share the row equally. Borders do not collapse in React Native, so the line between two
  // neighbours is 1 + 1 = 2 wide.
  divTableCell: () => box({ flex: 1, padding: 8, borderWidth: 1, borderColor: hairline }),
  VarnoBPSAnnouncement: () => panel(peach),
  ErrorMsgHeight: () => words({ fontSize: 13, color: '#c8101a' }),
  // A storey: its name beside its picture, and the headings of its finishing works.
  cranefloorbox: () => panel(blush, { alignItems: 'center', justifyContent: 'center', minWidth: 90, padding: 8 }),
  floorTextHorizontal: () => finishing,
  'floorTextvertical vericalTextFinshing': () => ({ text: { ...finishing.text, transform: [{ rotate: '-90deg' }], width: 90 } }),
  // Sizes include the border, so 39 of the 40 are left for the content.
  righttbaleBoreder: () => box({ borderRightWidth: 1, borderColor: line, width: 40, height: 100, alignItems: 'center', justifyContent: 'center' }),
  DisabledTxtColor: () => words({ color: quiet }),
  TextDisabledColor: () => words({ color: quiet }),
};
