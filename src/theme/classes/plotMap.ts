/*
 * Builds one list of class sets, grouped by the part they style: texts, containers, images, and a
 * last plain object for classes that style several parts or a part of another kind. The constants
 * above the list hold colours, shadows and partial styles that entries spread or refer to, so a
 * change to one reaches each entry that uses it. In an entry that spreads a constant and then
 * names a property, the later one wins. Nearly everything is worked out once, when the module
 * loads; phoneImageSection is a function and gives its style when called.
 */
import { Platform } from 'react-native';
import { deepShadow, shadow, toEdges } from '../families';
import { containers, images, picture, texts, type ClassSet, type Style } from '../style';

/**
 * Platform.OS stays the same while the app runs, so this is chosen once: 25 on iOS and 22 on
 * Android and the web. It serves letters from size 13 to size 20, and at 20 the smaller value
 * leaves just 2 to spare. Entries that write 25 or 26 themselves are the same on each platform.
 */
const line = Platform.OS === 'ios' ? 25 : 22;
/**
 * The three-digit form doubles each digit, so dark and grey are the same colour in two spellings.
 * They are still separate constants: changing one leaves the texts that use the other as they
 * were.
 */
const dark = '#333333',
  grey = '#333',
  red = '#b71e3d',
  pink = '#efdfe3';
/**
 * Spread into trevikCardOuter alone; the pet tiles have a lighter shadow of their own inside
 * petTile.
 */
const offerShadow = shadow(3, 0.27, 4.65);
/**
 * Holds the look without a width, which the entries add after the spread. Two tiles of 49% leave
 * 2% of the row between them. PmzLandingPageBox1 is this very object and not a copy, so it has to
 * stay unchanged at run time.
 */
const petTile: Style = { backgroundColor: '#FFFFFF', borderRadius: 20, ...shadow(1, 0.22, 2.22) };
/**
 * Padding and corners are common to both filter blocks and only the width differs: filterBlock is
 * fixed at 110, so its words have to fit in the 90 left between the paddings, while filterBlockArb
 * takes its width from its content.
 */
const chip: Style = { backgroundColor: pink, borderRadius: 15, padding: 10 };
/**
 * For boxes that a negative top margin pulls up over the picture before them, by 110 or by 35. The
 * zIndex keeps the box in front of that picture and the solid background hides what it covers;
 * without them the picture could show through or lie on top.
 */
const overPicture: Style = { backgroundColor: '#fff', position: 'relative', zIndex: 10 };
/**
 * With "as const" the type stays the literal 'right'; otherwise it would widen to string, which a
 * textAlign property doesn't accept. The classes below hand this one object to different parts:
 * input, label or value.
 */
const right = { textAlign: 'right' } as const;

