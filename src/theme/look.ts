import { Platform, StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';
import { log } from '../runtime/log';
import { AppTheme } from './appTheme';
import { made, merge, type Settings, type Style, type StyleClass } from './style';

type Boxes =
  | 'container'
  | 'buttonView'
  | 'iconWrapper'
  | 'bar'
  | 'fill'
  | 'indicator'
  | 'itemContainer'
  | 'selectedItemContainer'
  | 'menuWrapper';
type Texts =
  | 'text'
  | 'caption'
  | 'label'
  | 'input'
  | 'inputDisabled'
  | 'inputFocused'
  | 'inputError'
  | 'value'
  | 'valueFocused'
  | 'item'
  | 'selectedItem'
  | 'validationMessage'
  | 'icon'
  | 'header'
  | 'selectedIcon'
  | 'selectedLabel'
  | 'buttonText';
/** What a widget wears: plain styles for its parts, and the settings that it reads itself. */
export type Look = { readonly [part in Boxes]?: ViewStyle } & { readonly [part in Texts]?: TextStyle } & {
  readonly image?: ImageStyle;
  readonly settings: Settings;
};

// Each weight of the typeface is a family of its own. While one loads, a browser shows the system's.
const weights: Record<string, string> = { '500': '600SemiBold', '600': '600SemiBold', '700': '700Bold', bold: '700Bold' };
const family = (weight: Style['fontWeight']) => `Cairo_${weights[weight!] ?? '400Regular'}${Platform.OS === 'web' ? ', System' : ''}`;

/** In a browser letters follow the size that the person has set there; phones see to it themselves. */
const letters = (size: number) => (Platform.OS === 'web' ? `${size / 16}rem` : size) as number;

function worn({ fontWeight, fontSize, lineHeight, ...style }: Style): TextStyle {
  if (fontWeight) Object.assign(style, { fontFamily: family(fontWeight) });
  // A line height that one class sets for small letters would cut the large ones of another.
  const fits = lineHeight && lineHeight > (fontSize ?? 0);
  if (fontSize)
    Object.assign(style, {
      fontSize: letters(fontSize),
      lineHeight: letters(fits ? lineHeight : Math.round(fontSize * (fontSize < 20 ? 1.5 : 1.4))),
    });
  else if (lineHeight) Object.assign(style, { lineHeight: letters(lineHeight) });
  return style;
}

const settingNames = new Set([
  'size',
  'numberOfLines',
  'placeholderTextColor',
  'trackColorOn',
  'thumbColorOn',
  'rippleColor',
  'resizeMode',
  'useUniformDesign',
]);

/** Takes a class apart into styles that React Native draws and settings that the widget reads. A part is made when it is first worn. */
export function dressed(look: StyleClass): Look {
  const settings: Record<string, unknown> = {};
  const parts = { settings };
  for (const part in look) {
    const style: Record<string, unknown> = {};
    for (const [property, value] of Object.entries(look[part]!)) (settingNames.has(property) ? settings : style)[property] = value;
    const wear = () => {
      const { made } = StyleSheet.create({ made: worn(style) });
      Object.defineProperty(parts, part, { value: made, enumerable: true });
      return made;
    };
    Object.defineProperty(parts, part, { get: wear, enumerable: true, configurable: true });
  }
  return parts as Look;
}

const strangers = new Set<string>();
function named(name: string): StyleClass {
  if (!name) return {};
  const known = AppTheme[name];
  if (!known && __DEV__ && !strangers.has(name)) {
    strangers.add(name);
    log.warning(`No style class is called ${name}`);
  }
  return known ? made(known) : {};
}

const looks = new Map<string, Look>();
/** The look that a list of class names gives, a later one winning. Each list is merged once. */
export function look(classes: string): Look {
  let known = looks.get(classes);
  if (!known) looks.set(classes, (known = dressed(merge(...classes.split(' ').map(named)))));
  return known;
}
