// Each widget puts the class of its kind first: `look('Text ' + classes)`, and so `Image`, `ActionButton`, `TextBox`,
// `TextArea`, `DropDown DropDownVertical`, `DatePicker`, `CheckBox`, `ToggleButton`, `RadioButtons`, `ListView`, `ProgressBar`, `TabContainer`, `Popup`.
// A button wears `container`, `caption` and `icon`; a field `container`, `label`, `input` or `value`, and `validationMessage`.
export { addClasses } from './appTheme';
export { column, isTight, percentOfHeight, percentOfWidth } from './column';
export { look, type Look } from './look';
export { blush, crimson, green, ground, hairline, ink, line, maroon, mist, peach, quiet, white } from './variables';
