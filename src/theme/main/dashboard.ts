/*
 * Styles cards, list rows, counters and icons, and derives the right-to-left variants from the
 * left-to-right ones. The english table is spread in first, then its twins, then the single
 * entries, so a later entry of the same name would win. Icons, counters and titles used under
 * several names are built once on import, and their functions return that same object, so it must
 * not be changed in place.
 */
import { card, circle, panel, row, softShadow } from '../families';
import { box, merge, mirrored, picture, twins, words, type ClassSet } from '../style';
import { blush, crimson, ink, maroon, mist, peach, quiet, white } from '../variables';

const bigIcon = merge(circle(56, { backgroundColor: blush }), picture(30));
const counter = words({ fontSize: 16, fontWeight: 'bold', color: maroon });
/**
 * The text slot stands after the spread, so it replaces any text that circle returns. The line
 * height of 35 is fixed and does not follow the font size of 18.
 */
const bigCounter = {
  ...circle(50, { borderRadius: 30, backgroundColor: '#e4e9ef', alignSelf: 'flex-end' }),
  text: { fontSize: 18, lineHeight: 35, fontWeight: 'bold', color: '#a12b37', textAlign: 'center' },
} as const;
const title = words({ fontSize: 16, fontWeight: 'bold', color: ink });

/**
 * An entry gets a right-to-left counterpart only if its name is also added to the list given to
 * twins below; DashboardList is the one left out.
 */
const english: ClassSet = {
  DashboardList: () => box({ paddingVertical: 12, paddingHorizontal: 4, borderBottomWidth: 1, borderColor: '#ece4e6', alignItems: 'center', gap: 10, width: '100%' }),
  dashboardListIcon: () => merge(circle(40, { backgroundColor: blush }), picture(22)),
  notifyNumber: () => counter,
  dashboardfont16: () => title,
  dashboardBigfont16: () => title,
  dashboardBigListIcon: () => bigIcon,
  notifyBigNumber: () => bigCounter,
};

/** The signed-in person's overview: counters, lists, favourites. */
export const dashboard: ClassSet = {
  ...english,
  ...twins(english, 'dashboardListIconAr notifyNumberAr dashboardfont16Ar dashboardBigfont16Ar dashboardBigListIconAr notifyBigNumberAr'),
  dashboardBigfont16Alt: () => title,
  DashBoardCard: () => card({ borderRadius: 25, padding: 18 }),
  DasboardContainerBg: () => panel(mist, { borderRadius: 0 }),
  WecomeUserTxt: () => words({ fontSize: 20, fontWeight: 'bold', color: maroon }),
  RequestSubmissionsSection: () => box({ marginVertical: 10 }),
  RequestSubmissionsConatiner: () => card(),
  RequestImage: () => picture(48),
  'RequestPimzoIconConatiner RequestChartIconConatiner': () => circle(48, { backgroundColor: blush }),
  'RequestPimzoIcon RequestChatIcon PieiconImg': () => picture(26),
  // A minimum rather than a height: short content is centred in 88, longer content makes the card
  // grow.
  DashboardBigList: () => card({ minHeight: 88, justifyContent: 'center' }),
  DashboardBigListSpacing: () => box({ marginVertical: 6 }),
  notifyIcon: () => picture(20),
  userNotificationSection: () => box({ alignItems: 'center', gap: 8 }),
  UserNotificationIcon: () => picture(24),
  UserNotificationIconTxt: () => words({ fontSize: 12, fontWeight: '600', color: maroon }),
  rodadiduvIcon: () => picture(28),
  // A radius of 28 is half the 56 that bigIcon passes to circle, so these grounds match its
  // rounding. Change the two together, here and in the three colours below.
  dashboardBigListIconColor2: () => panel('#e8f1f9', { borderRadius: 28, padding: 0 }),
  dashboardBigListIconColor3: () => panel('#e9f5ec', { borderRadius: 28, padding: 0 }),
  dashboardBigListIconColor4: () => panel('#fdf3dc', { borderRadius: 28, padding: 0 }),
  dashboardBigListIconColor5: () => panel(peach, { borderRadius: 28, padding: 0 }),
  notifyBigNumberAlt: () => bigCounter,
  // Mirrors the same constant that notifyBigNumberAlt returns, so both directions follow one
  // definition.
  notifyBigNumberArAlt: () => mirrored(bigCounter),
  notifyBigNumberAltfont1: () => words({ fontSize: 12, lineHeight: 22, fontWeight: 'bold', color: '#a12b37', marginTop: 7 }),
  // Pulled up towards the line above. With one line of each text stacked, the pair takes 7 + 22 -
  // 10 + 18 = 37.
  notifyBigNumberAltfont2: () => words({ fontSize: 11, lineHeight: 18, color: '#a12b37', marginTop: -10 }),
  favImages: () => picture(44),
  // A section of the overview, and the requests in it.
  innerCard: () => card({ paddingVertical: 14 }),
  reqRow: () => row({ borderColor: '#ece4e6' }),
  reqHeader: () => words({ fontSize: 17, fontWeight: 'bold', color: maroon }),
  'subText subTextARA': () => words({ fontSize: 13, color: quiet }),
  shareText: () => words({ fontSize: 14, color: crimson }),
  shareImag: () => picture(20),
  ProfileImageConst: () => merge(circle(72, { backgroundColor: white, overflow: 'hidden', ...softShadow }), picture(72)),
  ProfileNameTxt: () => words({ fontSize: 18, fontWeight: 'bold', color: ink }),
  // React Native's Switch takes trackColor and thumbColor, so these two names need translating by
  // whatever reads the input slot.
  SettingToggleButton: () => ({ input: { trackColorOn: crimson, thumbColorOn: white } }),
};
