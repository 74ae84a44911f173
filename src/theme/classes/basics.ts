/*
 * Defines the groundwork that other classes build on. appTheme.ts lays this list first, so a set
 * laid later replaces a class here if it uses the same name. Keys with an empty style make names
 * known without changing how anything looks. The numbers in the flex names aren't always the
 * factor: flex15 gives 1.3. The size and weight classes at the end go through anywhere and set one
 * property each, so that a text can wear one of both: textLarge with textBold changes size and
 * weight.
 */
import { containers, images, sized, texts, type ClassSet, type Style, type StyleClass } from '../style';
import { CustomVariables, ink, white } from '../variables';

/**
 * The sizes are read from here while the list below is built, so changing them after import has no
 * effect on it.
 */
const { font } = CustomVariables;
/** The same writing in whichever widget the class is given to. */
export const anywhere = (style: Style): StyleClass => ({ text: style, caption: style, label: style, input: style, value: style });

/** What every screen is made of: the widgets' own classes, shares of a line, and the sizes and weights of texts. */
export const basics: ClassSet[] = [
  containers({
    'Container DataView ListItem SafeAreaView reversRow': {},
    'Page FullWidth ListView Carousel ScrollConatianer ImgScrollCOntainer MeAppScroll': { width: '100%' },
    'ScrollContainer FlexGrowScrollView MeApp': { flexGrow: 1 },
    'WhiteBG bgColorWhite WhiteBackGroundColor CheckStatusBG ImgScrollCOntainerBg whiteBgrd whiteBgrdOriginal header LandingPageNew bgwhite backgroundPrimary':
      { backgroundColor: white },

    flexRow: { flexDirection: 'row' },
    flexColumn: { flexDirection: 'column' },
    flexWrap: { flexWrap: 'wrap' },
    'flexMain flexItem flex1 BGRed BGBlue FlexContainer FlexClass1 colRight colLeft dateFlex Layout': { flex: 1 },
    flex15: { flex: 1.3 },
    'flex2 FlexClass2': { flex: 2 },
    flex3: { flex: 3 },
    flex4: { flex: 4 },
    'flex5 LumericParkFlex5': { flex: 5 },
    flex6: { flex: 6 },
    'flex7 LumericParkFlex7': { flex: 7 },
    flex8: { flex: 8 },
    flex9: { flex: 9 },
    flex10: { flex: 10 },
    flexMinus1: { flex: -1 },
  }),
  images({ Image: { resizeMode: 'contain' } }),
  texts({
    Text: { fontSize: font.size, color: ink, fontWeight: 'normal' },
    TextHeading1: { fontSize: font.sizeH1, fontWeight: 'bold' },
    TextHeading2: { fontSize: font.sizeH2, fontWeight: 'bold' },
    TextHeading3: { fontSize: font.sizeH3, fontWeight: 'bold' },
    TextHeading4: { fontSize: font.sizeH4, fontWeight: 'bold' },
    TextHeading5: { fontSize: font.sizeH5, fontWeight: 'bold' },
    TextHeading6: { fontSize: font.sizeH6, fontWeight: 'bold' },
  }),
  sized({ textXSmall: font.sizeXSmall, textSmall: font.sizeSmall, textLarge: font.sizeLarge }, fontSize => anywhere({ fontSize })),
  sized({ textLight: '300', textNormal: 'normal', textSemiBold: '600', textBold: 'bold' } as const, fontWeight => anywhere({ fontWeight })),
];
