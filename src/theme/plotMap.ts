/*
 * Holds a table of named looks, each a function that returns styles for one or more parts of a
 * widget. The values and helpers above the table are set up once as the module loads, while a look
 * is put together when its function is called. Looks made with box dress the container and those
 * made with words the text; other parts are written out or joined by merge. Where sized is spread
 * in, one table of names and values yields a look for each name, and a later entry of the same
 * name would replace an earlier one.
 */
import { Platform } from 'react-native';
import { deepShadow, shadow } from './families';
import { box, merge, picture, sized, words, type ClassSet, type Style } from './style';

/**
 * iOS gets 25 and every other platform 22. Looks that give a number of their own, such as 26 in
 * paraTextDetails, don't follow it.
 */
const line = Platform.OS === 'ios' ? 25 : 22;
/**
 * The first two are the same colour in two spellings, so a change to one leaves the looks that use
 * the other as they were.
 */
const dark = '#333333',
  grey = '#333',
  red = '#b71e3d',
  pink = '#efdfe3';
const offerShadow = shadow(3, 0.27, 4.65);
/**
 * What the caller passes is spread last and so wins over the defaults; without it nothing is
 * added.
 */
const petTile = (more?: Style) => box({ backgroundColor: '#FFFFFF', borderRadius: 20, ...shadow(1, 0.22, 2.22), ...more });
const chip = (width: Style['width']) => box({ backgroundColor: pink, borderRadius: 15, padding: 10, width });
/**
 * The radius alone rounds just the box itself; overflow keeps a map or picture inside from showing
 * square corners. On iOS clipping also cuts off a box's own shadow, and the looks with a shadow
 * here don't clip.
 */
const clipped = (borderRadius: number) => box({ borderRadius, overflow: 'hidden' });

