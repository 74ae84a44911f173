/*
 * Gathers tile styles in four groups: texts, containers, the coloured boxes that agency makes from
 * a list of names and colours, and a last object for pictures, buttons and classes with several
 * parts. In that last object the entries built with picture, pictureCard, card or mainButton are
 * functions, so their sizes are worked out when they are called; the others are plain values made
 * at load. Widths that differ from tile to tile come from tileWidths, while most heights are
 * written here.
 */
import { percentOfWidth } from '../column';
import { card, mainButton } from '../families';
import { tileWidths } from '../presets';
import { box, containers, picture, sized, texts, type ClassSet, type StyleClass } from '../style';

/**
 * Used for texts, backgrounds and the switch's thumb in this set. The plot map's set has its own
 * constant with the same value, so changing the colour here doesn't change it there.
 */
const red = '#b71e3d';
/**
 * The container is as wide as its parent and cuts off what sticks out, so an image wider than the
 * parent loses its far edge and doesn't widen the page. The image takes its height from the
 * container: a height of 320 passed in makes both 320, and without one both are 180. The rounded
 * corners belong to the image, so a corner that is cut off isn't seen as round.
 */
const pictureCard = (width: number, height = 180): StyleClass => ({
  container: { width: '100%', height, overflow: 'hidden' },
  image: { width, height: '100%', borderRadius: 20 },
});
/**
 * Only the colour differs between these boxes. The lower corners stay square, and the high zIndex
 * keeps the box in front of its neighbours. The pictures with matching names are between 49 and 69
 * high, which fits in the height of 90.
 */
const agency = (backgroundColor: string) =>
  box({ backgroundColor, borderTopLeftRadius: 15, borderTopRightRadius: 15, height: 90, zIndex: 999999 });

/**
 * The two arguments mirror the row for the other reading direction and have to be passed as a
 * pair: 'row' with 'left', 'row-reverse' with 'right'. Caption and icon share the width as 9 to
 * 0.7, so in a row of 320 the caption gets about 297 and the icon 23. A borderWidth of 0 with a
 * borderBottomWidth of 1 leaves just the line below.
 */
const listButton = (flexDirection: 'row' | 'row-reverse', textAlign: 'left' | 'right'): StyleClass => ({
  container: { flexDirection, backgroundColor: 'white', borderRadius: 0, borderWidth: 0, borderBottomWidth: 1, borderColor: '#dddddd' },
  caption: { fontSize: 18, color: '#6f6f6f', textAlign, flex: 9 },
  icon: { color: '#6f6f6f', flex: 0.7 },
});

