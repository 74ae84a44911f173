/*
 * Styles the plot screens, their maps and their drop-downs. Full-width maps get their height from
 * density, from down or from a fixed number, and the first two are read when the entry is called.
 * Drop-downs reuse the input slot of the shared field styles under the value slot, so a change to
 * those fields also changes the drop-downs. Their arrows are laid over the field with absolute
 * positions, once from the right and once from the left.
 */
import { down } from '../column';
import { framedField, linedField, mainButton, panel, row } from '../families';
import { density } from '../presets';
import { box, merge, picture, words, type ClassSet } from '../style';
import { crimson, hairline, ink, maroon, mist, white } from '../variables';

/** Housing plots, the plot map and geo-addresses. */
export const housing: ClassSet = {
  'dovrelaBg lightGreyBgrd lightGreyBG': () => box({ backgroundColor: mist }),
  dovrelaMapView: () => box({ width: '100%', height: density.dovrelaMapheight }),
  'dovrelaFooterBtns dovrelaDetails': () => box({ backgroundColor: white, padding: 14, borderTopLeftRadius: 20, borderTopRightRadius: 20, gap: 10 }),
  'dovrelADropdownContainer dovrelADropdownContainer2': () => box({ backgroundColor: white, borderRadius: 15, paddingHorizontal: 14, minHeight: 48, justifyContent: 'center' }),
  // Takes the border off the value, leaving the white container around it to mark the field.
  dovrelaDropdown: () => ({ value: { borderWidth: 0, color: ink } }),
  // The opened list does get a border, which keeps white on white apart.
  dovrelaDropdownContent: () => panel(white, { borderWidth: 1, borderColor: hairline }),
  dovrelaArrow: () => picture(14),
  dovrelaCompass: () => picture(44),
  dovrelaTimer: () => words({ fontSize: 18, fontWeight: 'bold', color: maroon, textAlign: 'center' }),
  dovrelaTimerWidget: () => box({ alignSelf: 'center', paddingVertical: 8 }),
  parcelFilterRow: () => row({ alignItems: 'center', gap: 8 }),
  'inputLoginZenmorida inputHomeZenmorida': () => framedField(),
  zenmoridaHomeIcon: () => picture(56),
  zenmoridaHomeIconLable: () => words({ fontSize: 14, textAlign: 'center', color: ink }),
  zenmoridaHomeMainContainer: () => box({ padding: 16 }),
  subHeaderZenmorida: () => words({ fontSize: 17, fontWeight: 'bold', color: maroon }),
  'TolvharImageFullWidth VistImageFullWidth ImageFullWIdth': () => picture('100%', 180, { resizeMode: 'cover' }),
  // The height equals the 180 of the full-width pictures above. Change both together, or the
  // picture is cut off or leaves a gap.
  TolvharImageFullWidthBoxHieigt: () => box({ height: 180, overflow: 'hidden' }),
  // Maps, and what lies on them.
  'MapContainer TolvarMapContainerOuter': () => box({ width: '100%', height: down(65), overflow: 'hidden', borderRadius: 20 }),
  'mapConatiner mapViewTolvarOverview': () => box({ width: '100%', height: 300, overflow: 'hidden', borderRadius: 20 }),
  MapContainerOkButton: () => mainButton({ marginTop: 12 }),
  'SmallMapContainer SmallMap': () => box({ width: '100%', height: 200, overflow: 'hidden', borderRadius: 15 }),
  // Passes a larger share to down than the ordinary map container, 80 against 65.
  ExpandMapHeight: () => box({ height: down(80) }),
  // Drop-downs on a line, with their arrows.
  'DropDownBorderBottom DropDownBorderBottom1 DropDownBorderBottomTwo': () => ({ value: linedField().input! }),
  // The exclamation mark only quiets the type checker. If framedField returned no input, value
  // would be undefined at run time.
  DropDownBorder: () => ({ value: framedField().input! }),
  'DropDownIconPng DropDownIconPngVisiterServices DropdownArrow dropdownIconSvg': () => merge(picture(14), box({ position: 'absolute', right: 14, top: 18 })),
  'DropDownIconPngVisiterServicesARA DropDownIconLeft': () => merge(picture(14), box({ position: 'absolute', left: 14, top: 18 })),
  SvgColor: () => ({ icon: { color: crimson } }),
};