/** The texts of the information pages, card offers, pets and the plot map. */
export const plotMap: ClassSet = {
  paraTextTitle: () => words({ color: dark, fontSize: 18, lineHeight: 25 }),
  paraTextSubTitle: () => words({ color: grey, fontSize: 16, lineHeight: line }),
  paraTextDetails: () => words({ color: grey, fontSize: 16, lineHeight: 26 }),
  paraTextLink: () => words({ color: '#394989', fontSize: 14, lineHeight: line }),
  paraTextLinkTolvar: () => words({ color: red, fontSize: 14, lineHeight: line }),
  paraTextLinkTolvarKM: () => words({ color: red, fontSize: 13, lineHeight: line }),
  paraTextEvent: () => words({ color: grey, fontSize: 14, lineHeight: line }),
  paraTextSubTitleVXPark: () => words({ color: red, fontSize: 16, lineHeight: line, marginTop: 3 }),
  noEventTextMessage: () => words({ fontSize: 14, lineHeight: 25 }),
  contactUsFont: () => words({ fontSize: 18 }),
  ...sized({ customLineHeight: 25, textOverLapIssue: 26 }, lineHeight => words({ lineHeight })),
  wordBreakProp: () => words({ flexWrap: 'wrap' }),
  customColorOpt: () => ({ input: { color: dark } }),
  // The side is fixed and not worked out from the language. Passed through mirrored, right would
  // turn into left. The two looks below differ in the part they align.
  customAlign: () => ({ input: { textAlign: 'right' }, label: { textAlign: 'right' } }),
  customAlignArb: () => ({ value: { textAlign: 'right' } }),
  customAlignArbPets: () => ({ input: { textAlign: 'right' } }),

  mediaCenterBox: () => box({ backgroundColor: '#EEEEEE', borderWidth: 1, borderColor: '#EEEEEE', borderRadius: 15, padding: 10 }),
  ServiceCategoryBox: () => box({ backgroundColor: '#fcece7', borderRadius: 15, padding: 40 }),
  ImageBorderRadius12: () => box({ borderRadius: 15, width: '100%', overflow: 'hidden' }),
  trevikCardOuter: () => box({ backgroundColor: '#FFFFFF', borderRadius: 15, padding: 10, margin: '1%', ...offerShadow }),
  trevikCardServiceList: () => ({
    container: { backgroundColor: '#f7e7ea', borderRadius: 10, height: 220, padding: 10, paddingTop: 5 },
    text: { color: '#999999', marginVertical: 10 },
    image: { width: '100%' },
  }),
  headerImageOuter: () => box({ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 10 }),

  // Two tiles side by side take 98%, which leaves 2% for the gap between them.
  PmzLandingPageBox: () => petTile({ width: '49%' }),
  PmzLandingPageBox1: () => petTile(),
  PmzLandingPageSideBox: () => petTile({ width: '90%' }),
  PmzLandingPageBoxImage: () => box({ borderRadius: 10, overflow: 'hidden', borderWidth: 0 }),
  PmzLandingPageBoxStrip: () => box({ backgroundColor: pink }),
  // The negative margin carries the colour 20 past the parent's content on both sides, so it ends
  // flush in a parent with a padding of 20.
  petDetailsBoxName: () => box({ backgroundColor: pink, padding: 12, marginHorizontal: -20 }),
  ...sized({ PmzLandingPageBoxCarMargin: -110, petsDetialDescription: -35 }, marginTop => box({ backgroundColor: '#fff', position: 'relative', zIndex: 10, marginTop })),
  petsDetailBannerImage: () => box({ margin: -20, overflow: 'hidden', borderTopLeftRadius: 25, borderTopRightRadius: 25 }),
  filterBlock: () => chip(110),
  filterBlockArb: () => chip('auto'),
  // The placeholder's colour is a setting that the widget reads, not a style property, though it
  // sits among the styles.
  SearchInputLandingPagePets: () => ({
    input: { borderWidth: 0, fontSize: 15, lineHeight: 23, color: dark, placeholderTextColor: dark, paddingBottom: 5, paddingTop: 15, paddingLeft: 8, marginBottom: 8 },
    label: { color: dark },
  }),
  SearchInputLandingPageDropdownPets: () => ({ container: { paddingTop: 4, paddingBottom: 0, paddingLeft: 0, margin: 0 }, value: { color: dark } }),

  CamContainerOuter: () => box({ borderRadius: 15, height: 300, width: '100%', overflow: 'hidden' }),
  ...sized({ cameraIconAlignment: 80, cameraIconAlignmentParking: 40, morePetsBoxOuter: 80 }, marginTop => box({ marginTop })),
  locationAndMapOuter: () => clipped(15),
  outLetDetailsOuter: () => clipped(10),
  mapSize: () => box({ height: 200, width: '100%' }),
  // The page and the picture are equally large; the container is 60 higher than either.
  webViewSize: () => ({ webView: { width: 200, height: 40 }, image: { width: 200, height: 40 }, container: { width: 200, height: 100 } }),
  planVisitAlign: () => box({ marginTop: -15, marginRight: 250 }),
  planVisitAlignRight: () => words({ textAlign: 'center' }),
  planVisitMapPage: () => box({ borderWidth: 1, borderColor: '#000' }),
  // By far the highest zIndex in this table, where the others are 10. It orders the icon among its
  // siblings.
  planVisitMapIcon: () => box({ width: '100%', padding: 5, zIndex: 2147483647 }),
  RemoveMarginContainer10: () => box({ marginHorizontal: -10 }),
  // The picture is 24 wide and centred in a box of at least 48, which leaves 12 on each side as
  // room to touch. merge keeps both parts, since one look fills the image and the other the
  // container.
  phoneImageSection: () => merge(picture(24), box({ minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' })),
  // A radius of 30 is more than half the height of 48, so both ends become full half circles.
  LandingPageButtonDemoBack: () => ({
    container: { borderRadius: 30, backgroundColor: pink, borderWidth: 0, height: 48 },
    caption: { fontSize: 16, textAlign: 'center', color: red },
  }),

  zenmoridaBanner: () => ({ container: { overflow: 'hidden', borderTopLeftRadius: 10, borderTopRightRadius: 10 }, image: { width: 400 } }),
  ...sized({ zenmoridaBannerImage: 450, zenmoridaBannerMapImage: 500 }, width => ({ image: { width } })),
  zenmoridaBannerMap: () => clipped(20),
  // Being absolute, it takes no room in the layout and lies over the banner's other content.
  zenmoridaBannerMapInner: () => box({ borderRadius: 12, position: 'absolute', zIndex: 10 }),
  // Of the height of 50 the paddings take 8 and 7, so 35 remain for the content.
  plotNoDetailPageTitle: () => box({ backgroundColor: '#fff', borderRadius: 30, height: 50, paddingTop: 8, paddingBottom: 7, paddingHorizontal: 8, marginBottom: 10 }),
  plotNoDetailPageTitleAR: () => box({ paddingTop: 8 }),
  plotNoDetailPageTitleMap: () => words({ color: grey, lineHeight: line, paddingTop: 7, paddingHorizontal: 8 }),
  plotNoDetailPageButton: () => box({ backgroundColor: '#fff', borderRadius: 10, padding: 20, height: 130, width: '48.5%', ...deepShadow(10) }),
  // At 20 the font nearly fills the line height of 22 outside iOS; a font over 22 would make lines
  // run into each other there.
  plotRegulationHeading: () => words({ color: grey, fontSize: 20, lineHeight: line }),
  plotRegulationBlockEven: () => box({ backgroundColor: pink, marginHorizontal: -20, padding: 20 }),
  plotRegulationBlockEvenInner: () => box({ backgroundColor: '#fff', padding: 10, marginBottom: 10 }),
  plotRegulationRowDataHead: () => words({ color: '#999', fontSize: 14, lineHeight: line }),
  activitiesCardHeader: () => box({ backgroundColor: pink, borderTopLeftRadius: 15, borderTopRightRadius: 15, paddingVertical: 10, paddingHorizontal: 20 }),
  CamContainerKare: () => box({ backgroundColor: '#fff', borderRadius: 15 }),
  // Adds no styles, but the name still leads to a look with a container.
  CamContainerKareOuter: () => box({}),
};
