/*
 * Builds the looks of text inputs, drop-downs, date pickers and switches in layers. A framed or
 * lined base comes from the families, field adds the form's text sizes and states to it, and
 * choice adds the menu on top of field. The search and login inputs skip field: they pass a base
 * through both, which gives a typed input and a chosen value the same style. The last set holds
 * the boxes around fields, with mirrored entries for the AR names.
 */
import { percentOfWidth } from '../column';
import { framedField, linedField, ring, touchable } from '../families';
import { bottomLine, containers, merge, type ClassSet, type Style, type StyleClass } from '../style';
import { blush, crimson, danger, frame, hairline, ink, quiet, white } from '../variables';

/**
 * Shared by field and by the check boxes. Inside lined the parameter of the same name hides it, so
 * a change here doesn't reach those drop-downs.
 */
const message: Style = { color: danger, fontSize: 13, fontWeight: 'normal', marginTop: 4 };
/**
 * The second argument of merge holds what differs from the frame. The line height of 28 and the
 * padding of 10 above and below make 48, before any border.
 */
const field = () =>
  merge(framedField(), {
    container: { marginVertical: 6 },
    label: { color: ink, fontSize: 16, fontWeight: '600', marginBottom: 4 },
    input: { fontSize: 16, fontWeight: 'normal', lineHeight: 28, paddingVertical: 10 }, // a browser cuts the dots below Arabic letters where the line is lower
    inputFocused: ring,
    inputDisabled: { backgroundColor: '#f3f1f1', color: quiet },
    inputError: { borderColor: danger },
    validationMessage: message,
  });
/**
 * Used for chosen and unchosen rows alike, so both have the same height. The chosen one sets its
 * blush after the spread; the other way round it would stay white.
 */
const option: Style = { minHeight: touchable, justifyContent: 'center', paddingHorizontal: 14, backgroundColor: white };
/**
 * The input style of a fresh field is copied to value, so a chosen value looks like typed text.
 * The assertion holds because field itself sets input.
 */
const choice = () =>
  merge(field(), {
    value: field().input!,
    valueFocused: ring,
    icon: { color: crimson },
    menuWrapper: { backgroundColor: white, borderRadius: 12, borderWidth: 1, borderColor: hairline },
    itemContainer: option,
    selectedItemContainer: { ...option, backgroundColor: blush },
    item: { color: ink, fontSize: 16, fontWeight: 'normal' },
    selectedItem: { color: crimson, fontSize: 16, fontWeight: 'bold' },
  });

/** The same look for what is typed and for what is chosen. */
const both = ({ input, inputFocused }: StyleClass): StyleClass => ({
  input: input!,
  value: input!,
  ...(inputFocused && { inputFocused, valueFocused: inputFocused }),
});
/**
 * What the caller passes comes after the defaults. With paddingRight: 52 the general 18 stays for
 * the left side, as a side's own key wins over paddingHorizontal.
 */
const rounded = (more?: Style) => both(framedField({ borderRadius: 30, paddingHorizontal: 18, ...more }));
/**
 * Text starts at the top of the high box; Android would otherwise centre it vertically.
 */
const tall = { minHeight: 110, textAlignVertical: 'top' } as const;
const dateLine = (borderColor: string): Style => ({
  ...bottomLine(borderColor),
  paddingBottom: 1,
  paddingLeft: 0,
  fontSize: 14,
  width: '98%',
});

// A drop-down on a line.
const lined = (fontSize: number, message: Style): StyleClass => {
  // The placeholder has the colour of the text, so an empty drop-down looks like a filled one.
  const text: Style = { color: '#333333', placeholderTextColor: '#333333', paddingVertical: 5, width: '100%', fontSize };
  // The 10 taken off is the padding of 5 above and below, so the whole comes to touchable: were
  // that 48, a line of 38 and the padding make 48 again. Change the two together.
  const value: Style = { ...text, ...bottomLine(frame), backgroundColor: 'transparent', paddingHorizontal: 0, lineHeight: touchable - 10 };
  // Serves as item and selectedItem, so the text of the chosen row doesn't stand out.
  const item = { ...text, paddingHorizontal: 10 };
  return {
    value: { ...value, useUniformDesign: true },
    valueFocused: value,
    item,
    selectedItem: item,
    itemContainer: { width: '100%' },
    selectedItemContainer: { width: '100%' },
    validationMessage: { color: 'red', ...message },
  };
};
/**
 * Part names parted by single spaces, which noDisabledDropdown splits into keys. TypeScript
 * doesn't check them there, so a misspelt one goes unnoticed.
 */
