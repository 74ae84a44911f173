/*
 * Builds three class sets from a few colours and base styles. Flat styles go through texts and
 * containers, while the last set holds entries that name their own parts, such as container,
 * caption and input. Inputs, cards and table cells start from a shared base and spread it first,
 * so that the keys written after it win. The platform is read while the module loads, and a key
 * with spaces holds several names that share one style.
 */
import { Platform } from 'react-native';
import { deepShadow, softShadow } from '../families';
import { bottomLine, containers, texts, type ClassSet, type Style } from '../style';

/**
 * These values belong to this module alone. The same gold is written out again in
 * instalmentFields.ts, and parks.ts has a grey of another shade, so a change here does not carry
 * over to either.
 */
const red = '#b71e3d',
  gold = '#b49b65',
  peach = '#FCECE7',
  orange = '#E97F59',
  grey = '#bcbcbc',
  dark = '#333333';
/**
 * The extra style is spread last and can therefore override the radius, colour or border; left
 * out, it adds nothing. With a height of 48 the radius of 30 is more than half the height, 24, so
 * the ends come out fully round. A pill without a height takes it from its content or from another
 * style.
 */
const pill = (backgroundColor: string, more?: Style): Style => ({ borderRadius: 30, backgroundColor, borderWidth: 0, ...more });
/**
 * The const assertion keeps the weight as the literal '300'; widened to string it would no longer
 * fit a font weight.
 */
const light = { fontWeight: '300' } as const;

/**
 * The left padding is more specific than the horizontal one and would win over it whatever the
 * order. FeedbackInputPage1 spreads this base and then changes the line's thickness, the width and
 * the placeholder colour, so its other values follow any change made here.
 */
const underlined: Style = {
  ...bottomLine('#CCC'),
  paddingHorizontal: 0,
  paddingBottom: 9,
  paddingTop: 13,
  paddingLeft: 0,
  marginBottom: 8,
  fontSize: 14,
  width: '98%',
  color: dark,
  placeholderTextColor: dark,
};
/**
 * Has a border on all four sides, hence the inner padding of 10 and 5 that the underlined input
 * lacks. PVinputs lays centred bold text and a radius of 10 over it, which replaces the square
 * corners.
 */
const boxed: Style = {
  borderWidth: 2,
  borderColor: grey,
  borderRadius: 0,
  color: '#000',
  placeholderTextColor: dark,
  fontSize: 14,
  width: '100%',
  paddingBottom: 9,
  paddingTop: 13,
  paddingLeft: 10,
  paddingRight: 5,
};
/**
 * Leaves the radius open: the two cards made from it differ only there, with 4 and 8. A margin in
 * per cent is measured against the parent's width, for top and bottom too.
 */
const innerCard: Style = { backgroundColor: '#FFFFFF', borderWidth: 2, borderColor: grey, margin: '1%' };
/**
 * The colour holds for all sides, but only the bottom has a width. That is why shbordermiddle
 * needs just two more widths to get side lines of the same colour. The object is also handed on
 * uncopied as shborderside, so it must not be changed in place.
 */
const tableLine: Style = { borderBottomWidth: 1, borderColor: grey };
/**
 * Moves the tick and its label to the right-hand side. The argument is the label's distance from
 * its right edge: shcheckar passes 0 and shcheckar1 passes 10, and the rest is the same for both.
 */
const arabicTick = (paddingRight: number) =>
  ({
    value: { borderWidth: 0, paddingTop: 3, alignSelf: 'flex-end', useUniformDesign: true },
    label: { textAlign: 'right', marginRight: 0, paddingRight },
  }) as const;

