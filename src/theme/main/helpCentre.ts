/*
 * Styles the help texts, cards, icons and message fields, mostly by giving one style to several
 * class names. Line heights here are absolute sizes, so a text with a larger font needs its own
 * value or its lines crowd.
 */
import { card, linedField, panel, row } from '../families';
import { box, picture, words, type ClassSet } from '../style';
import { blush, ink, maroon, peach, quiet } from '../variables';

/** Help, contact and feedback. */
export const helpCentre: ClassSet = {
  'HelpTxtHeader HelpTxtHeaderTxt': () => words({ fontSize: 18, lineHeight: 27, fontWeight: '600', color: maroon }),
  'FeedBackMainConatainer HelpFeedBackContainer': () => card(),
  'TelePoneIconImg TelePoneIconImgFeedBack HelpPhoneIcon HelpIconSize': () => picture(32),
  'ExtendBackground ExtendBackgroundHelp': () => box({ backgroundColor: blush, marginHorizontal: -16, padding: 16 }),
  // Borrows only the input slot of linedField; its other slots are dropped. The height and
  // alignment follow the spread and so win. textAlignVertical matters on Android, where a tall
  // field would otherwise centre its text.
  descriptionTextBox: () => ({ input: { ...linedField().input, minHeight: 110, textAlignVertical: 'top' } }),
  textareaQZ: () => ({ input: { minHeight: 110, textAlignVertical: 'top', borderRadius: 12 } }),
  'TopWidthPolicy ModificationPolicy TopWidth': () => box({ width: '100%', marginTop: 10 }),
  'listItem listItem2': () => row(),
  LIneHeightTxt: () => words({ lineHeight: 24 }),
  conactUsFont16: () => words({ fontSize: 16, lineHeight: 22 }),
  // The page that says thank you.
  ConfimBgContainer: () => panel(peach, { alignItems: 'center', padding: 24, gap: 8 }),
  LineHeightForText: () => words({ lineHeight: 25 }),
  BackText: () => words({ fontSize: 15, lineHeight: 22, color: quiet }),
  ContainerText: () => words({ color: ink }),
};
