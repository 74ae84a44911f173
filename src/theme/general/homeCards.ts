/*
 * Styles the home screen from a few constants and shared makers. The constants `newCard`,
 * `textColumn` and `speaker` are built once when the module loads, and each serves a whole group
 * of names. The other classes build their styles when their function is called, which matters for
 * `across`, whose result is then worked out at that moment. Part of the cards draw their own frame
 * from `newCard`, and part take it from `card()`, so a change to the look of cards has to be made
 * in both places.
 */
import { across } from '../column';
import { card, circle, mainButton, panel, shadow, softButton, softShadow } from '../families';
import { box, merge, picture, words, type ClassSet, type Style } from '../style';
import { blush, crimson, ink, maroon, peach, quiet, white } from '../variables';

const title: Style = { fontSize: 16, fontWeight: 'bold', color: maroon };
const description: Style = { fontSize: 13, color: quiet };
/**
 * Comes out as `0px 2px 10px rgba(0, 0, 0, 0.14)`, slightly darker than the 0.12 that `card()`
 * uses.
 */
const cardShadow = shadow(2, 0.14, 10);
/**
 * One object shared by every name that returns it, so treat it as read-only: a write through one
 * class would show in the others. The larger margin of 20 at the bottom leaves room for the shadow
 * and separates the cards in a list.
 */
const newCard = box({
  backgroundColor: white,
  borderRadius: 20,
  marginTop: 5,
  marginHorizontal: 5,
  marginBottom: 20,
  width: '96%',
  height: 'auto',
  alignSelf: 'center',
  ...cardShadow,
});
const textColumn = box({ paddingVertical: 14, paddingHorizontal: 16 });
const speaker = box({ alignItems: 'center', justifyContent: 'center', paddingVertical: 10 });

