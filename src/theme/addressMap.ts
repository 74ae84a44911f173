/*
 * Holds styles for map, address search and card layouts as a table from class names to builders.
 * The entries written out below are functions, so a style is put together when its entry is
 * called, while line and whole are worked out once on import. A key may hold two names with a
 * space between them: lay in appTheme.ts splits it and gives both names the same entry.
 */
import { Platform } from 'react-native';
import { across, down } from './column';
import { deepShadow, softShadow } from './families';
import { bottomLine, box, picture, sized, words, type ClassSet } from './style';

/**
 * 25 on iOS and 22 on every other platform, the web included.
 */
const line = Platform.OS === 'ios' ? 25 : 22;
/**
 * Entries that use this keep the value from import, whereas a down() inside an entry is worked out
 * when that entry is called.
 */
const whole = across(100);

/** Flex factors, and the screens of the geo-address maps. */
export const addressMap: ClassSet = {
  ...sized({ flex1: 1, flex15: 1.3, flex2: 2, flex3: 3, flex4: 4, flexMinus1: -1, BGRed: 1, BGBlue: 1, LumericParkFlex7: 7, LumericParkFlex5: 5 }, flex => box({ flex })),
  cardShadowBox: () => box({ borderColor: '#FFF', borderRadius: 30, ...softShadow }),
  responsiveImage: () => ({ image: { width: '100%', borderTopLeftRadius: 20, borderTopRightRadius: 20, flexDirection: 'row' } }),
  LikeMoreOptionIconsContainer: () => ({
    container: { backgroundColor: '#F4F4F4', borderRadius: 15, minHeight: 40, alignItems: 'center', justifyContent: 'center', marginTop: 10, padding: 8 },
    image: { alignSelf: 'center' },
  }),
  WhiteBackGround: () => box({ backgroundColor: '#FFFFFF', borderBottomLeftRadius: 30, borderBottomRightRadius: 30 }),
  Introhp40: () => box({ width: whole, height: down(38) }),
  IntroImageQZ40: () => picture(whole, down(55), { resizeMode: 'stretch' }),
  conatinerFullSize: () => box({ height: down(100) }),
  RegisterNowBG: () => box({ backgroundColor: '#efdfe3' }),
  // The absolute position takes it out of the layout, and right: -4 lets it stand 4 beyond its
  // parent's right edge. An icon of 30 with its left margin of 3 takes 33 of the 35 in width.
  voiceImageSection: () => ({
    container: { position: 'absolute', width: 35, height: 35, right: -4, marginTop: 8, marginLeft: 7, backgroundColor: 'transparent', borderWidth: 0, borderRadius: 0 },
    icon: { size: 30, marginTop: 3, marginLeft: 3 },
    image: { width: 30, height: 35, marginTop: 3, marginLeft: 3 },
  }),
  InputDisableBg: () => ({ inputDisabled: { backgroundColor: 'transparent' } }),
  LumericParkHeader: () => words({}),
  paraTextTitleVX: () => words({ lineHeight: line }),
  VXPhoneNumberFontSize: () => words({ fontSize: 18 }),
  navTextENUVX: () => ({ container: { flex: 10 }, text: { textAlign: 'center', fontWeight: '500', lineHeight: Platform.OS === 'ios' ? 27 : 25 } }),
  TextMinusFive: () => words({ marginLeft: -7 }),

  TolvaarConatiner: () => box({ borderTopLeftRadius: 10, borderTopRightRadius: 10, position: 'relative', zIndex: 2 }),
  TolvaMainiMapBg: () => box({ width: 420, height: 520, position: 'relative' }),
  TolvarIconsSection: () => box({ zIndex: 9999 }),
  searchIconiTolvar: () => ({ container: { zIndex: 9999, position: 'relative' }, image: { size: 10, marginTop: 6 } }),
  // bottomLine comes first so that the keys after it win. Of the height of 48 the paddings take 13
  // and 9, which leaves at most 26 for a line of size 15.
  SearchInputTolvar: () => ({
    input: {
      ...bottomLine('#CCC'),
      paddingHorizontal: 0,
      color: '#666',
      placeholderTextColor: '#333333',
      fontSize: 15,
      height: 48,
      width: '100%',
      paddingBottom: 9,
      paddingTop: 13,
      paddingLeft: 0,
      marginBottom: 8,
    },
  }),
  TolvarContainerHeight: () => box({ height: down(65) }),
  'TolvarMapHeight tolvarMapContainerValue': () => box({ height: down(80) }),
  // The height comes from across, the measure that gives whole its width, and not from down.
  tolvarMapContainer: () => box({ height: across(110) }),
  CardBoxOuterTolvar: () => box({ backgroundColor: '#FFFFFF', borderRadius: 20, ...deepShadow(10), width: whole }),
  mapStyles: () => box({ height: down(90), width: whole }),
  'mapView mapViewTolvar': () => box({ height: down(80), width: whole }),
  mapStylesSearch: () => box({ width: down(60) }),
  mapStylesTen: () => box({ position: 'absolute', top: '60%', zIndex: 999999999 }),
  'mapStyleCustomOuter overFLowHidden': () => box({ overflow: 'hidden' }),
  TrashIcon: () => ({ image: { size: 6, marginTop: 8 } }),
};
