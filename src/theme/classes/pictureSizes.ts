/*
 * Assigns sizes to pictures in four sets. The first two are tables that sized turns into styles,
 * one with a single number per entry and one with pairs of width and height, kept as tuples by the
 * const assertion. The third gives styles for pictures that mostly follow the width of their
 * place, and the last adds containers, such as discs and spots inside a field. Sizes in the tables
 * that depend on the screen or on density are worked out at load, whereas the functions of the
 * last set run when called.
 */
import { percentOfHeight, percentOfWidth } from '../column';
import { circle, shadow, softShadow } from '../families';
import { density } from '../presets';
import { images, picture, sized, type ClassSet, type Style, type StyleClass } from '../style';
import { blush, crimson, white } from '../variables';

/**
 * Cover scales a picture until it fills the box and cuts off the rest, so each entry that spreads
 * this adds a height of its own. A square picture in a box of 300 by 150 is drawn at 300 by 300
 * and loses half its height.
 */
const filling = { width: '100%', resizeMode: 'cover' } as const;
/**
 * The extra style follows the ground colour and can override it. The image part is written after
 * the circle's parts, so it replaces any image size the circle brings. A disc of 40 with a picture
 * of 22 leaves 18, which is 9 on each side when centred; 56 with 30 leaves 13.
 */
const onDisc = (size: number, backgroundColor: string, inside: number, more?: Style): StyleClass => ({
  ...circle(size, { backgroundColor, ...more }),
  image: { width: inside, height: inside },
});
// In or beside a field, at the end of its line.
const atEnd = (side: 'left' | 'right', size: number, top: number): StyleClass => ({
  ...picture(size),
  container: { position: 'absolute', [side]: 14, top },
});
/**
 * Sets a picture of 22 in a circle of 48, so the area to press is larger than the drawing. The
 * circle is spread second, and a part present in both is taken whole from it. The distance counts
 * from the given side: at 0 the circle covers 0 to 48, and at 44 it covers 44 to 92, so two
 * neighbours overlap by 4.
 */
const inField = (side: 'left' | 'right', distance: number): StyleClass => ({
  ...picture(22),
  ...circle(48, { position: 'absolute', top: 0, [side]: distance }),
});

