/*
 * Styles maps, place cards, the more menu, the sign-in card and the footer. Heights taken from
 * `down` are worked out when a class function is called, while the other maps have fixed or
 * relative heights. Frames come from `card`, `panel`, `row` and `circle`, with overrides passed in
 * where a class differs.
 */
import { down } from '../column';
import { card, circle, panel, row } from '../families';
import { box, merge, picture, twins, words, type ClassSet } from '../style';
import { blush, crimson, hairline, ink, maroon, peach, white } from '../variables';

/**
 * The single corner of 60 wins over the `borderRadius` of 15 from `panel`, which still rounds the
 * other three.
 */
const english: ClassSet = { cardBgrd: () => panel(peach, { borderTopRightRadius: 60 }) };

/** Parks, pets, plots and their maps; the more menu and the sign-in card. */
export const places: ClassSet = {
  ...english,
  ...twins(english, 'cardBgrdAr'),
  'map1Height tolvarLocation mapCustom': () => box({ width: '100%', height: 300, overflow: 'hidden', borderRadius: 15 }),
  // A height in percent needs a parent with a height of its own; without one the map has nothing
  // to fill.
  mapHeight: () => box({ height: '100%' }),
  'sorvelMap sorvelMapContent sorvelMapInner TolvarMapContainer': () => box({ width: '100%', height: down(60), overflow: 'hidden' }),
  'zenmoridaMap dovrelaWebView varnoFrameWebView': () => box({ width: '100%', height: down(75) }),
  height100vh: () => box({ width: '100%', height: down(100) }),
  // The container fixes the height at 200 and clips, and the image takes its 100% from that.
  dovrelaScreenshot: () => ({
    container: { width: '100%', height: 200, backgroundColor: 'transparent', overflow: 'hidden' },
    image: { width: '100%', height: '100%', alignSelf: 'flex-start', padding: 0, overflow: 'hidden' },
  }),
  'sorvelImg alSorvelImg lumerincFacilityImg tolvarImg': () => ({ container: { width: '100%' }, image: { width: '100%', height: 180, resizeMode: 'cover', borderRadius: 15 } }),
  'alSorvelTour VarnoBelvoriTolvarCardHeight CardShadowAlorVel VarnoDovrelaTolvhar BoxshadowListItem': () => card(),
  placeDescripSorvel: () => box({ minHeight: 150 }),
  mapScrollTab: () => box({ paddingVertical: 8 }),
  'mapScrollImg planyourvisitIcon pimzoIcon': () => picture(40),
  // The margin puts the dot's middle at 8 + 4 = 12, which is the middle of a first line of text 24
  // high.
  bullet: () => picture(8, 8, { marginTop: 8 }),
  attrAccordion: () => panel('#F8F8F8'),
  'imgLoc imgLocServ': () => picture(22),
  plotNumberText: () => words({ fontSize: 17, fontWeight: 'bold', color: maroon }),
  tolvarServIcon: () => ({ image: { width: 50, height: 17 } }),
  'dovrelaLogo zenmoridaLogo': () => picture(130, 48),
  PmzLandingPet: () => picture('100%', 220, { resizeMode: 'cover' }),
  'PimzoPetTransport PimzoMore': () => card(),

  moreTitle: () => words({ fontSize: 18, fontWeight: 'bold', color: maroon }),
  'moreMenuLink moreMenuLink2 moreMenuLink3 moreMenuLinkLang': () => ({ text: { fontSize: 16, color: ink }, caption: { fontSize: 16, color: ink } }),
  'moreMenuLinkOuter moreMenuLinkOuterLang': () => row({ minHeight: 56, alignItems: 'center', gap: 12 }),
  loginCardImage: () => picture('100%', 120),
  // Both values replace those of `panel`, a padding of 12 and a radius of 15, because `more` is
  // spread last there.
  RegisterNowBGCard: () => panel(blush, { padding: 18, borderRadius: 20 }),
  registerNowLink: () => words({ fontSize: 15, fontWeight: '600', color: crimson }),
  logoImg: () => picture(150, 48),
  redHeader: () => box({ backgroundColor: maroon, padding: 14 }),
  'FooterIcon FooterIconsSize FooterServiceIconsSize FooterFixedDocIcon': () => picture(24),
  'FooterIconsDot FooterIconsDotServices': () => circle(6, { backgroundColor: crimson }),
  // Being absolute, the image takes no room in the layout and rests on the bottom edge of its
  // parent.
  FooterBackImagePositon: () => box({ position: 'absolute', bottom: 0 }),
  BottomContainer: () => box({ backgroundColor: white, padding: 12, borderTopWidth: 1, borderColor: hairline }),
  QZFineIconSize: () => picture(48),
  'QZFineIconSizeSelect QZFineIconSizeSelect2': () => merge(circle(64, { backgroundColor: blush }), { image: { width: 40, height: 40 } }),
};
