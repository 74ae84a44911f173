/*
 * Holds the styles of the help, contact, terms and payment screens. Many of these classes set a
 * single property, such as a colour, a size or a line height, and are meant to be combined in one
 * list for look(), where the later class wins. Letter sizes taken from the shared font variables
 * follow any change made there, whatever number the class name carries.
 */
import { down } from './column';
import { softShadow } from './families';
import { box, sized, words, type ClassSet } from './style';
import { CustomVariables } from './variables';

const { font } = CustomVariables;
const red = '#b71e3d',
  dark = '#333333';

/** Help, terms and payment. */
export const help: ClassSet = {
  // Without a font size here, the line height of 30 holds only if the merged style has letters
  // smaller than 30; otherwise look() works out a new one.
  CardTxtLoginPageSelectedText: () => words({ color: red, lineHeight: 30 }),
  cardProductLabelText: () => words({ color: red, lineHeight: 30 }),
  'cardProductValueText CardTxtLoginPageUnSelectedText': () => words({ color: dark, lineHeight: 30 }),
  groupBoxHelpNew: () => ({
    container: { borderWidth: 0, borderRadius: 10 },
    header: { backgroundColor: 'transparent' },
    headerContent: { color: red },
    icon: { position: 'absolute', left: 0 },
    image: { position: 'absolute', left: 0 },
  }),
  ...sized({ AlBottomWidth: '60%', AlSorBottomWidth: '90%', LoginBottomWidth: '65%' }, width => box({ borderBottomWidth: 1, width: width as '60%' })),
  // Negative margins stretch the background beyond the parent's content area, 20 to each side and
  // 30 below, so they need to match the padding around it.
  ExtendBackgroundHlp: () => box({ marginHorizontal: -20, marginBottom: -30 }),
  ExtendBackgroundContact: () => box({ marginHorizontal: -20, marginBottom: -10, borderBottomLeftRadius: 10, borderBottomRightRadius: 10 }),
  CardHelp: () => box({ paddingBottom: 20, paddingHorizontal: 10, margin: '1%', overflow: 'hidden' }),
  // The single edges win over the shorthands: the top gets a padding of 15 and a margin of 20,
  // while the other sides keep 20 and 1%.
  helpContainerInside: () => box({ backgroundColor: '#ffffff', borderRadius: 20, padding: 20, paddingTop: 15, margin: '1%', marginTop: 20, overflow: 'hidden', ...softShadow }),
  CardShadowBoxContactPage: () =>
    box({ backgroundColor: '#FFFFFF', borderRadius: 14, paddingVertical: 20, paddingHorizontal: 15, marginVertical: 10, zIndex: 99999, ...softShadow }),
  greyContactBox: () => box({ backgroundColor: '#eee', paddingTop: 30, paddingBottom: 20, paddingHorizontal: 20, marginHorizontal: '-3%' }),
  pPaymentValue: () => ({ container: { marginTop: 30 }, text: { fontSize: 30, fontWeight: 'bold', color: dark, lineHeight: 40 } }),
  // Beside the amount, whose line runs from 30 to 70, this small line runs from 42 to 57 and so
  // stays within its height. White letters need a coloured ground behind them.
  pPaymentAED: () => ({ container: { marginTop: 42 }, text: { fontSize: 12, color: '#fff', lineHeight: 15 } }),
  pPaymentTxt: () => box({ marginTop: 30 }),
  pPaymentTxtAr: () => box({ marginTop: 35 }),
  'HelpHeaderText HelpSubHeaderText': () => words({ color: dark }),
  // Naming the normal weight, instead of leaving it out, lets this class undo the bold of an
  // earlier one and picks the 400Regular family.
  HelpNewText: () => words({ color: '#333', fontSize: 12, lineHeight: 16, fontWeight: 'normal' }),
  StatusBelvori: () => words({ color: '#3ead5c' }),
  FontSize: () => words({ fontSize: font.sizeH5 + 5 }),
  FontSize18: () => words({ fontSize: font.sizeLarge }),
  FontSize31: () => words({ fontSize: font.sizeH1 }),
  FontSize20: () => words({ fontSize: font.sizeLarge + 5, color: dark }),
  // Next to a class with letters of 30, this 25 is dropped, as it would cut them: look() then uses
  // 30 × 1.4 = 42.
  LineHeight: () => words({ lineHeight: 25 }),
  inputTransparent: () => ({ inputDisabled: { backgroundColor: 'transparent', borderWidth: 0, marginTop: -20 } }),
  TermsColour: () => words({ color: '#0073e5' }),
  Termsbordecolour: () => box({ borderBottomWidth: 1, borderColor: '#0073e5', width: '100%' }),
  CheckStatusCard: () => box({ backgroundColor: '#FFFFFF', borderRadius: 30 }),
  CheckStatusHeight20: () => box({ height: down(9) }),
  // The size under icon is a setting for the widget, not a drawn style, whereas the caption's
  // fontSize is drawn. A percentage margin is measured against the parent's width, also for
  // marginTop.
  iconImageSection: () => ({
    container: { backgroundColor: 'transparent', borderWidth: 0, borderRadius: 0, width: 48, height: 48 },
    caption: { fontSize: 48, color: '#000' },
    button: { borderWidth: 0 },
    icon: { size: 48 },
    image: { marginTop: '100%' },
  }),
  CameraTextFeedback: () => box({ position: 'absolute', right: 10, top: '25%', backgroundColor: 'transparent' }),
  MoveTop: () => box({ marginTop: -80 }),
  BottomSpace: () => box({ marginBottom: 5 }),
};
