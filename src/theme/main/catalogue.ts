/*
 * Defines the tiles, cards, pictures and buttons through which services are offered. Shared pieces
 * are built once at the top as the module loads, and the classes below either return them as they
 * are or merge a difference into them. Cards, panels and buttons come from the families, so their
 * basic look is changed there and only deviations are given here. A key with several names gives
 * them all one style; look() splits its list at spaces and so asks for one name at a time.
 */
import { card, circle, fill, mainButton, outlinedButton, panel, shadow, softButton, textButton } from '../families';
import { box, merge, picture, words, type ClassSet } from '../style';
import { blush, crimson, hairline, ink, mist, peach, quiet, white } from '../variables';

/**
 * This one object is returned by BoxTile and is the base of the tinted tiles, so it must not be
 * altered in place.
 */
const tile = card({ alignItems: 'center', justifyContent: 'center', minHeight: 120, padding: 12 });
/**
 * The fill comes second in the merge so that its colour replaces the card's own.
 */
const tinted = (backgroundColor: string) => merge(tile, fill(backgroundColor));
/**
 * `as const` keeps 'bold' as a literal type; as a plain string it would not be accepted as a
 * fontWeight.
 */
const cardTitle = { fontSize: 16, fontWeight: 'bold', color: ink } as const;
const leftPicture = picture(96, 96, { borderRadius: 16 });
/**
 * Shared by the card, its picture and the clipped container, whose corners would no longer line up
 * if one of them changed alone.
 */
const ownRadius = 20;

/** The services: their tiles and cards, on the home screen and in the catalogue. */
export const catalogue: ClassSet = {
  BoxTile: () => tile,
  BoxTileHealth: () => tinted('#e8f1f9'),
  BoxTileWaste: () => tinted('#e9f5ec'),
  BoxTileEnvironment: () => tinted('#eef6e4'),
  BoxTilePets: () => tinted(peach),
  BoxTileTovu: () => tinted(blush),
  BoxTileRta: () => tinted('#fdeaea'),
  BoxTileQZ: () => tinted('#f8e9ec'),
  'BoxTileImage BoxTileImage1': () => picture(56),
  'CardLandingPage CatalogCard cardActionServices AppContainer MostViewedBox QZServiceContainer': () => card(),
  'CatalogSubCard ServiceCatalogSubCard': () => panel(mist),
  'Servicecatalog QzServicesContainer MostVistContainer HomePageCls': () => box({ width: '100%', paddingHorizontal: 12, paddingVertical: 8 }),
  CardBorderRadius: () => box({ borderRadius: ownRadius }),
  'CardShadowBox CardShadowBoxLumeric CardShadowBoxBPS CardShadowBoxFaq CardShadowBoxMediaGallery': () => card(),
  // The lower corners stay square because the card's text follows directly below the picture.
  CardImage: () => picture('100%', 160, { resizeMode: 'cover', borderTopLeftRadius: ownRadius, borderTopRightRadius: ownRadius }),
  // The container clips its content at the rounded corners, and the picture has the same radius
  // itself.
  ImageBorderRadius: () => ({ container: { borderRadius: ownRadius, overflow: 'hidden' }, image: { borderRadius: ownRadius } }),
  'CardTxtCaption ServiceNameTxt': () => ({ text: cardTitle, caption: cardTitle, header: cardTitle }),
  // The weight must follow the spread, or the bold of cardTitle would win.
  CardTxtCaptionLite: () => words({ ...cardTitle, fontWeight: 'normal' }),
  'Varno247Txt OurNearestCultureTxt VarnoBPSiconTxt QZIconText iconTextWrapper': () => words({ fontSize: 13, textAlign: 'center', color: ink }),
  'Varno247Container OurNearestCulture VarnoBPSicon mainContianerIcon': () => box({ alignItems: 'center', padding: 8 }),
  Varno247: () => picture(120, 48),
  'VarnoBPSimg ProjectsIconSize ParvoloIconSize RoundCornerIconBelvori': () => picture(44),
  RoundCornerIconBelvoriBorder: () => circle(56, { borderWidth: 1, borderColor: crimson }),
  'RoundCornerIcon IconContainerThree': () => ({ ...circle(56, { backgroundColor: blush }), image: { width: 32, height: 32 } }),
  'RoundCornerIconWhite QZBuildingCheck QZCompanyCheck CheckStatusIcon': () => ({
    ...circle(56, { backgroundColor: white, ...shadow(1, 0.15, 6) }),
    image: { width: 32, height: 32 },
  }),
  'QZFineLeftImg GetStatusLeftImg TrevaikLeftImg ParvoloLeftImg NearestCenterImg ParvoltImg': () => leftPicture,
  barCodeImg: () => picture('100%', 80),
  'PayNowButton LandingPayNowButton LandingPageButton primaryButton BookTicketButton GetMeThereButton CheckStatusButton AddWordBtn AddRumorsBtn AddRumoursButton ActionButtonLogin InputBlueButton':
    () => mainButton(),
  'btnBordered ShareServiceButton': () => outlinedButton(),
  viewAllFAQbtn: () => softButton({ alignSelf: 'center', paddingHorizontal: 28 }),
  ContactUsButtonNew: () => softButton(),
  'TransparentButton LandingPageTransparentButton linkButton': () => textButton(),
  // The zeros override the padding of the text button, so the caption lines up with the text
  // around it.
  NoPaddingButton: () => textButton({ paddingHorizontal: 0, paddingVertical: 0 }),
  listButtonCard: () => card({ minHeight: 56, justifyContent: 'center', paddingVertical: 8 }),
  listButton: () => ({
    container: { minHeight: 52, backgroundColor: white, borderBottomWidth: 1, borderColor: hairline, justifyContent: 'center' },
    caption: { fontSize: 16, color: ink },
    icon: { color: quiet },
  }),
  // Changes just the caption, so it is worn together with a button class. look() derives the line
  // height: 17 × 1.5 = 25.5, rounded to 26; in a browser the letters become 17 / 16 = 1.0625rem.
  SubmitButtonFont: () => ({ caption: { fontSize: 17, fontWeight: 'bold' } }),
  VewMoreTxt: () => words({ fontSize: 14, fontWeight: '600', color: crimson }),
  'LikeMoreOptionIcons SocialIconSection': () => box({ alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 8 }),
  SocialIconSectionIMG: () => picture(36),
  ScroolContainerHZ: () => box({ paddingVertical: 8 }),
  // Sets the width alone and leaves the height to the content or to another class in the list.
  ScrollConatianer: () => box({ width: '100%' }),
  // The banners of the other authorities' apps.
  'BranddedApps BrandedAppPadding TopBrandSectionBottom FooterInsideApp': () => box({ padding: 16 }),
  'BrandedAppSConatinerBG BottomBrandedAppSConatinerBG AppBgSection AppBgSectionPayment': () => panel(blush, { borderRadius: 0, padding: 16 }),
  OskwenLogoImg: () => picture(140, 48),
  // The hub that opens behind a card of the home screen.
  'desInnerCardText desInnerCardTextAra': () => words({ fontSize: 15, color: ink }),
};
