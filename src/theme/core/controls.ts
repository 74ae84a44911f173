/*
 * Styles buttons, fields, pickers, switches, sliders, tabs and popups. The fields are built in
 * layers: field lies over framedField, choice over field and DropDown over choice, so a change to
 * field reaches the pickers too. These shared styles are made once at load and the functions hand
 * out the same objects, which therefore mustn't be changed by those who get them.
 */
import { framedField, mainButton, outlinedButton, restingButton, softButton, textButton, touchable } from '../families';
import { box, merge, type ClassSet, type StyleClass } from '../style';
import { blush, CustomVariables, crimson, hairline, ink, quiet, white } from '../variables';

const { font } = CustomVariables;
/**
 * The focused, disabled and error parts hold only what differs from input, so size and weight need
 * setting in one place.
 */
const field: StyleClass = merge(framedField(), {
  container: { marginVertical: 6 },
  label: { color: ink, fontSize: 14, fontWeight: '600', marginBottom: 4 },
  input: { fontSize: 16, fontWeight: 'normal' },
  inputFocused: { borderColor: crimson },
  inputDisabled: { backgroundColor: '#f3f1f1', color: quiet },
  inputError: { borderColor: '#c8101a' },
  validationMessage: { color: '#c8101a', fontSize: 13, fontWeight: 'normal', marginTop: 4 },
});
/**
 * The value copies field.input, so a chosen value looks like typed text. Plain and selected rows
 * have the same height and padding and differ in background, so a row doesn't shift when it is
 * chosen.
 */
const choice: StyleClass = merge(field, {
  value: { ...field.input, fontWeight: 'normal' },
  valueFocused: { borderColor: crimson },
  icon: { color: crimson },
  menuWrapper: { backgroundColor: white, borderRadius: 12, borderWidth: 1, borderColor: hairline },
  itemContainer: { minHeight: touchable, justifyContent: 'center', paddingHorizontal: 14, backgroundColor: white },
  selectedItemContainer: { minHeight: touchable, justifyContent: 'center', paddingHorizontal: 14, backgroundColor: blush },
  item: { color: ink, fontSize: 16, fontWeight: 'normal' },
  selectedItem: { color: crimson, fontSize: 16, fontWeight: 'bold' },
});
/**
 * Not built on field, so it has no frame from there; it borrows only the validation message. The
 * "!" holds because field sets that part above. flexShrink lets a long label wrap beside the tick.
 */
const ticked: StyleClass = {
  container: { minHeight: touchable, alignItems: 'center', gap: 10 },
  label: { color: ink, fontSize: 15, fontWeight: 'normal', flexShrink: 1 },
  input: { trackColorOn: crimson, thumbColorOn: white },
  icon: { color: crimson, size: 24 },
  validationMessage: field.validationMessage!,
};

/** What people press and fill in. */
export const controls: ClassSet = {
  ActionButton: () => merge(mainButton(), { caption: { fontWeight: '600' } }),
  btnSecondary: () => softButton(),
  btnOutlined: () => outlinedButton(),
  btnText: () => textButton(),
  btnDisabled: () => restingButton(),
  btnSuccess: () => mainButton({ backgroundColor: '#3c7200' }),
  btnDanger: () => mainButton({ backgroundColor: '#c8101a' }),
  'TextBox TextArea SearchBox': () => field,
  // Sets the input alone, without a frame. Android centres the text of a tall input unless told
  // 'top'.
  TextAreaVertical: () => ({ input: { minHeight: 110, textAlignVertical: 'top' } }),
  DropDown: () => merge(choice, { container: { width: '95%' } }),
  'DatePicker ReferenceSelector': () => choice,
  'CheckBox ToggleButton RadioButtons': () => ticked,
  // Among the other fields of a form, which are all as wide as the form.
  'DropDownHorizontal DropDownVertical TextBoxHorizontal TextBoxVertical TextAreaHorizontal ReferenceSelectorHorizontal DatePickerHorizontal': () => box({ width: '100%' }),
  // Changes nothing, unlike the other horizontal names, which take the full width.
  CheckBoxHorizontal: () => ({}),
  // The knob is 24 high on a bar of 6, so it stands out by 9 above and below; the bar mustn't clip
  // it.
  Slider: () => ({
    bar: { backgroundColor: hairline, borderRadius: 3, height: 6 },
    fill: { backgroundColor: crimson, borderRadius: 3 },
    icon: { backgroundColor: crimson, width: 24, height: 24, borderRadius: 12 },
  }),
  // Here the bar does clip, which keeps the fill inside the round ends.
  ProgressBar: () => ({ bar: { height: 6, borderRadius: 3, backgroundColor: blush, overflow: 'hidden' }, fill: { backgroundColor: crimson, borderRadius: 3 } }),
  TabContainer: () => ({
    container: { borderBottomWidth: 1, borderColor: hairline },
    label: { color: quiet, fontSize: 15, fontWeight: '600', textAlign: 'center' },
    activeLabel: { color: crimson },
    indicator: { backgroundColor: crimson, height: 3, borderRadius: 2 },
  }),
  // In a parent 400 wide the popup is 352; from about 477 on, the maximum of 420 holds.
  Popup: () => ({ container: { backgroundColor: white, borderRadius: 20, padding: 20, width: '88%', maxWidth: 420 }, text: { fontSize: font.size } }),
  borderBottom: () => box({ borderColor: CustomVariables.border.color, borderBottomWidth: 1 }),
};
