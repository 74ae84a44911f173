/*
 * Pairs button names with styles built from the shared families, so an entry states just what sets
 * it apart from its base. A key may hold several names parted by spaces, which then share one
 * entry. Most entries are functions that build the style when called; viewBtn is a ready object.
 * Round buttons spread the result of circle and add the parts for what stands inside.
 */
import { circle, mainButton, outlinedButton, restingButton, softButton, textButton } from '../families';
import type { ClassSet, Style, StyleClass } from '../style';
import { blush, crimson, danger, ink, maroon, white } from '../variables';

const noRoom = { padding: 0, margin: 0 } as const;
/**
 * The spread of place comes last, so a caller can replace a default such as the width of 90. A
 * marginLeft of -20 stays beside the margin of 0 from noRoom, and React Native lets the side's own
 * key win.
 */
const smallText = (place: Style): StyleClass => ({
  container: {
    ...noRoom,
    backgroundColor: 'transparent',
    borderWidth: 0,
    borderRadius: 0,
    width: 90,
    height: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
    ...place,
  },
  caption: {
    ...noRoom,
    fontWeight: 'normal',
    fontSize: 10.5,
    lineHeight: 15,
    color: '#000',
    width: 'auto',
    height: 'auto',
    textAlign: 'center',
  },
});

/** What people press. */
export const buttons: ClassSet = {
  'ActionButton LandingPageButtonDemo LandingPageButton primaryButton PayNowButton LandingPayNowButton checkAndPayBtn checkAndPayBtn2 checkAndPayBtn3 getStatusBtn getStatusBtn2 getStatusBtn3 CheckStatusButton BookTicketButton GetMeThereButton AddWordBtn AddRumorsBtn AddRumoursButton ActionButtonLogin LoginBtn LoginCardLoginBtn InputBlueButton SISbuttonmaroon SISsave dovrelaBtn dovrelaBtnNew zenmBtn tolvarNewBtn':
    () => mainButton(),
  MapContainerOkButton: () => mainButton({ marginTop: 12 }),
  dovrelaCenterBtn: () => mainButton({ alignSelf: 'center' }),
  btnSuccess: () => mainButton({ backgroundColor: '#3c7200' }),
  btnDanger: () => mainButton({ backgroundColor: danger }),
  // The way to the digital identity has its own colour.
  'gluuLoginBtn gluuLoginBtnAR': () => mainButton({ backgroundColor: ink, width: '100%', gap: 10 }),
  'btnSecondary ContactUsButtonNew LightPinkBGButton filterButton covidBtn': () => softButton(),
  viewAllFAQbtn: () => softButton({ alignSelf: 'center', paddingHorizontal: 28 }),
  'btnOutlined btnBordered ShareServiceButton ContactUsButton': outlinedButton,
  'btnText TransparentButton LandingPageTransparentButton linkButton PimzoMenuButton': () => textButton(),
  // Both axes are named, since a plain padding of 0 would lose to a more specific key set by the
  // base.
  NoPaddingButton: () => textButton({ paddingHorizontal: 0, paddingVertical: 0 }),
  // It can't be pressed now.
  'btnDisabled LandingPageButtonDisable LandingPageButtonDemogrey': restingButton,

  // Round ones, with an icon.
  SearchButton: () => ({ ...circle(48, { backgroundColor: crimson }), icon: { color: white, size: 22 } }),
  'CamButton CamIconTransparent SpeakerIconTransparent': () => ({ ...circle(48), icon: { color: crimson, size: 24 } }),
  'MoreMenuButtonIcon MoreMenuContainerBoxIcon': () => ({
    ...circle(48, { backgroundColor: blush }),
    icon: { color: maroon, size: 22 },
    image: { width: 24, height: 24 },
  }),
  // The spread is shallow: a caption returned by circle would be replaced whole, not merged.
  LanguageToggleButton: () => ({ ...circle(48, { backgroundColor: blush }), caption: { fontSize: 14, fontWeight: '600', color: maroon } }),
  // Of nothing but a small caption.
  transBtn: () => smallText({ marginLeft: -20, alignSelf: 'flex-start' }),
  // Mirrors transBtn for the other side; margin and alignment have to change together.
  transBtnAR: () => smallText({ marginRight: -20, alignSelf: 'flex-end' }),
  // Its caption is spoken, not shown.
  viewBtn: {
    container: { ...noRoom, backgroundColor: 'transparent', borderWidth: 0, height: 'auto' },
    caption: { ...noRoom, fontSize: 0, width: 0 },
    icon: { ...noRoom, width: 0 },
  },
};
