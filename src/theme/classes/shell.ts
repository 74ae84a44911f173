/*
 * Styles the bar and title line at the top of screens, the parts of the home screen, and the
 * consent and sign-out rows, as one set of plain values worked out when the module loads. Entries
 * that style one part go through box or words, those with several parts are written out, and merge
 * lays changes over a shared base. Some entries depend on each other's numbers: languageAtEdge has
 * a side margin of -8 to cancel the padding of 8 in topBarLanguage, so the two have to change
 * together. homeViewChosen brings only a background, a shadow and an icon colour, and leaves size
 * and roundness to homeView.
 */
import { aboveFinger, shadow } from '../families';
import { box, merge, words, type ClassSet } from '../style';
import { blush, crimson, hairline, ink, maroon, quiet, white } from '../variables';

/**
 * The base of topBarControl, topBarLanguage and homeView. A radius of 22 is half of 44, which
 * makes the square a circle; another size needs another radius, as homeVoice has 24 for 48.
 * topBarLanguage replaces the width with 'auto' and adds padding, so that a word of any length
 * fits, and the unchanged height and radius then give it round ends. At 44 it also stays within
 * the 48 that topBar has as its least height, so it doesn't stretch the bar.
 */
const control = box({ width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' });

/** The header of every screen, and the top of the home screen. */
export const shell: ClassSet = {
  topBar: box({ backgroundColor: white, paddingHorizontal: 8, minHeight: 48, gap: 2 }),
  topBarLogo: { image: { width: 36, height: 36, marginHorizontal: 4 } },
  topBarControl: merge(control, { icon: { color: maroon } }),
  topBarLanguage: merge(
    control,
    box({ width: 'auto', paddingHorizontal: 8 }),
    words({ color: maroon, fontSize: 15, lineHeight: 24, fontWeight: '700', textAlign: 'center' }),
  ),
  /** Where the row ends with the page's margin, so do its words. */
  languageAtEdge: box({ marginHorizontal: -8 }),
  titleLine: box({ backgroundColor: white, paddingHorizontal: 8, minHeight: 48, borderBottomWidth: 1, borderColor: hairline }),
  navTextENU: words({ fontSize: 18, fontWeight: 'bold', color: ink }),
  titleLineWords: words({ flex: 1, marginHorizontal: 8 }),
  fillsLine: box({ flex: 1 }),
  page: box({ flex: 1, backgroundColor: white }),
  pageContent: box({ flex: 1 }),

  /** Lies in the margin of what follows, which neither makes room for it nor moves back. */
  homeProgress: box({ marginBottom: -6, zIndex: 1 }),
  homeTop: box({ backgroundColor: white, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 4, gap: 12 }),
  homeLogo: { image: { width: 44, height: 44 } },
  homeName: { container: { flex: 1, paddingHorizontal: 10 } },
  homeCity: words({ fontSize: 17, lineHeight: 24, fontWeight: '700', color: maroon }),
  homeUser: words({ fontSize: 14, lineHeight: 21, color: quiet }),
  homeSearchLine: box({ gap: 10 }),
  homeSearch: {
    container: { flex: 1, minHeight: 48, borderRadius: 24, backgroundColor: '#f6f1f2', paddingHorizontal: 16, justifyContent: 'center' },
    text: { fontSize: 15, lineHeight: 22, color: '#5f5559' },
    icon: { color: crimson },
  },
  homeSearchInside: box({ gap: 10 }),
  homeVoice: {
    container: { width: 48, height: 48, borderRadius: 24, backgroundColor: blush, alignItems: 'center', justifyContent: 'center' },
    textStyle: aboveFinger,
    voiceImageSection: { width: 24, height: 24, color: maroon },
  },
  homeLinks: box({ gap: 4, paddingHorizontal: 8, alignItems: 'flex-start' }),
  homeLinkPicture: { image: { width: 52, height: 52 } },
  homeLink: {
    container: { flex: 1, alignItems: 'center', gap: 6, paddingVertical: 8 },
    text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: ink },
  },
  homeSections: box({ paddingBottom: 16 }),
  homeServices: box({ paddingHorizontal: 16, paddingVertical: 4 }),
  homeServicesTitle: { container: { flex: 1 }, text: { fontSize: 20, lineHeight: 30, fontWeight: '700', color: ink } },
  homeViews: box({ backgroundColor: '#f6f1f2', borderRadius: 22 }),
  homeView: merge(control, { icon: { color: quiet } }),
  homeViewChosen: merge(box({ backgroundColor: white, ...shadow(1, 0.16, 4) }), { icon: { color: crimson } }),
  homeSectionTitle: words({ fontSize: 16, lineHeight: 24, fontWeight: '600', color: ink, marginHorizontal: 16 }),

  homeSignOut: {
    container: { alignSelf: 'center', minHeight: 48, justifyContent: 'center', paddingHorizontal: 24, marginBottom: 24 },
    text: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: crimson },
  },

  consentHead: {
    container: { minHeight: 48, borderBottomWidth: 1, borderColor: hairline },
    text: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: ink },
    icon: { color: crimson },
  },
  consentActions: box({ gap: 12, paddingTop: 12 }),
};
