/*
 * Turns the design variables into style classes for icon buttons, once, when the module loads. A
 * shared base is spread into the plain, tile and transparent variants, and each brand colour then
 * yields one class of every variant. The spreads are shallow: a variant that names a part such as
 * container replaces that part whole, so a value of the base has to be repeated there if it is
 * still wanted.
 */
import { column } from '../column';
import type { ClassSet, StyleClass } from '../style';
import { textFactor } from '../textSizes';
import { CustomVariables } from '../variables';

const { border, brand, button } = CustomVariables;
/**
 * The keys become the ends of class names, Primary giving nativeFontAwesomeButtonPrimary, so
 * renaming one renames three classes.
 */
const colours = { Primary: brand.primary, Success: brand.success, Warning: brand.warning, Danger: brand.danger };

const common: StyleClass = {
  container: { borderRadius: border.radius },
  buttonView: { paddingVertical: button.paddingVertical, paddingHorizontal: button.paddingHorizontal },
  iconWrapper: { marginRight: 10 },
  icon: { fontSize: button.fontSizeIcon },
  label: { fontSize: button.fontSize },
};
/**
 * Keeps the padding and the icon's gap from the base, but not its radius or font sizes.
 */
const filled = (borderColor: string, backgroundColor: string, color: string): StyleClass => ({
  ...common,
  container: { borderColor, backgroundColor },
  icon: { color },
  label: { color },
});
/**
 * The column puts the icon above the caption, so the gap to its right is dropped.
 */
const tile: StyleClass = {
  ...common,
  container: { borderWidth: 0, borderRadius: 0, backgroundColor: 'transparent', paddingVertical: 5, paddingHorizontal: 0, height: 80 },
  buttonView: { flexDirection: 'column' },
  iconWrapper: { marginRight: 0 },
};
const transparent: StyleClass = { ...common, container: { borderColor: 'transparent', backgroundColor: 'transparent' } };
/**
 * Worked out once at load: a factor of 1 gives 45, a factor of 1.2 gives 54.
 */
const fontSize = 45 * textFactor(column.density, column.width, column.height);

/** Buttons of an icon and a caption in the colours of the design variables: plain, as tiles, and without a ground. */
export const iconButtons: ClassSet[] = [
  {
    nativeFontAwesomeButtonCommon: common,
    nativeFontAwesomeButtonSecondary: filled(brand.primary, 'transparent', brand.primary),
    nativeFontAwesomeButtonDashboardCommon: tile,
    nativeFontAwesomeButtonTransparentCommon: transparent,
    LandingCardSpace: { container: { marginRight: -60, marginBottom: -60 } },
  },
  ...Object.entries(colours).map(([name, color]) => ({
    [`nativeFontAwesomeButton${name}`]: filled(color, color, '#FFF'),
    [`nativeFontAwesomeButtonDashboard${name}`]: { ...tile, icon: { color, fontSize }, label: { color } },
    [`nativeFontAwesomeButtonTransparent${name}`]: { ...transparent, icon: { color }, label: { color } },
  })),
];
