/*
 * Supplies the classes for alignment, size and distance that screens combine freely. The spacing
 * classes are generated: two loops fill spaces while the module loads, and the exported list then
 * takes that object as its first set. After it come styles for containers alone, then heights and
 * shifts that sized makes from a table of values, and last two classes that treat container, text
 * and image differently. When lay in appTheme.ts takes in such a list, a name that turns up again
 * replaces the earlier class whole, so a name should stand in one place only.
 */
import { touchable } from '../families';
import { box, containers, sized, type ClassSet, type Style, type StyleClass } from '../style';
import { CustomVariables } from '../variables';

const { spacing } = CustomVariables;
/**
 * The keys are the endings of the class names, and they don't match the names in spacing: Small
 * takes smallest, Medium takes small, and the empty key, for a class without an ending, takes
 * smaller. Renaming a key renames its fourteen classes, one inner and one outer for each of the
 * seven sides.
 */
const steps = {
  Small: spacing.smallest,
  '': spacing.smaller,
  Medium: spacing.small,
  Large: spacing.large,
  Larger: spacing.larger,
  Largest: spacing.largest,
};
/**
 * Seven sides, six steps and two kinds make 84 entries. They must be in place before a caller lays
 * the list, which holds because the loops run on import.
 */
const spaces: { [name: string]: () => StyleClass } = {};
// The side is glued to both the class name and the style property, so its spelling has to be that
// of React Native: Top makes paddingTop, Vertical makes paddingVertical. The empty side makes
// plain padding or margin, which covers all four sides.
for (const side of ['', 'Top', 'Right', 'Bottom', 'Left', 'Vertical', 'Horizontal'])
  for (const [step, space] of Object.entries(steps)) {
    // For example, side Top and step Large make spacingInnerTopLarge, with paddingTop set to
    // spacing.large. With both empty the name is spacingInner, and padding is spacing.smaller.
    spaces[`spacingInner${side}${step}`] = () => box({ [`padding${side}`]: space });
    // The same scheme for the room outside: spacingOuterHorizontalSmall sets marginHorizontal to
    // spacing.smallest. Each function keeps the side and space of its own turn of the loop,
    // because const binds them anew every time.
    spaces[`spacingOuter${side}${step}`] = () => box({ [`margin${side}`]: space });
  }

/**
 * Centres along both axes, whichever way the container runs. Without the const assertion the
 * values would widen to string and no longer fit the style types. It is spread first in the
 * classes below, so that they can add to it or override it.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
/** The same distance, whichever widget the class is given to. */
const moved = (side: 'marginTop' | 'marginBottom' | 'marginLeft' | 'marginRight') => (distance: number) => {
  // The annotation is needed because a computed key of a union type would otherwise give an object
  // with an index signature. One object serves all three parts, so changing it for one would
  // change it for the others. For example, mt8 puts a marginTop of 8 on container, text and image
  // alike.
  const style: Style = { [side]: distance };
  return { container: style, text: style, image: style };
};