/** The texts of the information pages, card offers, pets and the plot map. */
export const plotMap: ClassSet[] = [
  texts({
    paraTextTitle: { color: dark, fontSize: 18, lineHeight: 25 },
    paraTextSubTitle: { color: grey, fontSize: 16, lineHeight: line },
    paraTextDetails: { color: grey, fontSize: 16, lineHeight: 26 },
    paraTextLink: { color: '#394989', fontSize: 14, lineHeight: line },
    paraTextLinkTolvar: { color: red, fontSize: 14, lineHeight: line },
    paraTextLinkTolvarKM: { color: red, fontSize: 13, lineHeight: line },
    paraTextEvent: { color: grey, fontSize: 14, lineHeight: line },
    paraTextSubTitleVXPark: { color: red, fontSize: 16, lineHeight: line, marginTop: 3 },
    noEventTextMessage: { fontSize: 14, lineHeight: 25 },
    contactUsFont: { fontSize: 18 },
    customLineHeight: { lineHeight: 25 },
    textOverLapIssue: { lineHeight: 26 },
    wordBreakProp: { flexWrap: 'wrap' },
    planVisitAlignRight: { textAlign: 'center' },
    plotNoDetailPageTitleMap: { color: grey, lineHeight: line, paddingTop: 7, paddingHorizontal: 8 },
    plotRegulationHeading: { color: grey, fontSize: 20, lineHeight: line },
    plotRegulationRowDataHead: { color: '#999', fontSize: 14, lineHeight: line },
  }),
  containers({
    mediaCenterBox: { backgroundColor: '#EEEEEE', borderWidth: 1, borderColor: '#EEEEEE', borderRadius: 15, padding: 10 },
    ServiceCategoryBox: { backgroundColor: '#fcece7', borderRadius: 15, padding: 40 },
    ImageBorderRadius12: { borderRadius: 15, width: '100%', overflow: 'hidden' },
    trevikCardOuter: { backgroundColor: '#FFFFFF', borderRadius: 15, padding: 10, margin: '1%', ...offerShadow },
    headerImageOuter: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 10 },
    PmzLandingPageBox: { ...petTile, width: '49%' },
    PmzLandingPageBox1: petTile,
    PmzLandingPageSideBox: { ...petTile, width: '90%' },
    PmzLandingPageBoxImage: { borderRadius: 10, overflow: 'hidden', borderWidth: 0 },
    PmzLandingPageBoxStrip: { backgroundColor: pink },
    petDetailsBoxName: { backgroundColor: pink, padding: 12, ...toEdges },
    PmzLandingPageBoxCarMargin: { ...overPicture, marginTop: -110 },
    petsDetialDescription: { ...overPicture, marginTop: -35 },
    petsDetailBannerImage: {
      ...toEdges,
      marginTop: toEdges.marginHorizontal,
      overflow: 'hidden',
      borderTopLeftRadius: 25,
      borderTopRightRadius: 25,
    },
    filterBlock: { ...chip, width: 110 },
    filterBlockArb: { ...chip, width: 'auto' },
    'cameraIconAlignment morePetsBoxOuter': { marginTop: 80 },
    cameraIconAlignmentParking: { marginTop: 40 },
    locationAndMapOuter: { borderRadius: 15, overflow: 'hidden' },
    outLetDetailsOuter: { borderRadius: 10, overflow: 'hidden' },
    CamContainerOuter: { borderRadius: 15, height: 300, width: '100%', overflow: 'hidden' },
    mapSize: { height: 200, width: '100%' },
    planVisitAlign: { marginTop: -15, marginRight: 250 },
    planVisitMapPage: { borderWidth: 1, borderColor: '#000' },
    planVisitMapIcon: { width: '100%', padding: 5, zIndex: 2147483647 },
    RemoveMarginContainer10: { marginHorizontal: -10 },
    zenmoridaBannerMap: { borderRadius: 20, overflow: 'hidden' },
    zenmoridaBannerMapInner: { borderRadius: 12, position: 'absolute', zIndex: 10 },
    plotNoDetailPageTitle: {
      backgroundColor: '#fff',
      borderRadius: 30,
      height: 50,
      paddingTop: 8,
      paddingBottom: 7,
      paddingHorizontal: 8,
      marginBottom: 10,
    },
    plotNoDetailPageTitleAR: { paddingTop: 8 },
    plotNoDetailPageButton: { backgroundColor: '#fff', borderRadius: 10, padding: 20, height: 130, width: '48.5%', ...deepShadow(10) },
    plotRegulationBlockEven: { backgroundColor: pink, ...toEdges, padding: 20 },
    plotRegulationBlockEvenInner: { backgroundColor: '#fff', padding: 10, marginBottom: 10 },
    activitiesCardHeader: {
      backgroundColor: pink,
      borderTopLeftRadius: 15,
      borderTopRightRadius: 15,
      paddingVertical: 10,
      paddingHorizontal: 20,
    },
    CamContainerKare: { backgroundColor: '#fff', borderRadius: 15 },
    CamContainerKareOuter: {},
  }),
  images({ zenmoridaBannerImage: { width: 450, maxWidth: '100%' }, zenmoridaBannerMapImage: { width: 500, maxWidth: '100%' } }),
  {
    customColorOpt: { input: { color: dark } },
    customAlign: { input: right, label: right },
    customAlignArb: { value: right },
    customAlignArbPets: { input: right },
    trevikCardServiceList: {
      container: { backgroundColor: '#f7e7ea', borderRadius: 10, height: 220, padding: 10, paddingTop: 5 },
      text: { color: '#999999', marginVertical: 10 },
      image: { width: '100%' },
    },
    SearchInputLandingPagePets: {
      input: {
        borderWidth: 0,
        fontSize: 15,
        lineHeight: 23,
        color: dark,
        placeholderTextColor: dark,
        paddingBottom: 5,
        paddingTop: 15,
        paddingLeft: 8,
        marginBottom: 8,
      },
      label: { color: dark },
    },
    SearchInputLandingPageDropdownPets: {
      container: { paddingTop: 4, paddingBottom: 0, paddingLeft: 0, margin: 0 },
      value: { color: dark },
    },
    webViewSize: { webView: { width: 200, height: 40 }, image: { width: 200, height: 40 }, container: { width: 200, height: 100 } },
    // The spread comes first, so this container replaces one that picture might give. The picture
    // is 24 wide in a box of at least 48, which leaves 12 on either side: the area to press is
    // larger than what is seen. As these are minimums, the box can still grow.
    phoneImageSection: () => ({
      ...picture(24),
      container: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
    }),
    LandingPageButtonDemoBack: {
      container: { borderRadius: 30, backgroundColor: pink, borderWidth: 0, height: 48 },
      caption: { fontSize: 16, textAlign: 'center', color: red },
    },
    zenmoridaBanner: {
      container: { overflow: 'hidden', borderTopLeftRadius: 10, borderTopRightRadius: 10 },
      image: { width: 400, maxWidth: '100%' },
    },
  },
];
