/*
 * Turns tables of names and colours into styles for blocks, tiles and grounds. In the sized groups
 * a table gives the colour and the builder beside it gives the shape, so a new name in a table
 * needs no style of its own. The builders differ in what they add: tile makes a centred card,
 * panel a padded block, and fill takes the colour alone. Names that need more than a colour stand
 * in plain sets, as functions that pass their differences to card, panel or circle, or in
 * containers as written-out styles.
 */
import { card, circle, fill, panel, shadow, toEdges } from '../families';
import { containers, sized, type ClassSet } from '../style';
import { blush, crimson, CustomVariables, hairline, maroon, mist, peach, white } from '../variables';

/**
 * These tints are shared by several tables, so a new value shows in many places. Changing mint,
 * for one, recolours the BoxTileWaste and BoxTileEnvironment tiles, GreenSectionBG, ApprovedBox
 * with ApprovedIcon, and dashboardBigListIconColor3.
 */
const pale = '#fbf8f8',
  sky = '#e6f0f8',
  mint = '#e6f3e8',
  sand = '#fdf3dc',
  rose = '#fdeaea';

/**
 * The table's value arrives as backgroundColor. The height is a minimum, so a name that breaks
 * into more lines makes the tile grow beyond 120 instead of being cut.
 */
const tile = (backgroundColor: string) =>
  card({ backgroundColor, alignItems: 'center', justifyContent: 'center', minHeight: 120, padding: 12 });
/**
 * It has no side of its own: a use adds right: 12, or left: 12 for the Ar name. A use that adds
 * neither leaves the horizontal place to the parent's alignment. The const assertion keeps
 * position as the literal 'absolute', which TypeScript would otherwise widen to string.
 */
const badge = {
  position: 'absolute',
  top: 12,
  backgroundColor: crimson,
  borderRadius: 14,
  paddingHorizontal: 10,
  paddingVertical: 4,
} as const;

