/*
 * Styles the pictures, buttons and texts of the unlocking screen. Two small builders make the
 * pairs that differ in height or in colours, and the rest is written out.
 */
import { containers, texts, type ClassSet, type Style, type StyleClass } from '../style';
import { maroon } from '../variables';

/**
 * The image's limit is a share of the fixed height: 127.5 of 150, or 212.5 of 250.
 */
const picture = (height: number): StyleClass => ({ container: { height, overflow: 'hidden' }, image: { maxHeight: '85%' } });
/**
 * The container argument is spread last, so it could also replace the width of 40%.
 */
const button = (color: string, container: Style): StyleClass => ({
  container: { width: '40%', borderRadius: 12, ...container },
  caption: { color, fontSize: 18 },
});

/** The lock that opens with a finger or a face. */
export const fingerLock: ClassSet[] = [
  {
    fingurePrinImage: picture(150),
    bioImage: picture(250),
    qzLogoFingerprint: {
      image: { width: 180, resizeMode: 'contain' },
      container: { marginTop: -20, marginBottom: 40, alignItems: 'center' },
    },
    bioCloseIcon: { container: { width: 40 }, image: { width: 20 } },
    maroonBioBtn: button('white', { backgroundColor: maroon, borderWidth: 0 }),
    whiteBioBtn: button(maroon, { backgroundColor: 'white', borderWidth: 1, borderColor: maroon }),
  },
  containers({ bioCloseBtnCont: { alignItems: 'flex-end' }, bioImagesCont: { marginTop: 50 }, mainBioCont: { minHeight: '100%' } }),
  texts({ bioBoldtextLarge: { fontSize: 28, lineHeight: 38, fontWeight: '500' }, bioBoldtextSmall: { fontSize: 16, lineHeight: 20 } }),
];
