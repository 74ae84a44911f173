import { column, percentOfWidth } from '../column';
import { shadow, softShadow } from '../families';
import { containers, images, texts, type ClassSet } from '../style';
import { blush, maroon, peach, quiet, white } from '../variables';

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/** On a narrow phone two cards still stand side by side, with whole words. */
const isNarrow = column.width < 360;

/** The home screen's service cards, as a list and as a carousel. */
export const homeCards: ClassSet[] = [
  containers({
    newList: {
      ...centred,
      ...softShadow,
      backgroundColor: '#FFFFFF',
      borderRadius: 0,
      padding: 0,
      width: percentOfWidth(90),
      height: 'auto',
      marginTop: 5,
      marginLeft: 4,
      marginRight: 10,
      marginBottom: 20,
      zIndex: 99999,
      alignSelf: 'center',
    },
    homeRows: { paddingHorizontal: 16, paddingBottom: 8, gap: 8 },
    homeRow: {
      ...shadow(2, 0.12, 10),
      width: 'auto',
      marginTop: 0,
      marginLeft: 0,
      marginRight: 0,
      marginBottom: 0,
      borderRadius: 16,
      padding: 12,
      alignSelf: 'stretch',
      alignItems: 'stretch',
    },
    homeRowLine: { gap: 12 },
    homeRowPicture: { width: 56, height: 56, borderRadius: 12, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
    'newCard newCardAR newcardSmartAR parkCard newCardMorePark smtComtCards': {
      ...shadow(2, 0.14, 10),
      backgroundColor: white,
      borderRadius: 20,
      marginTop: 5,
      marginHorizontal: 5,
      marginBottom: 20,
      width: '96%',
      height: 'auto',
      alignSelf: 'center',
    },
    // In a strip: the next one is in sight, and all are as high as the highest.
    homeCard: { width: 'auto', alignSelf: 'stretch', flexGrow: 1, marginHorizontal: 8, marginBottom: 12 },
    homeCardPicture: { height: 'auto', aspectRatio: 2.35 },
    homeCardFoot: { paddingHorizontal: isNarrow ? 8 : 12, paddingBottom: 12 },
    // The rounded corner that marks a card of the city's own services.
    newCardRadius: { borderBottomRightRadius: 44, padding: 16 },
    'newCardImgContainer parkCardImgContainer': {
      ...centred,
      width: '100%',
      height: 150,
      backgroundColor: peach,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      overflow: 'hidden',
    },
    newListTextContainer: { flex: 1 },
    'newCardTextContainer newCardTextContainerAr parkCardTextCont': {
      flexGrow: 1,
      paddingVertical: 8,
      paddingHorizontal: isNarrow ? 8 : 12,
    },
    'newCardBtn newCardBtn2': { ...centred, backgroundColor: blush, borderRadius: 30, minHeight: 32, paddingHorizontal: 16 },
    HomeToggleBtns: { marginBottom: -20, position: 'relative', zIndex: 100, paddingHorizontal: 30 },
  }),
  images({ 'newCardImg newCardImgAR newCardImgInner newCardImgParks': { width: '100%', height: '100%', resizeMode: 'cover' } }),
  texts({
    newCardTitle: { fontSize: isNarrow ? 15 : 16, fontWeight: 'bold', color: maroon },
    newCardDescr: { fontSize: 14, color: quiet },
    newCardBtnText: { fontSize: 14, fontWeight: '600', textAlign: 'center', color: maroon },
    // Spoken to those who don't see the card.
    customLabelHiddenSwipe: { position: 'absolute', width: 1, height: 1, opacity: 0, overflow: 'hidden' },
  }),
];
