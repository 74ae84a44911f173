/*
 * Gives the map and address screens their classes as a list of three sets: text styles, container
 * styles, and classes that dress several parts of a widget or a part other than these. The styles
 * are plain objects, so percentOfWidth and percentOfHeight are called once, while the module
 * loads, and not when a class is used. The list can go to lay in appTheme.ts as it is, because lay
 * flattens lists and splits keys that hold several names. Were a name to stand in two sets, the
 * later one would replace the earlier one whole, without merging.
 */
import { Platform } from 'react-native';
import { percentOfHeight, percentOfWidth } from '../column';
import { deepShadow, softShadow } from '../families';
import { bottomLine, containers, texts, type ClassSet } from '../style';

/**
 * Only paraTextTitleVX takes this line height: 25 on iOS, 22 elsewhere. navTextENUVX has its own
 * pair, 27 and 25, so a change here doesn't reach it.
 */
const line = Platform.OS === 'ios' ? 25 : 22;
/**
 * The full width, shared by the intro, card and map classes. Not every size below follows its own
 * direction: tolvarMapContainer takes its height from percentOfWidth, and mapStylesSearch its
 * width from percentOfHeight, so changing one helper can move both directions.
 */
const whole = percentOfWidth(100);

/** The screens of the geo-address maps, and what the themed park borrows from them. */
export const addressMap: ClassSet[] = [
  texts({
    LumericParkHeader: {},
    paraTextTitleVX: { lineHeight: line },
    VXPhoneNumberFontSize: { fontSize: 18 },
    TextMinusFive: { marginLeft: -7 },
  }),
  containers({
    cardShadowBox: { borderColor: '#FFF', borderRadius: 30, ...softShadow },
    WhiteBackGround: { backgroundColor: '#FFFFFF', borderBottomLeftRadius: 30, borderBottomRightRadius: 30 },
    Introhp40: { width: whole, height: percentOfHeight(38) },
    conatinerFullSize: { height: percentOfHeight(100) },
    RegisterNowBG: { backgroundColor: '#efdfe3' },
    TolvaarConatiner: { borderTopLeftRadius: 10, borderTopRightRadius: 10, position: 'relative', zIndex: 2 },
    TolvaMainiMapBg: { width: 420, height: 520, position: 'relative' },
    TolvarIconsSection: { zIndex: 9999 },
    TolvarContainerHeight: { height: percentOfHeight(65) },
    'TolvarMapHeight tolvarMapContainerValue': { height: percentOfHeight(80) },
    tolvarMapContainer: { height: percentOfWidth(110) },
    CardBoxOuterTolvar: { backgroundColor: '#FFFFFF', borderRadius: 20, ...deepShadow(10), width: whole },
    mapStyles: { height: percentOfHeight(90), width: whole },
    'mapView mapViewTolvar': { height: percentOfHeight(80), width: whole },
    mapStylesSearch: { width: percentOfHeight(60) },
    mapStylesTen: { position: 'absolute', top: '60%', zIndex: 999999999 },
    'mapStyleCustomOuter overFLowHidden': { overflow: 'hidden' },
  }),
  {
    responsiveImage: { image: { width: '100%', borderTopLeftRadius: 20, borderTopRightRadius: 20, flexDirection: 'row' } },
    LikeMoreOptionIconsContainer: {
      container: {
        backgroundColor: '#F4F4F4',
        borderRadius: 15,
        minHeight: 40,
        alignItems: 'center',
        justifyContent: 'center',
        marginTop: 10,
        padding: 8,
      },
      image: { alignSelf: 'center' },
    },
    IntroImageQZ40: { image: { width: whole, height: percentOfHeight(55), resizeMode: 'stretch' } },
    voiceImageSection: {
      container: {
        position: 'absolute',
        width: 35,
        height: 35,
        right: -4,
        marginTop: 8,
        marginLeft: 7,
        backgroundColor: 'transparent',
        borderWidth: 0,
        borderRadius: 0,
      },
      icon: { size: 30, marginTop: 3, marginLeft: 3 },
      image: { width: 30, height: 35, marginTop: 3, marginLeft: 3 },
    },
    InputDisableBg: { inputDisabled: { backgroundColor: 'transparent' } },
    navTextENUVX: {
      container: { flex: 10 },
      text: { textAlign: 'center', fontWeight: '500', lineHeight: Platform.OS === 'ios' ? 27 : 25 },
    },
    searchIconiTolvar: { container: { zIndex: 9999, position: 'relative' }, image: { size: 10, marginTop: 6 } },
    SearchInputTolvar: {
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
    },
    TrashIcon: { image: { size: 6, marginTop: 8 } },
  },
];
