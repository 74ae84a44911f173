/*
 * Lays out the language choice and the introductory slides, with heights and letter sizes taken
 * from the density presets. Picture areas have a fixed height, whereas text areas have only a
 * minimum and grow with longer words. The four absolute panels lie at the bottom, over what is
 * behind them, and are as wide as the column, so at most 480 in a wide window.
 */
import { percentOfWidth } from '../column';
import { density } from '../presets';
import { containers, texts, type ClassSet } from '../style';
import { ink, maroon, white } from '../variables';

/**
 * Centres children both ways. "as const" keeps the literal types, without which the spreads would
 * turn into plain strings and not fit the container styles.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/** The first run: the choice of language and the slides that introduce the app. */
export const walkthrough: ClassSet[] = [
  containers({
    LanguageImageSection: { ...centred, paddingVertical: 30 },
    LanguageButtonsSection: { padding: 20, gap: 12 },
    IntroImageContainer: { ...centred, height: density.presetTallHeight },
    introContHeight: { minHeight: density.presetTallHeight },
    walkthroughImageContainer: { ...centred, height: density.walkthroughHeight },
    'walkthroughTextContainer IntroTextContainer': {
      ...centred,
      paddingHorizontal: 24,
      paddingVertical: 16,
      minHeight: density.presetShortHeight,
    },
    'appWalkthroughContainerAbs1 appWalkthroughContainerAbs2 appWalkthroughContainerAbs3 appWalkthroughContainerAbs4': {
      position: 'absolute',
      bottom: 0,
      width: percentOfWidth(100),
      padding: 24,
      backgroundColor: white,
      borderTopLeftRadius: 30,
      borderTopRightRadius: 30,
    },
  }),
  texts({
    'IntroHeading walkThroughIntroHeading': { fontSize: density.presetLargeSize, fontWeight: 'bold', color: maroon, textAlign: 'center' },
    'IntroText WalkthroughIntroTextAR WalkthroughIntroTextEn walkTxt': {
      fontSize: density.presetSmallSize,
      color: ink,
      textAlign: 'center',
    },
  }),
];
