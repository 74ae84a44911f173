/*
 * Styles buttons, fields and drop-downs, largely by calling shared makers such as `mainButton` and
 * `framedField` with a few overrides. The classes in `english` join the exported set under their
 * own names, with one exception, and are also handed to `twins` with a list of names ending in AR
 * or Ar. Everything is spread into one object, so a later key would replace an earlier one of the
 * same name.
 */
import { across } from '../column';
import { framedField, mainButton, outlinedButton, panel, restingButton, softButton, touchable } from '../families';
import { box, merge, picture, twins, type ClassSet, type Style, type StyleClass } from '../style';
import { blush, crimson, hairline, ink, maroon, white } from '../variables';

const dark = '#333333';
const line: Style = { color: dark, placeholderTextColor: dark, paddingVertical: 5, width: '100%' };
/**
 * Builds all parts of a drop-down or date field from one font size. Only `value` carries
 * `useUniformDesign`; `valueFocused` has the same look without that flag. Entries in the list are
 * padded by 10 at the sides, the chosen value by 0. `message` is spread last, so `uniform(15, {
 * fontSize: 10, paddingBottom: 3 })` gives values of 15 and a red message of 10 with 3 below it.
 */
const uniform = (fontSize: number, message: Style): StyleClass => {
  const value: Style = { ...line, fontSize, paddingHorizontal: 0 },
    item: Style = { ...line, fontSize, paddingHorizontal: 10 };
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
const ground = { backgroundColor: '#ffffff' };
const noRoom: Style = { padding: 0, margin: 0 };
/**
 * The part names come in as arguments because the two upload widgets name their button parts
 * differently. Neither uses `container` and `caption`, so `mainButton` would not fit them.
 */
const picker = (view: string, caption: string): StyleClass => ({
  [view]: { borderRadius: 30, backgroundColor: crimson, borderWidth: 0, minHeight: 48, height: 'auto', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  [caption]: { fontSize: 16, textAlign: 'center', lineHeight: 24, fontWeight: '600', color: '#ffffff' },
});

const english: ClassSet = {
  arrowDropdownContainer: () => box({ position: 'absolute', top: 0, right: 0 }),
  impDropDown: () => box({ marginTop: -10, marginRight: -5 }),
  transBtn: () => ({
    container: {
      ...noRoom,
      backgroundColor: 'transparent',
      borderWidth: 0,
      borderRadius: 0,
      width: 90,
      height: 'auto',
      marginLeft: -20,
      alignSelf: 'flex-start',
      alignItems: 'center',
      justifyContent: 'center',
    },
    caption: { ...noRoom, fontWeight: 'normal', fontSize: 10.5, lineHeight: 15, color: '#000', width: 'auto', height: 'auto', textAlign: 'center' },
  }),
  roundedInputBox: () => framedField({ borderRadius: 30, paddingHorizontal: 18 }),
  // The side-specific paddings win over the `paddingHorizontal` of 14 that `framedField` still
  // sets. The 52 on the right keeps typed text clear of the icon: 14 from the edge plus 24 of icon
  // makes 38, which leaves a gap of 14.
  roundedInputBoxSearch: () => framedField({ borderRadius: 30, paddingLeft: 18, paddingRight: 52 }),
  // With 12 above it, an icon of 24 sits in the middle of a field of the minimum height: 12 + 24 +
  // 12 = 48.
  roundedInputBoxCamera: () => merge(picture(24), box({ position: 'absolute', right: 14, top: 12 })),
  DropDownIconPngVisiterServices24: () => merge(picture(24), box({ position: 'absolute', right: 12, top: 12 })),
  borderAllforSelect: () => ({ value: { borderWidth: 1, borderColor: hairline, borderRadius: 12, paddingHorizontal: 12 } }),
  DropDownIconAttachemnt: () => merge(picture(14), box({ position: 'absolute', right: 14, top: 18 })),
};
/**
 * Takes this one class out of `named`, so that it is not exported under its own name; below it
 * appears as `DropDownIconFeedBack`. `english` itself stays whole, and `twins` can still find the
 * class there for `DropDownIconAttachemntAr`.
 */
const { DropDownIconAttachemnt, ...named } = english;

/** Buttons, fields, drop-downs and switches of several features. */
export const controls: ClassSet = {
  ...named,
  ...twins(
    english,
    'arrowDropdownContainerAR impDropDownAR transBtnAR roundedInputBoxSearchAR roundedInputBoxCameraAR DropDownIconPngVisiterServices24Ar borderAllforSelectAr DropDownIconAttachemntAr',
  ),
  DropDownIconFeedBack: DropDownIconAttachemnt!,

  // The main button of nearly every screen, and how it looks while it can't be pressed.
  'LandingPageButtonDemo SISbuttonmaroon SISsave dovrelaBtn dovrelaBtnNew zenmBtn tolvarNewBtn LoginCardLoginBtn': () => mainButton(),
  // `alignSelf` stops the button from stretching across its parent, so it is only as wide as its
  // caption and padding.
  dovrelaCenterBtn: () => mainButton({ alignSelf: 'center' }),
  'LandingPageButtonDisable LandingPageButtonDemogrey': () => restingButton(),
  ContactUsButton: () => outlinedButton(),
  'LightPinkBGButton filterButton': () => softButton(),
  selectFileButton: () => picker('buttonView', 'buttonText'),
  selectImageButton: () => picker('qzUploadImageBtn', 'qzUploadImageBtnCaption'),
  modalBtn200: () => box({ width: 200, alignSelf: 'center' }),
  // Caption and icon shrink to a width of 0 and the container loses its fill and border, so
  // nothing of the button shows.
  viewBtn: () => ({
    container: { ...noRoom, backgroundColor: 'transparent', borderWidth: 0, height: 'auto' },
    caption: { ...noRoom, fontSize: 0, width: 0 },
    icon: { ...noRoom, width: 0 },
  }),
  toggleBtnFont: () => ({ caption: { fontSize: 14, color: maroon } }),

  defaultDropDown16: () => uniform(16, { fontSize: 12 }),
  defaultDate15: () => uniform(15, { fontSize: 10, paddingBottom: 3 }),
  // Gives twelve parts the same white ground, all pointing to the one `ground` object. `value` is
  // not in the list of names, because it needs `useUniformDesign` as well and gets an object of
  // its own.
  noDisabledDropdown: () => ({
    ...Object.fromEntries(
      'container containerDisabled labelDisabled valueFocused valueContainer valueContainerFocused item selectedItem itemContainer selectedItemContainer menuWrapper validationMessage'
        .split(' ')
        .map(part => [part, ground]),
    ),
    value: { ...ground, useUniformDesign: true },
  }),
  'installmentDropdown dropDownVehicle': () => ({ value: { minHeight: touchable, borderRadius: 12 } }),
  borderAll: () => box({ borderWidth: 1, borderColor: hairline, borderRadius: 12 }),
  transparentBg: () => ({ container: { backgroundColor: 'transparent' }, input: { backgroundColor: 'transparent' }, value: { backgroundColor: 'transparent' } }),
  'input100 input100Plus': () => ({ container: { width: '100%' }, input: { width: '100%' } }),
  SearchBoxContainer: () => box({ width: across(92), alignSelf: 'center' }),
  SearchBoxInput: () => framedField({ borderRadius: 30 }),
  'toggleCustom defaultSwitch': () => ({ input: { trackColorOn: '#b6203d' } }),
  progressBarCustom: () => ({ bar: { backgroundColor: '#efdfe3' }, fill: { backgroundColor: '#9c0b29' } }),
  'moreCheckbox moreCheckboxAR radioGAR': () => box({ minHeight: touchable, justifyContent: 'center' }),
  customTabs: () => ({ label: { fontSize: 15, fontWeight: '600', color: ink }, activeLabel: { color: crimson }, indicator: { backgroundColor: crimson } }),
  qzUploadImgWidget: () => panel(blush, { alignItems: 'center' }),
  uploadPad: () => box({ padding: 14, backgroundColor: white }),
  textBoxARA: () => ({ input: { textAlign: 'right' } }),
};
