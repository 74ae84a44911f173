/*
 * Collects text styles, container styles and entries with named parts for the park screens, all
 * built while the module loads. Shadows come from the families, from named ones or from shadow
 * with its own numbers. Some values work in pairs: optionBtn is pulled up by 20 over what stands
 * above it and padded by 20 at the top, so its content stays where it would have been without the
 * overlap. Pictures are clipped by their container, which needs both the radius and the hidden
 * overflow.
 */
import { Platform } from 'react-native';
import { deepShadow, shadow, softShadow } from '../families';
import { space } from '../scale';
import { containers, texts, type ClassSet } from '../style';

/**
 * Read once at load. It picks line height 25 on iOS and 22 elsewhere for timingAndSchedule, and
 * font size 12 against 14 for alSorvelHeading. Everything that is not iOS takes the second value,
 * Android and the web alike.
 */
const isIOS = Platform.OS === 'ios';
/**
 * The VXPark download texts write the same dark shade out as #333, so a change of this constant
 * does not reach them. The grey is darker than the constant of that name in instalments.ts; the
 * two are separate and cannot be swapped without a visible change.
 */
const dark = '#333333',
  grey = '#999999';

/** The parks and the landmark; the beach park's white card serves the map and plot screens too. */
export const parks: ClassSet[] = [
  texts({
    'parkScheduleText PlanVisitDetailDetail1': { color: dark },
    'optionBtnText PlanVisitDetailTitle': { color: grey },
    listItemText: { color: dark, lineHeight: 20 },
    timingAndSchedule: { color: dark, fontSize: 14, lineHeight: isIOS ? 25 : 22, marginTop: -3 },
    CardTxtLoginPageUnSelectedText: { fontWeight: 'normal', lineHeight: 30 },
    CollapsefaqText: { color: grey, fontSize: 14, lineHeight: 18, marginTop: -5, marginBottom: 3, width: '100%' },
    alSorvelHeading: { color: '#dd2c50', fontSize: isIOS ? 12 : 14 },
    VXParkIconHeading: { color: dark, fontSize: 11, lineHeight: 16 },
    VXParkDownloadText: { color: '#333', fontSize: 14, lineHeight: 20 },
    VXParkDownloadSubText: { color: '#333', fontSize: 14, lineHeight: 16 },
    requiredField: { marginTop: 4 },
    weatherTextFormat: {},
    'weatherTextFormatTemp weatherTextFormatCec': { color: dark, fontSize: 50, lineHeight: 60, paddingTop: 5 },
    weatherTextFormatDeg: { color: dark, fontSize: 16, lineHeight: 22 },
  }),
  containers({
    CardBoxOuter: { backgroundColor: '#FFFFFF', borderRadius: 20, margin: '1%', ...shadow(2, 0.23, 2.62) },
    CardBoxInner: { paddingHorizontal: space.l, paddingVertical: 10 },
    clipImage: { width: '100%', borderRadius: 10, overflow: 'hidden', marginBottom: 20 },
    btnBox: { width: '100%', marginVertical: 10 },
    optionBtn: {
      backgroundColor: '#FFFFFF',
      borderTopLeftRadius: 15,
      borderTopRightRadius: 15,
      marginTop: -20,
      paddingTop: 20,
      paddingBottom: 35,
      paddingLeft: 40,
      paddingRight: 10,
      ...shadow(4, 0.32, 5.46),
    },
    imgRounded: { borderRadius: 25, padding: 0, marginHorizontal: 10, marginTop: 0, marginBottom: 20, width: 'auto', overflow: 'hidden' },
    'parkScheduleContainer aboutUsContent': { paddingVertical: 8 },
    RadiusImageVarnoFrame1: { borderRadius: 15, overflow: 'hidden' },
    KXLightRedSectionBG1: { backgroundColor: '#F8F8F8', padding: 20, borderWidth: 1, borderColor: '#000' },

    ParkingSpotButton1: { width: 300, height: 48, borderRadius: 30, marginTop: 5 },
    BorderRadiusFifthRo: {
      backgroundColor: '#FFFFFF',
      borderRadius: 10,
      padding: 5,
      margin: 10,
      width: 320,
      zIndex: 99999,
      ...deepShadow(10),
    },
    VXgrayBoxStyle: { backgroundColor: '#efdfe3' },
    VXCardShadowBox: { backgroundColor: '#ffffff', borderRadius: 20, ...softShadow },

    ServiceCategoryAbsoluteBoxEngAnd: { width: '100%' },
    ServiceCategoryBoxImgEngAnd: { backgroundColor: '#Faeae4', borderRadius: 10 },
    PlanVisitFreeTicket: { backgroundColor: 'white', borderRadius: 15, padding: 15, margin: '1%', width: '100%', ...shadow(3, 0.27, 4.65) },
    navigationTabARA1: { flexDirection: 'row', marginTop: 10 },
  }),
  {
    ParkImg: {
      container: { width: 'auto', height: 180, backgroundColor: 'transparent', overflow: 'hidden' },
      image: { height: '80%', maxHeight: '80%', maxWidth: '100%', padding: 0, alignSelf: 'center', resizeMode: 'contain' },
    },
    parkFontTitle: { text: { fontSize: 16, lineHeight: 22 }, container: { marginVertical: 10 } },
    grayBox1: {
      container: { width: '100%', borderRadius: 20, padding: 10, backgroundColor: '#F8F8F8', marginVertical: 10 },
      text: { lineHeight: 40, color: grey },
    },
    listItem1: { container: { width: '100%' }, text: { lineHeight: 40, margin: 0, padding: 0, color: grey } },
    customCardSmartServicesImage1: { image: { width: '100%', height: '100%', borderRadius: 20, padding: 0, alignSelf: 'flex-start' } },
    carHeaderImage: { image: { borderTopLeftRadius: 15, borderTopRightRadius: 15, position: 'relative' } },
  },
];