/** Where things stand, how large they are, and how much room is between them. */
export const arrangement: ClassSet[] = [
  spaces,
  containers({
    appsDesCont: { flexGrow: 1, flexShrink: 1 },

    'justifyContentStart TextAlignTop': { justifyContent: 'flex-start' },
    justifyContentCenter: { justifyContent: 'center' },
    justifyContentEnd: { justifyContent: 'flex-end' },
    justifyContentSpaceBetween: { justifyContent: 'space-between' },
    alignChildrenStart: { alignItems: 'flex-start' },
    alignChildrenCenter: { alignItems: 'center' },
    alignChildrenEnd: { alignItems: 'flex-end' },
    alignChildrenStretch: { alignItems: 'stretch' },
    'alignSelfStart FloatLeft colLeftAr': { alignSelf: 'flex-start' },
    alignSelfCenter: { alignSelf: 'center' },
    'alignSelfEnd FloatRight colRightAr RightAlign': { alignSelf: 'flex-end' },
    alignSelfStretch: { alignSelf: 'stretch' },
    voucherAmountCont: { alignItems: 'flex-end', alignSelf: 'flex-end' },
    voucherAmountContAR: { alignItems: 'flex-start', alignSelf: 'flex-start' },
    imgEnd: { ...centred, alignSelf: 'flex-end', padding: 0, margin: 0 },
    paymentListView: { ...centred, alignSelf: 'center', flexDirection: 'row', width: '100%' },
    rowMain: { width: '100%', alignItems: 'center' },
    // What stands below or beside one another around a middle line.
    'LikeMoreOptionIcons SocialIconSection LikeShareBox landingPageSpeaker speakerTitleContainer speakerTitleContainerNew speakerTitleContainerNew2 GifLogocontainer animHolder animHolderHelp AskNuvelTextConatainer dovrelaTimerWidget':
      { ...centred, gap: 12, paddingVertical: 8 },
    'Varno247Container OurNearestCulture VarnoBPSicon mainContianerIcon TopIconsContainer userNotificationSection pZicketsIcons cardRating':
      {
        alignItems: 'center',
        gap: 4,
        padding: 8,
      },
    imgCont: { ...centred, overflow: 'hidden' },

    colWidth24: { width: '24%' },
    'OpeningHoursLeftColumn DiscoverVarnoCellLength': { width: '45%' },
    OpeningHoursRightColumn: { width: '55%' },
    SISautowidth: { width: 'auto' },
    width48: { width: touchable },
    modalBtn200: { width: 200, alignSelf: 'center' },
    'minHeight48 TargetAreaHeight footerCaptionTarget': { minHeight: touchable },
    'iconTargetArea accessibilityTargetWidthAndHeight': { ...centred, minWidth: touchable, minHeight: touchable },
    'serviceCategoryTitleContainer serviceFilter': { width: '100%', minHeight: touchable, justifyContent: 'center' },
    cardheightdiv: { minHeight: 120 },
    placeDescripSorvel: { minHeight: 150 },
    containerHeight: { minHeight: 200 },
    'containerHeightAboutPark TabHeightPZ': { minHeight: 300 },
    TabHeightLogin: { minHeight: 420 },
    'overflow overflowHidden': { overflow: 'hidden' },
    'DisplayNone hide headerNewQZLogohidden': { display: 'none' },

    'BranddedApps BrandedAppPadding TopBrandSectionBottom FooterInsideApp zenmoridaHomeMainContainer MoreMenuMainContainer cardProductBody':
      { padding: 16 },
    'Servicecatalog QzServicesContainer MostVistContainer HomePageCls brandedApps brandBoxOuter planYourVisit customPlanYourVisitServices customPlanYourVisitList planYourVisitDescrHolder planYourVisitDescrHolderFees SearchContainerDashboard SeachConatinerTxt searchAndEnquire checkAndPay ScroolContainerHZ mapScrollTab':
      { width: '100%', paddingVertical: 8 },
    'MGListContainer MediaGalleryList': { width: '100%', gap: 12 },
    paddingZero: { padding: 0 },
    paddingTopZero: { paddingTop: 0 },
    paddingBottomZero: { paddingBottom: 0 },
    paddingLeft10: { paddingLeft: 10 },
    paddingLeft15: { paddingLeft: 15 },
    paddingLeft20: { paddingLeft: 20 },
    paddingRight10: { paddingRight: 10 },
    paddingRight20: { paddingRight: 20 },
    padAccessibility: { paddingHorizontal: 6 },
    pad10Hor: { paddingHorizontal: 10 },
    pad15Hor: { paddingHorizontal: 15 },
    marginZero: { margin: 0 },
    marginTop20: { marginTop: 20 },
    'TopWidthPolicy ModificationPolicy TopWidth voiceSearchTop searchVoiceServ': { width: '100%', marginTop: 10 },
    marginBottom5: { marginBottom: 5 },
    marginBottom10: { marginBottom: 10 },
    'marginBottom20 cardheightbottom': { marginBottom: 20 },
    marginBottom30: { marginBottom: 30 },
    marginLeft5: { marginLeft: 5 },
    marginRight5: { marginRight: 5 },
    LandingBoxMarginTenRight: { marginRight: 10 },
    LandingBoxMargin: { margin: 8 },
    LandingBoxMarginTen: { margin: 10 },
    LandingBoxMarginEighteen: { margin: 18 },
    'RequestSubmissionsSection AdoptMarginContainer DashboardBigListSpacing MarginSuggestedWords': { marginVertical: 8 },
    'ShapingClass ShapingClass1 ShapingClass2 ShapingClass3 ShapingClass4 ShapingClass5 ShapingClass6 ShapingClass7 ShapingClass9 ShapingClass10 ShapingClass11 ShapingClass12 ShapingClass13 ShapingClass14 ShapingClass15 ShapingClass16 ShapingClass17 ShapingClass18 ShapingClass19':
      { marginVertical: 4 },
    negativeMargin1: { marginHorizontal: -1 },
    negativeMargin5: { marginHorizontal: -5 },
    'negativeMargin negativeMarginAR RemoveMarginContainer marMinusZenmorda': { marginHorizontal: -10 },
    marginFix: { marginTop: -30 },
    privacyHeader: { marginTop: -30, marginBottom: 25 },
    customTopFine: { marginTop: 3 },
    tagMargin: { marginTop: 1.5 },
    RightZeero: { right: 0 },
    BackImagePositonPZSearch: { position: 'absolute', top: 0, right: 0 },
    FooterBackImagePositon: { position: 'absolute', bottom: 0 },
  }),
  sized(
    {
      height20: 20,
      height48: touchable,
      height60: 60,
      heightAuto: 'auto',
      HeightTwentyPercent: '20%',
      HeightEightyPercent: '80%',
      HeightHundredPercent: '100%',
    } as const,
    height => ({ container: { height } }),
  ),
  sized(
    {
      'mt2 top2': 2,
      top3: 3,
      'mt4 top4': 4,
      'top5 selTop': 5,
      mt8: 8,
      vtTop: 10,
      top2Minus: -2,
      selTopMinus3: -3,
      'selTopMinus selTopMinus5': -5,
      'mt8Min mintop8': -8,
      'MoveToTop MoveToTopText MoveToTopHelpPage': -10,
    },
    moved('marginTop'),
  ),
  sized({ mb2Min: -2, mb8Min: -8 }, moved('marginBottom')),
  sized({ ml25Min: -25 }, moved('marginLeft')),
  sized({ mr25Min: -25 }, moved('marginRight')),
  {
    width100: { container: { width: '100%' }, image: { width: '100%' } },
    'centerAlign ImageCentrer': { container: { alignItems: 'center' }, text: { textAlign: 'center' }, image: { alignSelf: 'center' } },
  },
];
