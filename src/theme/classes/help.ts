/*
 * Styles the help pages, contact cards, terms and payment amounts, sorted by what they act on:
 * texts, boxes, and entries with several parts. Boxes that reach the screen's edges spread toEdges
 * first and set their own marginBottom after it, so theirs is the one that counts. Negative
 * margins draw neighbours together: MoveTop shifts its box up by 80, and ExtendBackgroundHlp lets
 * what follows move up by 30. The parts of an amount are set by margin and line height together,
 * so a new size in pPaymentValue or pPaymentAED calls for a look at both.
 */
import { percentOfHeight } from '../column';
import { softShadow, toEdges } from '../families';
import { containers, texts, type ClassSet } from '../style';
import { CustomVariables } from '../variables';

/**
 * The FontSize entries are worked out from these sizes, so they follow the theme and not the
 * number in their names. Were sizeLarge 16, FontSize18 would be 16 and FontSize20 would be 21.
 */
const { font } = CustomVariables;
/**
 * Both colours belong to this module alone. A new dark reaches the product values, the two help
 * headers, FontSize20 and pPaymentValue, but not HelpNewText, which writes out its own #333.
 */
const red = '#b71e3d',
  dark = '#333333';

/** Help, terms and payment. */
export const help: ClassSet[] = [
  texts({
    'CardTxtLoginPageSelectedText cardProductLabelText': { color: red, lineHeight: 30 },
    cardProductValueText: { color: dark, lineHeight: 30 },
    'HelpHeaderText HelpSubHeaderText': { color: dark },
    HelpNewText: { color: '#333', fontSize: 12, lineHeight: 16, fontWeight: 'normal' },
    StatusBelvori: { color: '#3ead5c' },
    FontSize: { fontSize: font.sizeH5 + 5 },
    FontSize18: { fontSize: font.sizeLarge },
    FontSize31: { fontSize: font.sizeH1 },
    FontSize20: { fontSize: font.sizeLarge + 5, color: dark },
    LineHeight: { lineHeight: 25 },
    TermsColour: { color: '#0073e5' },
  }),
  containers({
    AlBottomWidth: { borderBottomWidth: 1, width: '60%' },
    AlSorBottomWidth: { borderBottomWidth: 1, width: '90%' },
    LoginBottomWidth: { borderBottomWidth: 1, width: '65%' },
    ExtendBackgroundHlp: { ...toEdges, marginBottom: -30 },
    ExtendBackgroundContact: { ...toEdges, marginBottom: -10, borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
    CardHelp: { paddingBottom: 20, paddingHorizontal: 10, margin: '1%', overflow: 'hidden' },
    helpContainerInside: {
      backgroundColor: '#ffffff',
      borderRadius: 20,
      padding: 16,
      margin: '1%',
      marginTop: 20,
      overflow: 'hidden',
      ...softShadow,
    },
    CardShadowBoxContactPage: {
      backgroundColor: '#FFFFFF',
      borderRadius: 14,
      paddingVertical: 20,
      paddingHorizontal: 15,
      marginVertical: 10,
      zIndex: 99999,
      ...softShadow,
    },
    greyContactBox: { backgroundColor: '#eee', paddingTop: 30, paddingBottom: 20, paddingHorizontal: 20, marginHorizontal: '-3%' },
    pPaymentTxt: { marginTop: 30 },
    pPaymentTxtAr: { marginTop: 35 },
    Termsbordecolour: { borderBottomWidth: 1, borderColor: '#0073e5', width: '100%' },
    CheckStatusCard: { backgroundColor: '#FFFFFF', borderRadius: 30 },
    CheckStatusHeight20: { height: percentOfHeight(9) },
    CameraTextFeedback: { position: 'absolute', right: 10, top: '25%', backgroundColor: 'transparent' },
    MoveTop: { marginTop: -80 },
    BottomSpace: { marginBottom: 5 },
  }),
  {
    groupBoxHelpNew: {
      container: { borderWidth: 0, borderRadius: 10 },
      header: { backgroundColor: 'transparent' },
      headerContent: { color: red },
      icon: { position: 'absolute', left: 0 },
      image: { position: 'absolute', left: 0 },
    },
    pPaymentValue: { container: { marginTop: 30 }, text: { fontSize: 30, fontWeight: 'bold', color: dark, lineHeight: 40 } },
    pPaymentAED: { container: { marginTop: 42 }, text: { fontSize: 12, color: '#fff', lineHeight: 15 } },
    inputTransparent: { inputDisabled: { backgroundColor: 'transparent', borderWidth: 0, marginTop: -20 } },
    iconImageSection: {
      container: { backgroundColor: 'transparent', borderWidth: 0, borderRadius: 0, width: 48, height: 48 },
      caption: { fontSize: 48, color: '#000' },
      button: { borderWidth: 0 },
      icon: { size: 48 },
      image: { marginTop: '100%' },
    },
  },
];
