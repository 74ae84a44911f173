/*
 * Gathers the style classes of the service catalogue, with some for offers and news, into one
 * ClassSet. Entries written as functions build their style when they are called, not when the
 * module loads. A widget reaches them by name through look(), which merges the classes of its list
 * from left to right. The spreads stand first in the object, so an entry written below them under
 * the same name would replace theirs.
 */
import { circle, panel, shadow } from '../families';
import { box, merge, picture, sized, twins, words, type ClassSet } from '../style';
import { blush, crimson, ink, maroon, peach, quiet, white } from '../variables';

const english: ClassSet = {
  serviceTitle: () => words({ fontSize: 18, fontWeight: 'bold', color: maroon }),
  // The arrow is out of the flow and takes no room in its row: it covers the strip from 14 to 28
  // off the right edge, and a long title can run beneath it.
  ServiceCategoryArrow: () => merge(picture(14, 14), box({ position: 'absolute', right: 14 })),
  ServiceCategoryArrow2: () => merge(picture(14, 14), box({ position: 'absolute', right: 14 })),
};

/** The catalogue of services: a tinted block for each section, and in it a card for each service. */
export const services: ClassSet = {
  ...english,
  ...twins(english, 'serviceTitleAR ServiceCategoryArrowAR ServiceCategoryArrow2AR'),
  ...sized(
    {
      BlueSectionBG: '#e6f0f8',
      PinkSectionBG: blush,
      GreySectionBG: '#f1f1f3',
      YellowSectionBG: '#fdf3dc',
      GreenSectionBG: '#e6f3e8',
      BrownSectionBG: '#f4ebe3',
      LightBlackSectionBG: '#ebebed',
      LightRedSectionBG: '#fdeaea',
      DashBoardPaySectionBG: peach,
      PinkServiceCatalogue: blush,
      BlueServiceCatalogue: '#e6f0f8',
      PinkAgricultureTile: blush,
      PinkLightAgricultureTile: peach,
      AlSorvelParkBg: peach,
      lighterBG: '#fbf8f8',
      blueBg: '#e6f0f8',
    },
    ground => panel(ground, { borderRadius: 20, padding: 14, marginVertical: 8 }),
  ),
  // The least height fits the picture of 48 exactly: 48 plus twice the padding of 10 makes 68. A
  // name that wraps can still make the card taller. React Native does not collapse margins, so two
  // cards in a column stand 10 apart.
  serviceCategoryCard: () =>
    box({
      backgroundColor: white,
      borderRadius: 16,
      paddingVertical: 10,
      paddingHorizontal: 12,
      marginVertical: 5,
      minHeight: 68,
      alignItems: 'center',
      gap: 12,
      ...shadow(1, 0.1, 5),
    }),
  serviceImg: () => picture(48, 48, { borderRadius: 24 }),
  // React Native's default flexShrink is 0; with 1 a long name gives way in a row and wraps
  // instead of pushing past the edge.
  servCategoryName: () => words({ fontSize: 15, fontWeight: '600', color: ink, flexShrink: 1 }),
  serviceCategoryTitle: () => words({ fontSize: 17, fontWeight: 'bold', color: ink }),
  serviceTitleBorder: () => box({ borderBottomWidth: 2, borderColor: crimson, paddingBottom: 4 }),
  'serviceCategoryTitleContainer serviceFilter': () => box({ width: '100%', minHeight: 48, justifyContent: 'center' }),
  ServiceCategoryimg: () => picture(72),
  // look() takes resizeMode out of the drawn style and puts it among the settings, which the
  // widget reads itself.
  ServiceCategoryimgFull: () => picture('100%', 150, { resizeMode: 'cover' }),
  'ServiceCategoryAbsoluteBox ServiceCategoryAbsoluteBoxNew': () => box({ position: 'absolute', bottom: 0, width: '100%', padding: 12, backgroundColor: white }),

  // Offers of the card programme.
  trevikDisc: () => circle(72, { backgroundColor: crimson }),
  discSize: () => words({ fontSize: 18, fontWeight: 'bold', color: white, textAlign: 'center' }),
  ElivationCaptionTxt: () => words({ fontSize: 16, fontWeight: 'bold', color: ink }),

  // News of the community.
  twitterText: () => words({ fontSize: 15, color: ink }),
  twitterHandle: () => words({ fontSize: 13, color: quiet }),
  twitterDate: () => words({ fontSize: 12, color: quiet }),
  twitterDescr: () => words({ fontSize: 14, color: ink }),
  twitterPostImg: () => picture('100%', 180, { resizeMode: 'cover', borderRadius: 15 }),
  followUs: () => words({ fontSize: 16, fontWeight: 'bold', color: maroon, textAlign: 'center' }),
  cardheightdiv: () => box({ minHeight: 120 }),
  cardheightbottom: () => box({ marginBottom: 16 }),
  imgIconCommunity: () => picture(36),
};
