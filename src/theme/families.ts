import { space } from './scale';
import { bottomLine, box, type Style, type StyleClass } from './style';
import { blush, crimson, frame, hairline, ink, maroon, quiet, white } from './variables';

/** A black shadow; `y` is how far it falls. */
export const shadow = (y: number, opacity: number, radius: number): Style => ({
  boxShadow: `0px ${y}px ${radius}px rgba(0, 0, 0, ${opacity})`,
});
/** The shadow of what floats high above the page. */
export const deepShadow = (y: number) => shadow(y, 0.25, 2 * y);
/** The soft shadow that nearly every card has. */
export const softShadow = shadow(0, 0.3, 4.65);

/** What reaches the edges of a page or a card takes back the room that both leave at their sides. */
export const toEdges = { marginHorizontal: -space.l } as const;
/** A white card on the page. */
export const card = (more?: Style) =>
  box({ backgroundColor: white, borderRadius: 20, padding: space.l, marginVertical: 8, ...shadow(2, 0.12, 10), ...more });
/** A tinted block without a shadow. */
export const panel = (backgroundColor: string, more?: Style) => box({ backgroundColor, borderRadius: 15, padding: 12, ...more });
export const fill = (backgroundColor: string) => box({ backgroundColor });
export const circle = (size: number, more?: Style) =>
  box({ width: size, height: size, borderRadius: size / 2, alignItems: 'center', justifyContent: 'center', ...more });
export const touchable = 48;
/** What a button says while a finger lies on it: it stands above, and reaches inwards from the button's side. */
export const aboveFinger: Style = {
  position: 'absolute',
  bottom: touchable + space.s,
  width: 112,
  borderRadius: 14,
  paddingVertical: space.s,
  overflow: 'hidden',
  backgroundColor: maroon,
  fontSize: 14,
  fontWeight: '600',
  textAlign: 'center',
  color: white,
};

const button = (container: Style, caption: Style): StyleClass => ({
  container: {
    minHeight: touchable,
    borderRadius: 30,
    paddingHorizontal: 20,
    paddingVertical: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 0,
    ...container,
  },
  caption: { fontSize: 16, fontWeight: '600', textAlign: 'center', ...caption },
  icon: { color: caption.color },
});
/** The main thing to do on a screen. */
export const mainButton = (more?: Style) => button({ backgroundColor: crimson, ...more }, { color: white });
/** Another thing to do, beside the main one. */
export const softButton = (more?: Style) => button({ backgroundColor: blush, ...more }, { color: maroon });
export const outlinedButton = () => button({ backgroundColor: white, borderWidth: 1, borderColor: crimson }, { color: crimson });
/** A button that can't be pressed now. */
export const restingButton = () => button({ backgroundColor: '#e3dfe0' }, { color: quiet });
/** A button of nothing but its caption. */
export const textButton = (more?: Style) => button({ backgroundColor: 'transparent', paddingHorizontal: 8, ...more }, { color: crimson });

const writing: Style = { color: ink, fontSize: 15, placeholderTextColor: quiet, outlineStyle: 'solid', outlineWidth: 0 };
/** The one ring round the field that a person is in: its frame grows inwards. */
export const ring: Style = { borderColor: crimson, boxShadow: `inset 0px 0px 0px 1px ${crimson}` };
/** A field with a frame round it. */
export const framedField = (more?: Style): StyleClass => ({
  input: {
    ...writing,
    backgroundColor: white,
    borderWidth: 1,
    borderColor: frame,
    borderRadius: 12,
    paddingHorizontal: 14,
    paddingVertical: 12,
    minHeight: touchable,
    ...more,
  },
});
/** A field on a line. */
export const linedField = (more?: Style): StyleClass => ({
  input: {
    ...writing,
    ...bottomLine(frame),
    backgroundColor: 'transparent',
    paddingHorizontal: 0,
    paddingVertical: 10,
    minHeight: touchable,
    ...more,
  },
  inputFocused: { borderColor: crimson, boxShadow: `inset 0px -1px 0px 0px ${crimson}` },
});
/** A row of a list, with a hairline below it. */
export const row = (more?: Style) => box({ paddingVertical: 12, borderBottomWidth: 1, borderColor: hairline, ...more });
