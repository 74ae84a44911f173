/*
 * Styles the language choice and the introductory slides. Fixed measures come from density, and
 * shares of the screen from across and down. The three constants are built as the module loads and
 * spread or passed into entries, which are themselves functions and read density only when called.
 */
import { across, down } from '../column';
import { circle, mainButton, panel } from '../families';
import { density } from '../presets';
import { box, picture, words, type ClassSet } from '../style';
import { blush, crimson, ink, maroon, quiet, white } from '../variables';

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * The density sizes here and in paragraph are read once at load, unlike those inside the entries
 * below.
 */
const heading = { fontSize: density.presetLargeSize, fontWeight: 'bold', color: maroon, textAlign: 'center' } as const;
const paragraph = { fontSize: density.presetSmallSize, color: ink, textAlign: 'center' } as const;

/** The first run: the choice of language and the slides that introduce the app. */
export const walkthrough: ClassSet = {
  LogoQZpng: () => picture(160, 56),
  LanguageIMGSize: () => picture(160),
  LanguageImageSection: () => box({ ...centred, paddingVertical: 30 }),
  LanguageButtonsSection: () => box({ padding: 20, gap: 12 }),
  IntroImageQZ: () => picture('100%', down(45)),
  newWalkthroughImage: () => picture('100%', '100%'),
  IntroImageContainer: () => box({ ...centred, height: density.presetTallHeight }),
  // Takes its height from the same density value as walkthroughImageContainer, so the picture
  // fills its frame; change both together.
  walkthroughImageQZ: () => picture('100%', density.walkthroughHeight, { resizeMode: density.walkthroughBG }),
  walkthroughImageContainer: () => box({ ...centred, height: density.walkthroughHeight }),
  'walkthroughTextContainer IntroTextContainer': () => box({ ...centred, paddingHorizontal: 24, paddingVertical: 16, minHeight: density.presetShortHeight }),
  // A minimum, where IntroImageContainer fixes the same value as its height: longer content can
  // stretch this box.
  introContHeight: () => box({ minHeight: density.presetTallHeight }),
  'IntroHeading walkThroughIntroHeading': () => words(heading),
  'IntroText WalkthroughIntroTextAR WalkthroughIntroTextEn walkTxt': () => words(paragraph),
  IntroTextMinus: () => words({ marginTop: -10 }),
  workThroughLogo: () => picture(180, 64),
  'appWalkthroughContainerAbs1 appWalkthroughContainerAbs2 appWalkthroughContainerAbs3 appWalkthroughContainerAbs4': () =>
    box({ position: 'absolute', bottom: 0, width: across(100), padding: 24, backgroundColor: white, borderTopLeftRadius: 30, borderTopRightRadius: 30 }),
  // The caption follows the spread, so it would replace a caption of the same key coming from
  // circle.
  LanguageToggleButton: () => ({ ...circle(48, { backgroundColor: blush }), caption: { fontSize: 14, fontWeight: '600', color: maroon } }),
  LnadinPageGifLogo: () => picture(120),
  homeLogo: () => picture(150, 52),
  logoClass: () => picture(150, 52),
  baBg: () => panel(blush),
  LoginBtn: () => mainButton({ backgroundColor: crimson }),
  MeApp: () => box({ flexGrow: 1 }),
  MeAppScroll: () => box({ width: '100%' }),
  MeAppLabel: () => words({ fontSize: 14, color: quiet }),
};
