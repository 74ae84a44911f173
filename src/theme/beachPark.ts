/*
 * Styles for the cards, lists, schedules and option panel of the beach park, as functions that
 * build a style when they are called. Line heights and font sizes that differ by platform hang on
 * isIOS, which is settled once on import.
 */
import { Platform } from 'react-native';
import { shadow } from './families';
import { box, words, type ClassSet } from './style';

const isIOS = Platform.OS === 'ios';

/** The beach park, whose white card the map and plot screens share. */
export const beachPark: ClassSet = {
  // A margin in percent is taken from the parent's width on all four sides, so the gap above and
  // below grows with the width too.
  CardBoxOuter: () => box({ backgroundColor: '#FFFFFF', borderRadius: 20, margin: '1%', ...shadow(2, 0.23, 2.62) }),
  CardBoxInner: () => box({ paddingHorizontal: 20, paddingVertical: 10 }),
  // The hidden overflow is what cuts the picture inside to the rounded corners.
  clipImage: () => box({ width: '100%', borderRadius: 10, overflow: 'hidden', marginBottom: 20 }),
  // With one line of text the box is 60 high: 10 + 40 + 10.
  grayBox1: () => ({ container: { width: '100%', borderRadius: 20, padding: 10, backgroundColor: '#F8F8F8', marginVertical: 10 }, text: { lineHeight: 40, color: '#999999' } }),
  listItem1: () => ({ container: { width: '100%' }, text: { lineHeight: 40, margin: 0, padding: 0, color: '#999999' } }),
  listItemText: () => words({ color: '#333333', lineHeight: 20 }),
  btnBox: () => box({ width: '100%', marginVertical: 10 }),
  // The panel slides 20 up over what stands before it, so that its rounded corners lie on top; the
  // paddingTop of 20 puts its content back below that edge.
  optionBtn: () =>
    box({
      backgroundColor: '#FFFFFF',
      borderTopLeftRadius: 15,
      borderTopRightRadius: 15,
      marginTop: -20,
      paddingTop: 20,
      paddingBottom: 35,
      paddingLeft: 40,
      paddingRight: 10,
      ...shadow(4, 0.32, 5.46),
    }),
  optionBtnText: () => words({ color: '#999999' }),
  parkScheduleContainer: () => box({ paddingVertical: 8 }),
  parkScheduleText: () => words({ color: '#333333' }),
  timingAndSchedule: () => words({ color: '#333333', fontSize: 14, lineHeight: isIOS ? 25 : 22, marginTop: -3 }),
  CardTxtLoginPageUnSelectedText: () => words({ fontWeight: 'normal', lineHeight: 30 }),
  CollapsefaqText: () => words({ color: '#999999', fontSize: 14, lineHeight: 18, marginTop: -5, marginBottom: 3, width: '100%' }),
  KXLightRedSectionBG1: () => box({ backgroundColor: '#F8F8F8', padding: 20, borderWidth: 1, borderColor: '#000' }),
  customCardSmartServicesImage1: () => ({ image: { width: '100%', height: '100%', borderRadius: 20, padding: 0, alignSelf: 'flex-start' } }),
  RadiusImageVarnoFrame1: () => ({ container: { borderRadius: 15, overflow: 'hidden' } }),
  alSorvelHeading: () => words({ color: '#dd2c50', fontSize: isIOS ? 12 : 14 }),
};