/** Tiles: of the other authorities, of the dashboard, of questions and parks, and picture cards. */
export const tiles: ClassSet[] = [
  texts({
    MaroonText: { color: red },
    MaroonshareText: { color: red, fontSize: 14, lineHeight: 22, marginHorizontal: 8 },
    faqTitlte: { fontSize: 15, lineHeight: 22, fontWeight: '600' },
    infoBanText: { color: 'white', fontSize: 16, lineHeight: 25, marginHorizontal: 25, numberOfLines: 1 },
    freeText: { marginRight: 5, marginTop: 10, textAlign: 'right' },
    datadashText: { lineHeight: 22 },
    eventText: { lineHeight: 25 },
    boldlineHeightTextfix30: { lineHeight: 40 },
    bolderlineHeightText: { lineHeight: 45 },
    boldlineHeightText: { lineHeight: 25, fontSize: 16 },
  }),
  containers({
    'greensubCat parvosubCat': {
      backgroundColor: '#eaeaea',
      borderRadius: 10,
      minHeight: 60,
      marginTop: 20,
      paddingHorizontal: 15,
      justifyContent: 'center',
    },
    borderRadiusForParvolo: { borderRadius: 15 },
    customCardTrevik: { height: 800 },
    monInerCard: { height: 580 },
    layoutHeightCom: { height: 1750 },
    dovrelaimgCont: { marginTop: 0 },
    'pondContainerInfo regularContainerInfo attractionContainerInfo': {
      backgroundColor: red,
      borderRadius: 15,
      height: 48,
      zIndex: 999999,
      justifyContent: 'center',
    },
    infoCont: { backgroundColor: '#F2F3F5', borderRadius: 15, marginTop: -20, paddingTop: 10 },
    dashmaroonCard: { backgroundColor: red, borderRadius: 20, flex: 1 },
    headerFaqs: {
      backgroundColor: '#F2F5FA',
      borderRadius: 10,
      minHeight: 48,
      paddingHorizontal: 14,
      justifyContent: 'center',
      marginVertical: 4,
    },
    zenmoridRows: { backgroundColor: '#f3f3f3', borderRadius: 10 },
    zenmoriDateInp: { borderBottomWidth: 2, borderColor: '#e2e2e2', paddingBottom: 5 },
    rumerstapsCont: { borderRadius: 15, borderWidth: 1, borderColor: '#F2F2F2' },
    NewsEventImgCont: { borderRadius: 20, overflow: 'hidden' },
  }),
  sized({ courtCont: '#00843D', cityAdminCont: '#EA8F3C', rtaCont: '#F11319', federalCont: '#996E31', mosa: '#b78b39' }, agency),
  {
    // Width, then height. The pair sets the shape of the frame, here four to one, so a new width
    // needs a new height to keep it.
    courtImg: () => picture(250, 62.5),
    cityAdminImg: () => picture(187.5, 60),
    rtaImg: () => picture(250, 49),
    'mosaImg mosaImg2': () => picture(250, 69),
    // No height is passed, so the default of 180 applies.
    clearFinesImg: () => pictureCard(tileWidths.clearFines),
    // Takes only the image from pictureCard and gives it another container, which is as wide as
    // the column and not as its parent: 400 in a window of 400, but 480 in one of 1024. The
    // image's height of 100% now means 200 and not 180. With alignSelf it keeps to the start of
    // the container.
    rumorsImg: () => ({
      container: { width: percentOfWidth(100), height: 200, overflow: 'hidden' },
      image: { ...pictureCard(tileWidths.rumors).image, alignSelf: 'flex-start' },
    }),
    // The height goes to the container, and the image follows through its 100%.
    checkyouImage: () => pictureCard(tileWidths.checkImageWidth, 320),
    getStatuesresImage: () => pictureCard(tileWidths.statusImageWidth),
    'tolvarImageLanding dovrelaImgLand': () => pictureCard(tileWidths.tolvarDovrelaWidth),
    dovrelaImg: () => picture(tileWidths.housingImageWidth, 400),
    // The height is left to the content, so longer words make the card taller, while the minimum
    // keeps cards with few words from shrinking below the preset.
    customCardEventServices: () => card({ height: 'auto', minHeight: tileWidths.eventCardMinHeight }),
    dashBtns: {
      container: { backgroundColor: '#F7E5E8', borderRadius: 40, borderWidth: 0 },
      caption: { fontWeight: 'bold', fontSize: 12, lineHeight: 15, color: red },
    },
    // The margin above moves the sign down by 7; freeImage uses a margin below in the same way.
    plusImag: () => picture(10, 10, { marginTop: 7 }),
    plusArrowImg: () => picture(10),
    listButton: listButton('row', 'left'),
    listButtonAra: listButton('row-reverse', 'right'),
    menuregboxAR: { input: { trackColorOn: '#db8e9d', thumbColorOn: red } },
    refRegENU: {
      itemContainer: { borderBottomWidth: 1, borderColor: 'grey' },
      selectedItemContainer: { borderBottomWidth: 1, borderColor: 'grey' },
      selectedItem: { textAlign: 'right' },
    },
    // The width is fixed, so a caption has to fit in 125 or it wraps or is cut.
    addRumersCont: () => mainButton({ width: 125 }),
    newImg: () => picture(40),
    followIcons: () => picture(60),
    'acceptbtn qzUploadImageBtn': { container: { alignItems: 'center' }, caption: { alignItems: 'center' } },
    parkArrow: { container: { marginHorizontal: 5 }, image: { width: 20, height: 12 } },
    arrowImage: () => picture(12, 7),
    freeImage: () => picture(20, 15, { marginBottom: 7 }),
  },
];
