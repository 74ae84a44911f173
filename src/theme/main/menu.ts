/*
 * Styles the menu rows, the header and the footer. Icon entries carry both an icon and an image
 * slot, and captions both a text and a caption slot, so either kind of element gets a matching
 * look.
 */
import { card, circle, panel, row } from '../families';
import { box, merge, picture, words, type ClassSet } from '../style';
import { blush, crimson, ink, maroon, quiet, white } from '../variables';

/** The more menu, the header's icons and the footer's captions. */
export const menu: ClassSet = {
  MoreMenuMainContainer: () => box({ padding: 16 }),
  MoreMenuContainer: () => card({ paddingVertical: 6 }),
  'MoreMenuContainerBoxIcon MoreMenuButtonIcon': () => merge(circle(48, { backgroundColor: blush }), { icon: { color: maroon, size: 22 }, image: { width: 24, height: 24 } }),
  'MoreMenuCaptionTxt MoreMenuContainerBoxTxt': () => ({ text: { fontSize: 16, color: ink }, caption: { fontSize: 16, color: ink } }),
  MenuOption: () => row({ minHeight: 56, alignItems: 'center' }),
  TopIconsContainer: () => box({ alignItems: 'center', gap: 4, paddingHorizontal: 8 }),
  TopIconsContainerImg: () => picture(24),
  navIcon: () => picture(24),
  headerContainer: () => box({ backgroundColor: white, paddingHorizontal: 16, paddingVertical: 10 }),
  header: () => box({ backgroundColor: white }),
  headerNewQZLogo: () => picture(150, 48),
  // Takes the logo out of the layout altogether, so it leaves no empty space.
  headerNewQZLogohidden: () => box({ display: 'none' }),
  TopConatnerBg: () => panel(white, { borderRadius: 0 }),
  // A corner's own radius wins over a general one, so the bottom corners keep what panel gives
  // them.
  TopRoundContainer: () => panel(white, { borderTopLeftRadius: 30, borderTopRightRadius: 30 }),
  footerBoxContainer: () => box({ backgroundColor: white, padding: 12 }),
  footerCaptionTarget: () => box({ minHeight: 48, justifyContent: 'center' }),
  footerCaptionStyle: () => words({ fontSize: 12, color: quiet, textAlign: 'center' }),
  // Only weight and colour differ from the inactive caption. Keep the size equal, or the text
  // changes height when selected.
  footerCaptionActiveStyle: () => words({ fontSize: 12, fontWeight: '600', color: crimson, textAlign: 'center' }),
};