const whiteParts =
  'container containerDisabled labelDisabled value valueFocused valueContainer valueContainerFocused item selectedItem itemContainer selectedItemContainer menuWrapper validationMessage';

/** What people fill in and choose from. */
export const fields: ClassSet[] = [
  {
    'TextBox TextArea SearchBox': field,
    'TextAreaVertical textareaQZ': { input: tall },
    DropDown: () => merge(choice(), { container: { width: '95%' } }),
    'ReferenceSelector DatePicker': choice,
    'CheckBox ToggleButton RadioButtons': {
      container: { minHeight: touchable, alignItems: 'center', gap: 10 },
      label: { color: ink, fontSize: 16, fontWeight: 'normal', flexShrink: 1 },
      input: { trackColorOn: crimson, thumbColorOn: white },
      icon: { color: crimson, size: 24 },
      validationMessage: message,
    },
    Slider: {
      bar: { backgroundColor: hairline, borderRadius: 3, height: 6 },
      fill: { backgroundColor: crimson, borderRadius: 3 },
      icon: { backgroundColor: crimson, width: 24, height: 24, borderRadius: 12 },
    },

    'SearchInputLandingPage SearchInputLandingPageTwo SearchInputLandingPageDropdown inputLoginZenmorida inputHomeZenmorida DropDownBorder MediaGalleryDropdown installmentDropdown dropDownVehicle borderAllforSelect borderAllforSelectAr':
      () => both(framedField()),
    'SearchInput SearchInputDashboard SearchInputPZDashboard SearchInputPayNow SearchInputVarno247 SearchInputVehical SearchBoxInput roundedInputBox':
      () => rounded(),
    // With room for what stands at its end.
    roundedInputBoxSearch: () => rounded({ paddingRight: 52 }),
    roundedInputBoxSearchAR: () => rounded({ paddingLeft: 52 }),
    SearchInputLanding: () => rounded({ paddingRight: 96 }),
    // The room is on the left here, where the end of the input lies in Arabic; it mirrors
    // SearchInputLanding.
    SearchInputLandingArabic: () => rounded({ paddingLeft: 96 }),
    'LandingPageBorderInput InputLogin InputDigit1 inputCenter DropDownBorderBottom DropDownBorderBottom1 DropDownBorderBottomTwo': () =>
      both(linedField()),
    descriptionTextBox: () => linedField(tall),
    ExpiryDateText: { container: dateLine('#fff'), value: dateLine('red') },

    defaultDropDown16: () => lined(16, { fontSize: 12 }),
    // The message settings are spread after the red colour, so they could replace it; here they
    // add a size of 10 and some room below.
    defaultDate15: () => lined(15, { fontSize: 10, paddingBottom: 3 }),
    // Each listed part gets a white ground, disabled and focused ones included. The value is
    // written again after the spread, because the list gives it a ground but not useUniformDesign.
    noDisabledDropdown: () => ({
      ...Object.fromEntries(whiteParts.split(' ').map(part => [part, { backgroundColor: '#ffffff' }])),
      value: { backgroundColor: '#ffffff', useUniformDesign: true },
    }),
    dovrelaDropdown: { value: { borderWidth: 0, color: ink } },
    'dropDownENU dropDownARA': { container: { width: '100%' }, value: { fontSize: 15 } },
    'input100 input100Plus': { container: { width: '100%' }, input: { width: '100%' } },
    noBorder: { container: { borderWidth: 0 }, input: { borderWidth: 0 } },
    'transparentBg TransparentBg': {
      container: { backgroundColor: 'transparent' },
      input: { backgroundColor: 'transparent' },
      value: { backgroundColor: 'transparent' },
    },
    textBoxARA: { input: { textAlign: 'right' } },
    SettingToggleButton: { input: { trackColorOn: crimson, thumbColorOn: white } },
    'toggleCustom defaultSwitch': { input: { trackColorOn: '#b6203d' } },
  },
  containers({
    // Among the other fields of a form, which are all as wide as the form.
    'DropDownHorizontal DropDownVertical TextBoxHorizontal TextBoxVertical TextAreaHorizontal ReferenceSelectorHorizontal DatePickerHorizontal':
      { width: '100%' },
    CheckBoxHorizontal: {},
    SearchBoxContainer: { width: percentOfWidth(92), alignSelf: 'center' },
    'moreCheckbox moreCheckboxAR radioGAR': { minHeight: touchable, justifyContent: 'center' },
    impDropDown: { marginTop: -10, marginRight: -5 },
    impDropDownAR: { marginTop: -10, marginLeft: -5 },
    arrowDropdownContainer: { position: 'absolute', top: 0, right: 0 },
    arrowDropdownContainerAR: { position: 'absolute', top: 0, left: 0 },
  }),
];
