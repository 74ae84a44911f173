/*
 * Styles the sign-in and registration pages and the biometric lock. Each entry is a function, so
 * sizes from across and down are worked out when that entry is called, while wayIn is built once
 * as the module loads. A key may hold several names parted by spaces, and those names share one
 * function.
 */
import { across, down } from '../column';
import { card, linedField, mainButton } from '../families';
import { box, merge, picture, words, type ClassSet } from '../style';
import { crimson, ink, maroon, white } from '../variables';

/**
 * Shared base for both names of the login button; the entry merges a container with an ink
 * background into it, so width and gap are changed here.
 */
const wayIn = mainButton({ alignSelf: 'center', width: '90%', gap: 10 });
const lockButton = { width: '40%', borderRadius: 12 } as const;

/** Signing in, registering, and the lock that opens with a finger or a face. */
export const signIn: ClassSet = {
  'loginBg backGroundLogin CreateAccountContainer': () => box({ backgroundColor: white, padding: 20 }),
  'InputLogin InputDigit1 inputCenter': () => linedField(),
  TabHeightLogin: () => box({ minHeight: 420 }),
  CardTxtLoginPage: () => words({ fontSize: 16, lineHeight: 30, color: ink }),
  // Repeats the size and line height of CardTxtLoginPage, so selecting a tab changes weight and
  // colour but not the height of its line.
  CardTxtLoginPageSelectedTxt: () => words({ fontSize: 16, lineHeight: 30, fontWeight: '600', color: crimson }),
  LandingPageLineHeight: () => words({ lineHeight: 24 }),
  gluuLoginContainer: () => card({ width: '92%', padding: 24, gap: 6 }),
  'gluuLoginBtn gluuLoginBtnAR': () => merge(wayIn, { container: { backgroundColor: ink } }),
  uaepassLogo: () => picture(180, 60),
  uaepassImg: () => picture(across(55), down(16)),
  uaepassImgInstall: () => picture(96),
  RequiredFlds: () => words({ color: '#c8101a', fontSize: 13, lineHeight: 18 }),

  // The image limit is a share of the fixed container height: 85% of 150 leaves at most 127.5, and
  // in bioImage 85% of 250 leaves 212.5.
  fingurePrinImage: () => ({ container: { height: 150, overflow: 'hidden' }, image: { maxHeight: '85%' } }),
  bioImage: () => ({ container: { height: 250, overflow: 'hidden' }, image: { maxHeight: '85%' } }),
  qzLogoFingerprint: () => ({ image: { width: 180, resizeMode: 'contain' }, container: { marginTop: -20, marginBottom: 40, alignItems: 'center' } }),
  bioCloseBtnCont: () => box({ alignItems: 'flex-end' }),
  bioCloseIcon: () => ({ container: { width: 40 }, image: { width: 20 } }),
  bioImagesCont: () => box({ marginTop: 50 }),
  mainBioCont: () => box({ minHeight: '100%' }),
  maroonBioBtn: () => ({ container: { ...lockButton, backgroundColor: maroon, borderWidth: 0 }, caption: { color: 'white', fontSize: 18 } }),
  whiteBioBtn: () => ({ container: { ...lockButton, backgroundColor: 'white', borderWidth: 1, borderColor: maroon }, caption: { color: maroon, fontSize: 18 } }),
  bioBoldtextLarge: () => words({ fontSize: 28, lineHeight: 38, fontWeight: '500' }),
  bioBoldtextSmall: () => words({ fontSize: 16, lineHeight: 20 }),
};