/** The home screen: its service cards as a list and as a carousel, and the banners beside them. */
export const homeCards: ClassSet = {
  LandingPageNew: () => box({ backgroundColor: white }),
  // The order of the spread does no harm here, since `softShadow` sets only `boxShadow`. The high
  // `zIndex` lifts the list over its siblings, and `alignSelf` centres it, as it takes only
  // `across(90)` for its width.
  newList: () =>
    box({
      backgroundColor: '#FFFFFF',
      borderRadius: 0,
      padding: 0,
      width: across(90),
      height: 'auto',
      marginTop: 5,
      marginLeft: 4,
      marginRight: 10,
      marginBottom: 20,
      zIndex: 99999,
      ...softShadow,
      alignItems: 'center',
      justifyContent: 'center',
      alignSelf: 'center',
    }),
  'newCard newCardAR newcardSmartAR parkCard newCardMorePark smtComtCards': () => newCard,
  // The rounded corner that marks a card of the city's own services.
  newCardRadius: () => box({ borderBottomRightRadius: 44, padding: 16 }),
  'newCardImgContainer parkCardImgContainer': () =>
    box({
      width: '100%',
      height: 150,
      backgroundColor: peach,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
    }),
  'newCardImg newCardImgAR newCardImgInner newCardImgParks': () => picture('100%', '100%', { resizeMode: 'cover' }),
  'newCardTextContainer newCardTextContainerAr newListTextContainer parkCardTextCont': () => textColumn,
  'newCardTitle parkTitles landingInnerTitle parkRowTitle customCardTitle speakerTitle': () => words(title),
  'newCardDescr customCardDescr speakerSubTitle planYourVisitDescr customPlanYourVisitDescr pDescr': () => words(description),
  'newCardBtn newCardBtn2': () =>
    box({
      backgroundColor: crimson,
      borderRadius: 30,
      minHeight: 36,
      paddingHorizontal: 6,
      paddingVertical: 6,
      marginHorizontal: 12,
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
    }),
  newCardBtnText: () => words({ fontSize: 14, fontWeight: '600', color: white, textAlign: 'center' }),
  // Told to those who don't see the card.
  customLabelHiddenSwipe: () => words({ position: 'absolute', width: 1, height: 1, opacity: 0, overflow: 'hidden' }),
  // The negative margin draws whatever follows up by 20, beneath the buttons. `position` and
  // `zIndex` keep the buttons in front of that overlap, where they can still be seen and pressed.
  HomeToggleBtns: () => box({ marginBottom: -20, position: 'relative', zIndex: 100, paddingHorizontal: 30 }),

  'customCard customCardBg customCardAuto customCardCheckPay customCardFindYourWay customCardSmartServices customStatusEnquiry customPlanYourVisit CardShadowBoxLandingDemo customCardTwitterCard':
    () => card(),
  // Lies as a tinted block inside a card, so it comes from `panel`, which has no shadow and no
  // outer margin.
  customStatusEnquiryInner: () => panel(peach),
  'customCardImage customCardSmartServicesImage customCardSmartServicesImage2 customCardSmartServicesImage3 customCardSmartServicesImage4 customPlanYourVisitImage': () =>
    picture('100%', 150, { resizeMode: 'cover', borderRadius: 15 }),
  // Its radius of 20 equals that of `card()`, whereas the pictures of the cards above are rounded
  // by 15.
  customCarouselHeaderImage: () => picture('100%', 180, { resizeMode: 'cover', borderRadius: 20 }),
  customCarouselHeaderText: () => words({ fontSize: 20, fontWeight: 'bold', color: white }),
  'customCarouselHeaderBadge customCarouselHeaderBadgePlan': () =>
    box({ position: 'absolute', top: 12, right: 12, backgroundColor: crimson, borderRadius: 14, paddingHorizontal: 10, paddingVertical: 4 }),
  // The same badge as above, held to the left edge instead of the right. The look is written out
  // twice, so a new colour or padding must be set in both.
  customCarouselHeaderBadgeAr: () => box({ position: 'absolute', top: 12, left: 12, backgroundColor: crimson, borderRadius: 14, paddingHorizontal: 10, paddingVertical: 4 }),
  customCarouselHeaderBadgeText: () => words({ fontSize: 12, fontWeight: '600', color: white }),
  'planYourVisit customPlanYourVisitServices customPlanYourVisitList planYourVisitDescrHolder planYourVisitDescrHolderFees': () => box({ width: '100%', paddingVertical: 8 }),
  'planYourVisitTitle titleText brandedAppsTitle': () => words({ fontSize: 18, fontWeight: 'bold', color: maroon }),
  // The name of a service or a place in a row of its own.
  customPlanYourVisitTitle: () => words({ fontSize: 15, fontWeight: '600', color: ink }),
  customPlanYourVisitDescrSmall: () => words({ fontSize: 12, color: quiet }),
  planYourVisitAll: () => words({ fontSize: 14, fontWeight: '600', color: crimson }),
  customPlanYourVisitServImg: () => picture(40),

  'getStatusBtn getStatusBtn2 getStatusBtn3 checkAndPayBtn checkAndPayBtn2 checkAndPayBtn3': () => mainButton(),
  'searchAndEnquire checkAndPay': () => box({ width: '100%', marginVertical: 8 }),
  // The disc comes from `circle` and the picture's size from the second object. A picture of 30 in
  // a disc of 56 leaves 13 on each side.
  landingIcons: () => merge(circle(56, { backgroundColor: blush }), { image: { width: 30, height: 30 } }),
  'landingPageSpeaker speakerTitleContainer speakerTitleContainerNew speakerTitleContainerNew2 GifLogocontainer animHolder animHolderHelp': () => speaker,
  'voiceBg voiceBgHelp': () => circle(88, { backgroundColor: blush, alignSelf: 'center' }),
  'voiceText voiceTextHelp voiceTextVarno24': () => words({ fontSize: 15, color: ink, textAlign: 'center' }),
  'GifImageLogiSize LnadinPageGifLogoHelp': () => picture(72),
  'voicePattern voicePattern2': () => picture('100%', 60),
  'Voice1 voiceToText1': () => ({ container: circle(56).container! }),
  'voiceSearchTop searchVoiceServ': () => box({ marginTop: 8 }),

  'brandedApps brandBoxOuter': () => box({ width: '100%', paddingVertical: 10 }),
  brandBox: () => panel(white, { borderWidth: 1, borderColor: blush, alignItems: 'center' }),
  // Marks the chosen brand by filling the block with the same blush that is only the border colour
  // of `brandBox`.
  brandBoxActive: () => panel(blush, { alignItems: 'center' }),
  brandedAppsSingleImage: () => picture(56),
  'brandedAppsSingleTitle brandedAppsSingleTitleLight': () => words({ fontSize: 13, color: ink, textAlign: 'center' }),
  // Keeps the size of 13 of the titles that aren't chosen; only weight and colour tell them apart.
  brandedAppsSingleTitleLightActive: () => words({ fontSize: 13, fontWeight: '600', color: maroon, textAlign: 'center' }),
  'LandingPageCardImageLeft LandingPageCardImageRight': () => picture(110, 110, { borderRadius: 16 }),
  // Repeats the radius and shadow of `newCard` but sets no background, margin or width, so the
  // picture inside has to fill the box.
  ImageShadowBoxLandingDemo: () => box({ borderRadius: 20, ...cardShadow }),
  'AskNuvelTextDemo TextDemoPage': () => words({ fontSize: 14, color: ink }),
  'covid19Img belvoriScanImg': () => picture('100%', 140),
  covid19Title: () => words({ fontSize: 16, fontWeight: 'bold', color: maroon }),
  covidBtn: () => softButton(),
  parkRow: () => box({ alignItems: 'center', gap: 12, paddingVertical: 10 }),
  // `cover` fills the whole 84 by 64 and crops what doesn't fit, so pictures of different shapes
  // still line up from row to row.
  parkRowImg: () => picture(84, 64, { resizeMode: 'cover', borderRadius: 14 }),
};
