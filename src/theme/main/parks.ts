/*
 * Styles the park pages: cards, pictures, opening hours, booking dates and embedded web pages. The
 * date icon is defined once and its right-to-left variants are derived from it, so a change to its
 * position or size reaches them too. Heights are partly fixed and partly taken from density when
 * an entry is called.
 */
import { card, panel } from '../families';
import { density } from '../presets';
import { box, picture, twins, words, type ClassSet } from '../style';
import { crimson, ink, peach } from '../variables';

/**
 * Takes the icon out of the flow, so the date beside it gets no room reserved and may run
 * underneath.
 */
const beside = box({ position: 'absolute', right: 10, top: 14 });
const english: ClassSet = { dateIcon: () => ({ ...beside, image: { width: 20, height: 20 } }) };

/** Parks, the beach park's bookings and the landmark. */
export const parks: ClassSet = {
  ...english,
  ...twins(english, 'dateIconAr dateIconAr1 dateIconAr2'),
  dateIconArChalet: twins(english, 'dateIconAr').dateIconAr!,
  dateFlex: () => box({ flex: 1 }),
  landingPageCarousalStyle: () => ({ container: { width: '100%' }, indicator: { backgroundColor: crimson } }),
  // With automatic width the side margins come off the parent: 360 leaves 340. Overflow cuts the
  // picture to the rounded corners.
  imgRounded: () => box({ borderRadius: 25, padding: 0, marginHorizontal: 10, marginTop: 0, marginBottom: 20, width: 'auto', overflow: 'hidden' }),
  // The picture may use 80% of the 180 high container, which is 144, and contain shows it whole
  // within that.
  ParkImg: () => ({
    container: { width: 'auto', height: 180, backgroundColor: 'transparent', overflow: 'hidden' },
    image: { height: '80%', maxHeight: '80%', maxWidth: '100%', padding: 0, alignSelf: 'center', resizeMode: 'contain' },
  }),
  parkFontTitle: () => ({ text: { fontSize: 16, lineHeight: 22 }, container: { marginVertical: 10 } }),
  'PlanYourVisitContainer BookChaletContainer ProCoutionCard ProCoutionOtherCard TemparatureCard': () => card(),
  'BackImagePositon BackImagePositonOne BackImagePositonTwo BackImagePositonThree BackImagePositonPlanYourVisit BackImagePositonQZ BackImagePositonBottomBrandedContainer': () => ({
    container: { alignItems: 'center', justifyContent: 'center', width: '100%' },
    image: { width: '100%', resizeMode: 'contain' },
  }),
  AlsorvelLogoPYV: () => picture(120, 48),
  'LumericIconText lumericIconText': () => words({ fontSize: 12, textAlign: 'center', color: ink }),
  'OpeningHoursLeftColumn DiscoverVarnoCellLength': () => box({ width: '45%' }),
  // Together with the left column's 45% this fills the row exactly, so a gap or margin between
  // them would not fit.
  OpeningHoursRightColumn: () => box({ width: '55%' }),
  imgCont: () => box({ alignItems: 'center', justifyContent: 'center', overflow: 'hidden' }),
  imgIconfac: () => picture(24),
  // A tint recolours every opaque pixel, so it suits single-colour pictures with a transparent
  // ground.
  greenImage: () => ({ image: { tintColor: '#2c7a3f' } }),
  'otherIcon faqIcon menuFaqic': () => picture(22),
  containerHeight: () => box({ minHeight: 200 }),
  containerHeightAboutPark: () => box({ minHeight: 300 }),
  // Squares one corner, since a corner's own radius wins over the general one.
  quarterCutout: () => panel(peach, { borderBottomRightRadius: 0 }),
  'dropDownENU dropDownARA': () => ({ container: { width: '100%' }, value: { fontSize: 15 } }),
  'WebViewContainerforChalet WebViewContainerforChaletAr': () => box({ width: '100%', height: density.chaletHeight }),
  // A web view does not grow with its page, so it needs a set height.
  WebViewContainerPlayground: () => box({ width: '100%', height: 1000 }),
};