/** White cards, tinted blocks and the grounds that things stand on. */
export const cards: ClassSet[] = [
  {
    'card cardShadow cardAction defaultCard defaultScrollCard ScrollableVoucher CardShadowBox CardShadowBoxLumeric CardShadowBoxBPS CardShadowBoxFaq CardShadowBoxMediaGallery CardShadowBoxLandingDemo CardShadowAlorVel CardLandingPage CatalogCard cardActionServices AppContainer MostViewedBox QZServiceContainer customCard customCardBg customCardAuto customCardCheckPay customCardFindYourWay customCardSmartServices customCardTwitterCard customStatusEnquiry customPlanYourVisit RequestSubmissionsConatiner FeedBackMainConatainer HelpFeedBackContainer PlanYourVisitContainer BookChaletContainer ProCoutionCard ProCoutionOtherCard TemparatureCard ConsultantsBox ConsultantsBoxMain PimzoCardShadowBox PimzoCardShadowBoxAdopt CardLandingPagePZ CardLandingPagePZWhiteBg AdoptionPetsBox PetTransportBox PimzoPetTransport PimzoMore alSorvelTour VarnoBelvoriTolvarCardHeight VarnoDovrelaTolvhar BoxshadowListItem':
      () => card(),
    DashBoardCard: () => card({ borderRadius: 25, padding: 18 }),
    'innerCard MoreMenuContainer listButtonCard': () => card({ paddingVertical: 14 }),
    // Content lower than 88 is centred in the card, and higher content stretches it.
    DashboardBigList: () => card({ minHeight: 88, justifyContent: 'center' }),
    // Without padding the page reaches the card's edges, so overflow has to be hidden for the page
    // to be clipped at rounded corners.
    webViewCard: () => card({ padding: 0, overflow: 'hidden' }),
    // The width is a share of the parent: in a parent 400 wide the card takes 368, and its padding
    // of 24 on both sides leaves 320 for the content.
    gluuLoginContainer: () => card({ width: '92%', padding: 24, gap: 6 }),
  },
  // Tiles with a picture and a name below it.
  sized(
    {
      'BoxTile BoxTileImagePZ BoxTileImagePZViewMore': white,
      BoxTileHealth: sky,
      'BoxTileWaste BoxTileEnvironment': mint,
      BoxTilePets: peach,
      'BoxTileTovu BoxTileQZ': blush,
      BoxTileRta: rose,
    },
    tile,
  ),
  // The sections of a catalogue.
  sized(
    {
      'BlueSectionBG BlueServiceCatalogue blueBg': sky,
      'PinkSectionBG PinkServiceCatalogue PinkAgricultureTile': blush,
      'DashBoardPaySectionBG PinkLightAgricultureTile AlSorvelParkBg': peach,
      'GreySectionBG LightBlackSectionBG': '#efeef0',
      YellowSectionBG: sand,
      GreenSectionBG: mint,
      BrownSectionBG: '#f4ebe3',
      LightRedSectionBG: rose,
      lighterBG: pale,
    },
    ground => panel(ground, { borderRadius: 20, padding: 14, marginVertical: 8 }),
  ),
  sized(
    {
      'baBg RegisterNowBGCard brandBoxActive qzUploadImgWidget': blush,
      'OrangeBackgrounfColor OrangeBackgroundColor PeachBackground VarnoBPSAnnouncement customStatusEnquiryInner': peach,
      'CatalogSubCard ServiceCatalogSubCard NoteConditionBg AccordanceBackground GreyBackground attrAccordion': mist,
      'mediaContBG VoucherTitleCard': pale,
      'ApprovedBox ApprovedIcon': mint,
      ReturnedBox: rose,
    },
    panel,
  ),
  {
    // A corner's own radius wins over the general borderRadius in React Native, so this squares
    // one corner and leaves the other three as panel made them.
    quarterCutout: () => panel(peach, { borderBottomRightRadius: 0 }),
    cardBgrd: () => panel(peach, { borderTopRightRadius: 60 }),
    // The mirror image of cardBgrd, with the large curve at the top left instead of the top right.
    // A new radius belongs in both.
    cardBgrdAr: () => panel(peach, { borderTopLeftRadius: 60 }),
    ConfimBgContainer: () => panel(peach, { alignItems: 'center', padding: 24, gap: 8 }),
    // The width is a minimum too, so a short label still gets a box of 90 while a longer one
    // widens it.
    cranefloorbox: () => panel(blush, { alignItems: 'center', justifyContent: 'center', minWidth: 90, padding: 8 }),
    'brandBox searchCont dovrelaDropdownContent': () => panel(white, { borderWidth: 1, borderColor: hairline }),
    'dovrelADropdownContainer dovrelADropdownContainer2': () =>
      panel(white, { minHeight: 48, justifyContent: 'center', paddingVertical: 0 }),
    // The ways to pay, each with its mark.
    'paymentBox VKTAppleSamgpaymentBox ZIRAppleSamgpaymentBox': () =>
      panel(white, { borderWidth: 1, borderColor: hairline, minHeight: 64, alignItems: 'center', justifyContent: 'center' }),
  },
  // From one edge of the screen to the other.
  sized(
    {
      'BrandedAppSConatinerBG BottomBrandedAppSConatinerBG AppBgSection AppBgSectionPayment': blush,
      'PimzoTopContainerBG PimzoMenuBg': peach,
      DasboardContainerBg: mist,
      'TopConatnerBg footerBoxContainer headerContainer uploadPad loginBg backGroundLogin CreateAccountContainer': white,
      redHeader: maroon,
    },
    ground => panel(ground, { borderRadius: 0, padding: 16 }),
  ),
  sized(
    {
      backgroundSecondary: CustomVariables.background.secondary,
      MainContainerIcons: pale,
      'MainContainerBG CustomStyleBg CCCGroundColor mainContainer dovrelaBg lightGreyBgrd lightGreyBG': mist,
      'SCBackgroundColor1 SCBackgroundColor2': blush,
      MaroonBg: maroon,
      dashboardBigListIconColor2: sky,
      dashboardBigListIconColor3: mint,
      dashboardBigListIconColor4: sand,
      dashboardBigListIconColor5: peach,
    },
    fill,
  ),
  containers({
    'ExtendBackground ExtendBackgroundHelp': { backgroundColor: blush, ...toEdges, padding: 16 },
    serviceCategoryCard: {
      backgroundColor: white,
      borderRadius: 16,
      paddingVertical: 10,
      paddingHorizontal: 12,
      marginVertical: 5,
      minHeight: 68,
      gap: 12,
      ...shadow(1, 0.1, 5),
    },
    ImageShadowBoxLandingDemo: { borderRadius: 20, ...shadow(2, 0.14, 10) },
    // They rise from the foot of the screen, or hang from its top.
    'dovrelaFooterBtns dovrelaDetails TopRoundContainer': {
      backgroundColor: white,
      padding: 16,
      borderTopLeftRadius: 24,
      borderTopRightRadius: 24,
      gap: 10,
    },
    BottomContainer: { backgroundColor: white, padding: 12, borderTopWidth: 1, borderColor: hairline },
    'ServiceCategoryAbsoluteBox ServiceCategoryAbsoluteBoxNew': {
      position: 'absolute',
      bottom: 0,
      width: '100%',
      padding: 12,
      backgroundColor: white,
    },
    reach: { backgroundColor: blush, borderRadius: 12, paddingHorizontal: 8, paddingVertical: 2 },
    'customCarouselHeaderBadge customCarouselHeaderBadgePlan': { ...badge, right: 12 },
    customCarouselHeaderBadgeAr: { ...badge, left: 12 },
  }),
  {
    'RequestPimzoIconConatiner RequestChartIconConatiner RumorCamera': () => circle(48, { backgroundColor: blush }),
    // React Native draws a border inside the box, so the line takes 1 from the room for the icon
    // on each side.
    RoundCornerIconBelvoriBorder: () => circle(56, { borderWidth: 1, borderColor: crimson }),
    trevikDisc: () => circle(72, { backgroundColor: crimson }),
    'voiceBg voiceBgHelp': () => circle(88, { backgroundColor: blush, alignSelf: 'center' }),
    'Voice1 voiceToText1': () => circle(56),
    'FooterIconsDot FooterIconsDotServices': () => circle(6, { backgroundColor: crimson }),
  },
];