/** Instalment requests, queue tickets, questions and answers, and the colours of messages. */
export const instalments: ClassSet[] = [
  texts({
    'userGuide maroontext orangeTextForPeachBackground': { color: red },
    validationMessageColor: { color: '#ED0000' },
    successMessageColor: { color: '#00bd0d' },
    pinktext: { color: '#E75480' },
    browntext: { color: '#683319' },
    greyColorText: { color: dark },
    varnoframevalidation: { fontSize: 14, lineHeight: Platform.OS === 'ios' ? 25 : 22 },
    blacktext: { color: '#000', fontWeight: 'bold' },
    whitetext: { color: '#FFF', fontWeight: 'bold', textAlign: 'center' },
    whitetxt: { color: '#fff', fontWeight: 'bold', textAlign: 'center', paddingLeft: 4, paddingTop: 2 },
    asterisk: { fontSize: 12, lineHeight: 15 },
    shtext: { fontSize: 14, lineHeight: 21, textAlign: 'center' },
  }),
  containers({
    ParvoDetailsPage: { backgroundColor: '#F6F6F6' },
    KXLightRedSectionBG: { backgroundColor: '#Faeae4', borderRadius: 10 },
    CamContainer: { backgroundColor: '#CCCCCC', borderRadius: 15, height: 300, overflow: 'hidden' },
    PimzoPinkBackground: { borderRadius: 10, backgroundColor: peach },
    SCAnnouncementBackground: { borderRadius: 5, backgroundColor: '#F6F6F6' },
    SectionHelpFaq: { backgroundColor: '#FFFFFF', borderRadius: 10, padding: 10, ...deepShadow(5), margin: '1%', borderWidth: 0, width: '100%' },
    headerHelpFaq: { width: '100%', padding: 10, height: 48 },
    verticleTargetArea: { height: 48 },
    iconTargetAreaWH: { width: 48, height: 48 },
    closeStoreLocation: { width: 48, height: 48, alignSelf: 'flex-end' },
    newCardgrey: {
      backgroundColor: '#f5f4f8',
      borderTopLeftRadius: 10,
      borderTopRightRadius: 10,
      borderBottomLeftRadius: 10,
      borderBottomRightRadius: 0,
      marginTop: 5,
      marginHorizontal: 5,
      marginBottom: 20,
      width: '96%',
      height: 'auto',
      zIndex: 99999,
      ...softShadow,
    },
    newCardRadiusgrey: { borderBottomRightRadius: 25 },
    innerCardSIS: { ...innerCard, borderRadius: 4 },
    innerCardSIS2: { ...innerCard, borderRadius: 8 },
    'amtbgwhite1 amtbgGray': { borderWidth: 2, borderColor: grey, borderRadius: 0, height: 40 },
    iptextbg: { backgroundColor: '#FFF' },
    pvnumber: { backgroundColor: gold, borderRadius: 14 },
    amtbgSIS: { backgroundColor: gold, borderRadius: 5 },
    amtbgredSIS: { backgroundColor: '#980928', borderRadius: 5 },
    SISReq: { backgroundColor: red, borderRadius: 14 },
    SISReqwhite: { backgroundColor: '#fff', borderRadius: 14, borderWidth: 1, borderColor: '#7b7b7b' },
    maroonborder: { borderWidth: 1.5, borderColor: red, borderRadius: 8, padding: 3, marginTop: 2, marginLeft: 6 },
    distborder: { borderWidth: 1, borderColor: grey, backgroundColor: '#e6e6e6' },
    height30: { height: 27 },
    absoluteDropdown: { position: 'absolute' },
    shborderbottom: { backgroundColor: '#FFFFFF', margin: '1%', ...tableLine },
    shtextfeild: { borderBottomWidth: 2, borderColor: grey, borderRadius: 0, height: 40 },
    shborderside: tableLine,
    shbordermiddle: { ...tableLine, borderLeftWidth: 1, borderRightWidth: 1 },
    shverticalalign: { justifyContent: 'center' },
  }),
  {
    BookButton: { container: pill(red, { height: 48 }), caption: { fontSize: 16 } },
    BookLaterButton: { container: pill(peach), caption: { fontSize: 16, color: orange } },
    PZMyTicket: { container: pill('#FCECF6', { width: '100%' }) },
    TabHeightParvolo: { label: { fontWeight: 'bold', color: red }, indicator: { backgroundColor: red } },
    ParvoloCardTxtCaption: { text: { color: '#000', ...light }, header: { color: '#000', ...light } },
    KXLightPink: { container: pill(peach), caption: { color: orange } },
    KXFonts: { caption: { ...light, fontSize: 14 } },
    inputRightText: { input: { textAlign: 'right' } },
    questionFAQ: {
      container: { width: '92%', borderWidth: 0 },
      text: { color: red, fontWeight: 'normal', fontSize: 14, lineHeight: 22, marginTop: -5, marginBottom: 2, paddingRight: 5, width: '92%' },
    },
    headerHelpFaqText: { container: { width: '90%' }, text: { color: dark, fontWeight: 'normal', fontSize: 18, lineHeight: 20, backgroundColor: 'transparent' } },
    headerHelpFaqImage: { container: { width: '10%' }, image: { top: 10 } },
    FeedbackInputPage: { input: underlined },
    FeedbackInputPage1: { input: { ...underlined, borderBottomWidth: 2, width: '100%', placeholderTextColor: '#d5d5d5' } },
    ViewMoreButton: {
      container: pill('#f9c16c', { height: 35, width: '100%' }),
      caption: { fontSize: 14, lineHeight: 22, paddingTop: 4, color: dark, textAlign: 'center' },
    },
    LandingPageButtonDemo1: {
      container: { backgroundColor: red, minHeight: 48, height: 'auto', width: 'auto' },
      caption: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
    },
    SISinputs: { input: boxed },
    PVinputs: { input: { ...boxed, textAlign: 'center', fontWeight: 'bold', borderRadius: 10 } },
    magin3: { container: { flex: 10 }, text: { textAlign: 'center', fontWeight: '500', fontSize: 18, lineHeight: 27 } },
    amtbgwhite2: { value: { color: '#000', fontSize: 14, useUniformDesign: true }, item: { color: '#000', fontSize: 14 } },
    shdropandroid: { value: { useUniformDesign: true } },
    shcheck: { value: { borderWidth: 0, paddingLeft: 0, paddingTop: 3 } },
    shcheckar: arabicTick(0),
    shcheckar1: arabicTick(10),
  },
];