/** How large pictures, marks and icons are drawn, and what they lie on. */
export const pictureSizes: ClassSet[] = [
  sized(
    {
      dovrelaArrow: 14,
      'img20 notifyIcon shareImag': 20,
      'SearchInputIcon otherIcon faqIcon menuFaqic imgLoc imgLocServ': 22,
      'TopIconsContainerImg navIcon imgIconfac mediaIcon UserNotificationIcon FooterIcon FooterIconsSize FooterServiceIconsSize FooterFixedDocIcon': 24,
      GioLocationIcon: 25,
      'imgIcon rodadiduvIcon RequestPimzoIcon RequestChatIcon PieiconImg': 28,
      'TelePoneIconImg TelePoneIconImgFeedBack HelpPhoneIcon HelpIconSize': 32,
      'imgIconCommunity SocialIconSectionIMG voucherIcon': 36,
      'customPlanYourVisitServImg mapScrollImg planyourvisitIcon pimzoIcon': 40,
      'VarnoBPSimg ProjectsIconSize ParvoloIconSize RoundCornerIconBelvori favImages dovrelaCompass': 44,
      'RequestImage QZFineIconSize QZNuvelIcon QZNuvelIconActive QZNuvelIconActiveWord': 48,
      'BoxTileImage BoxTileImage1 zenmoridaHomeIcon brandedAppsSingleImage': 56,
      bigIcon: 64,
      'ServiceCategoryimg GifImageLogiSize LnadinPageGifLogoHelp': 72,
      uaepassImgInstall: 96,
      LnadinPageGifLogo: 120,
      LanguageIMGSize: 160,
      ChatImage: density.chatBot,
    },
    size => picture(size),
  ),
  sized(
    {
      'LogoQZpng logoClass logoImg headerNewQZLogo workThroughLogo': [160, 52],
      'Varno247 AlsorvelLogoPYV OskwenLogoImg PimzoLogoImg dovrelaLogo zenmoridaLogo': [130, 48],
      uaepassLogo: [180, 60],
      cardPaymentImage: [64, 40],
      'paymentBoxImg VKTAppleSamgpaymentBoxImg ZIRAppleSamgpaymentBoxImg': [96, 44],
      uaepassImg: [percentOfWidth(55), percentOfHeight(16)],
    } as const,
    ([width, height]) => picture(width, height),
  ),
  // As wide as their place. A picture is shown whole, unless its class says that it fills its box.
  images({
    'ImageViewer imgFull': { width: '100%' },
    'voicePattern voicePattern2': { width: '100%', height: 60 },
    barCodeImg: { width: '100%', height: 80 },
    'loginCardImage covid19Img belvoriScanImg': { width: '100%', height: 140 },
    'BoxTileImagePZIMG ChildImage': { ...filling, height: 120, borderRadius: 15 },
    cardActionImage: { ...filling, height: 140, borderRadius: 12 },
    'customCardImage customCardSmartServicesImage customCardSmartServicesImage2 customCardSmartServicesImage3 customCardSmartServicesImage4 customPlanYourVisitImage ServiceCategoryimgFull':
      { ...filling, height: 150, borderRadius: 15 },
    'CardImage cardProductImage': { ...filling, height: 160, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
    'CardImageMediaCenter twitterPostImg': { ...filling, height: 180, borderRadius: 15 },
    'customCarouselHeaderImage MediaGalleryHeaderImage cardProductImageFull': { ...filling, height: 200, borderRadius: 20 },
    'TolvharImageFullWidth VistImageFullWidth ImageFullWIdth': { ...filling, height: 180 },
    'PmzLandingPet ImageGallerySize': { ...filling, height: 240 },
    newWalkthroughImage: { width: '100%', height: '100%' },
    IntroImageQZ: { width: '100%', height: percentOfHeight(45) },
    walkthroughImageQZ: { width: '100%', height: density.walkthroughHeight, resizeMode: density.walkthroughBG },
    // At the start of a card or a row.
    'QZFineLeftImg GetStatusLeftImg TrevaikLeftImg ParvoloLeftImg NearestCenterImg ParvoltImg LandingPageCardImageLeft LandingPageCardImageRight':
      {
        width: 96,
        height: 96,
        borderRadius: 16,
      },
    parkRowImg: { width: 84, height: 64, resizeMode: 'cover', borderRadius: 14 },
    serviceImg: { width: 48, height: 48, borderRadius: 24 },
    bullet: { width: 8, height: 8, marginTop: 8 },
    tolvarServIcon: { width: 50, height: 17 },
    TopIconsContainerImgA: { width: 20, height: 20, margin: 2, resizeMode: 'contain', alignSelf: 'center' },
    greenImage: { tintColor: '#2c7a3f' },
  }),
  {
    'dashboardListIcon dashboardListIconAr': () => onDisc(40, blush, 22),
    'dashboardBigListIcon dashboardBigListIconAr landingIcons RoundCornerIcon IconContainerThree QZFineIconSizeSelect QZFineIconSizeSelect2':
      () => onDisc(56, blush, 30),
    'RoundCornerIconWhite RoundCornerIconauthenticNews RoundCornerIconauthenticNewsWhite QZBuildingCheck QZCompanyCheck CheckStatusIcon':
      () => onDisc(56, white, 30, shadow(1, 0.15, 6)),
    // The picture is as large as the disc, so no ground shows around it, and the hidden overflow
    // is what cuts its corners to the circle. Keys of the shadow come last and win over the
    // overflow if they share a name.
    ProfileImageConst: () => onDisc(72, white, 72, { overflow: 'hidden', ...softShadow }),
    SvgColor: { icon: { color: crimson } },

    'DropDownIconPng DropDownIconPngVisiterServices DropdownArrow dropdownIconSvg DropDownIconFeedBack ServiceCategoryArrow ServiceCategoryArrow2':
      () => atEnd('right', 14, 18),
    'DropDownIconPngVisiterServicesARA DropDownIconLeft DropDownIconAttachemntAr ServiceCategoryArrowAR ServiceCategoryArrow2AR': () =>
      atEnd('left', 14, 18),
    'roundedInputBoxCamera DropDownIconPngVisiterServices24 dateIcon': () => atEnd('right', 24, 12),
    'roundedInputBoxCameraAR DropDownIconPngVisiterServices24Ar dateIconAr dateIconAr1 dateIconAr2 dateIconArChalet': () =>
      atEnd('left', 24, 12),
    'SearchInputIconPNG SearchInputIconMicPNG SearchInputIconMic': () => inField('right', 0),
    'SearchInputIconCamPNG SearchInputIconCam SearchInputIconCamPNGPZ': () => inField('right', 44),
    // Counterpart of the camera icons on the right: the same distance of 44, measured from the
    // left edge, which leaves the first place at that side free.
    SearchInputIconCamPNGArabic: () => inField('left', 44),

    // The container is written after the spread, so it replaces any container that picture returns
    // instead of adding to it.
    paymentBoxImg1: () => ({ ...picture(50), container: { alignItems: 'center', justifyContent: 'center' } }),
    // Differs from paymentBoxImg1 in the picture's width, 70, and names the height separately for
    // that reason.
    paymentBoxImg2: () => ({ ...picture(70, 50), container: { alignItems: 'center', justifyContent: 'center' } }),
    ImageBorderRadius: { container: { borderRadius: 20, overflow: 'hidden' }, image: { borderRadius: 20 } },
    'sorvelImg alSorvelImg lumerincFacilityImg tolvarImg': {
      container: { width: '100%' },
      image: { ...filling, height: 180, borderRadius: 15 },
    },
    'BackImagePositon BackImagePositonOne BackImagePositonTwo BackImagePositonThree BackImagePositonPlanYourVisit BackImagePositonQZ BackImagePositonBottomBrandedContainer':
      {
        container: { alignItems: 'center', justifyContent: 'center', width: '100%' },
        image: { width: '100%' },
      },
  },
];
