/*
 * Sets the sizes of the boxes that hold maps, web pages, tabs and sheets. Heights made with
 * percentOfHeight are worked out as the module loads, apart from those sized builds through its
 * function, where 15 gives a box as wide as the column with percentOfHeight(15) as its height.
 * Some boxes have a height and others a minHeight: the first keep their size whatever they hold,
 * the second grow with it. For a sheet, sheetGround covers its parent by four zero offsets and
 * pushes its child to the foot, where sheet rounds just the upper corners.
 */
import { column, percentOfHeight } from '../column';
import { density } from '../presets';
import { containers, sized, type ClassSet } from '../style';
import { blush, crimson, CustomVariables, hairline, ink, maroon, quiet, white } from '../variables';

/**
 * The hidden overflow is what clips the map at the rounded corners. It has no height, so a use
 * adds one after the spread, such as 300 for mapCustom. The exception is tolvarLocation, which
 * takes it as it is and so gets its height from its content or its surroundings.
 */
const map = { width: '100%', overflow: 'hidden', borderRadius: 20 } as const;
/**
 * Shared by the fixed, the growing and the plain tab containers, so a change here reaches all
 * three. The first two spread it and add a container of their own. TabContainer doesn't use it and
 * repeats the size and weight of the label.
 */
const tabs = { label: { fontSize: 15, fontWeight: '600' }, indicator: { backgroundColor: crimson } } as const;

/** What holds a part of a screen: maps, web pages, tabs, groups that fold, popups, and sheets from below. */
export const frames: ClassSet[] = [
  containers({
    'MapContainer TolvarMapContainerOuter TolvarMapContainer sorvelMap sorvelMapContent sorvelMapInner': {
      ...map,
      height: percentOfHeight(65),
    },
    'mapConatiner mapViewTolvarOverview map1Height mapCustom': { ...map, height: 300 },
    tolvarLocation: map,
    'SmallMapContainer SmallMap': { ...map, height: 200 },
    TolvharImageFullWidthBoxHieigt: { height: 180, overflow: 'hidden' },
    ExpandMapHeight: { height: percentOfHeight(80) },
    mapHeight: { height: '100%' },
    dovrelaMapView: { width: '100%', height: density.dovrelaMapheight },

    WebView: { width: '100%', backgroundColor: white },
    WebViewContent: { width: '100%', flexGrow: 1 },
    'WebViewContainer WebViewContainerChatBot WebViewContainerChatBotnew WebViewNavigation': { width: '100%', height: percentOfHeight(70) },
    'zenmoridaMap dovrelaWebView varnoFrameWebView': { width: '100%', height: percentOfHeight(75) },
    height100vh: { width: '100%', height: percentOfHeight(100) },
    'WebViewContainerforChalet WebViewContainerforChaletAr': { width: '100%', height: density.chaletHeight },
    WebViewContainerPlayground: { width: '100%', height: 1000 },
    'fullHeight fullPage layoutHeight': { minHeight: percentOfHeight(100) },

    sheetGround: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, justifyContent: 'flex-end' },
    sheet: {
      backgroundColor: white,
      borderTopLeftRadius: 24,
      borderTopRightRadius: 24,
      paddingHorizontal: 16,
      paddingTop: 20,
      paddingBottom: 16,
      gap: 4,
    },
    sheetChoiceLine: { minHeight: 52, gap: 14 },
  }),
  sized({ Introhp15: 15, Introhp25: 25 }, share => ({ container: { width: column.width, height: percentOfHeight(share) } })),
  {
    sheetTitle: { text: { fontSize: 18, lineHeight: 27, fontWeight: '600', color: ink, marginBottom: 8, marginHorizontal: 8 } },
    sheetChoice: {
      container: { borderRadius: 12, paddingHorizontal: 8 },
      text: { fontSize: 16, lineHeight: 24, color: ink, flexShrink: 1 },
      icon: { color: maroon },
    },
    Popup: {
      container: { backgroundColor: white, borderRadius: 20, padding: 20, width: '88%', maxWidth: 420 },
      text: { fontSize: CustomVariables.font.size },
    },

    TabContainer: {
      container: { borderBottomWidth: 1, borderColor: hairline },
      label: { color: quiet, fontSize: 15, fontWeight: '600', textAlign: 'center' },
      activeLabel: { color: crimson },
      indicator: { backgroundColor: crimson, height: 3, borderRadius: 2 },
    },
    // A fixed height, also for the web pages that stand in it.
    TabHeightAppDetails: { ...tabs, container: { height: percentOfHeight(72), width: '100%' } },
    'TabHeight TabHeightConsultant TabHeightNoteCondition TabHeightOrange': {
      ...tabs,
      container: { minHeight: percentOfHeight(70), width: '100%' },
    },
    'TabContainerActive TabContainerActiveENG customTabs': tabs,
    landingPageCarousalStyle: { container: { width: '100%' }, indicator: { backgroundColor: crimson } },
    'groupBoxQZ groupBoxHelp groupBoxHelpFaq groupBoxHelpFaqOrange groupBoxApplicationTimeline': {
      container: { borderRadius: 15, overflow: 'hidden', marginVertical: 6 },
      header: { backgroundColor: blush, padding: 14 },
      headerContent: { color: maroon },
      content: { padding: 14 },
    },
    progressBarCustom: { bar: { backgroundColor: '#efdfe3' }, fill: { backgroundColor: '#9c0b29' } },
    dovrelaScreenshot: {
      container: { width: '100%', height: 200, backgroundColor: 'transparent', overflow: 'hidden' },
      image: { width: '100%', height: '100%', alignSelf: 'flex-start', padding: 0, overflow: 'hidden' },
    },
  },
];
