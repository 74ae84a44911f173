import type { TextStyle } from 'react-native';

/** No border but a line below. */
export const bottomLine = (borderColor: string) => ({ borderWidth: 0, borderBottomWidth: 1, borderColor, borderRadius: 0 }) as const;

/** What a widget reads from its class besides its looks. */
export interface Settings {
  size?: number;
  numberOfLines?: number;
  placeholderTextColor?: string;
  trackColorOn?: string;
  thumbColorOn?: string;
  rippleColor?: string;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
  useUniformDesign?: boolean;
}

export type Style = TextStyle & Settings & { tintColor?: string };
/** A named look: a style for each part of a widget. */
export type StyleClass = { readonly [part: string]: Style };
/** Looks by the names of their classes; a key holds one name or several, with blanks between them. The app starts sooner when a look is made only as it is first worn. */
export type ClassSet = { readonly [names: string]: StyleClass | (() => StyleClass) };
export const made = (look: ClassSet[string]) => (typeof look === 'function' ? look() : look);

export const box = (container: Style): StyleClass => ({ container });
export const words = (text: Style): StyleClass => ({ text });
export const picture = (width: Style['width'], height: Style['height'] = width, more?: Style): StyleClass => ({
  image: { width, height, resizeMode: 'contain', ...more },
});

/** Classes that dress one part of a widget alone. */
const dressing = (part: string) => (styles: { readonly [names: string]: Style }) => {
  const set: Record<string, StyleClass> = {};
  for (const names in styles) set[names] = { [part]: styles[names]! };
  return set;
};
export const containers = dressing('container'),
  texts = dressing('text'),
  images = dressing('image');

/** The same look for every number in the names' table: `sized({ mt2: 2, mt4: 4 }, top => box({ marginTop: top }))`. */
export function sized<Value>(names: Record<string, Value>, look: (value: Value) => StyleClass): ClassSet {
  return Object.fromEntries(Object.entries(names).map(([name, value]) => [name, () => look(value)]));
}

export const merge = (...looks: readonly StyleClass[]): StyleClass => {
  const merged: Record<string, Style> = {};
  for (const look of looks) for (const part in look) merged[part] = { ...merged[part], ...look[part] };
  return merged;
};

const opposite: Record<string, string> = {
  left: 'right',
  right: 'left',
  Left: 'Right',
  Right: 'Left',
  'flex-start': 'flex-end',
  'flex-end': 'flex-start',
};
const mirroredStyle = (style: Style): Style =>
  Object.fromEntries(
    Object.entries(style).map(([property, value]) => [
      property.replace(/Left|Right|^left$|^right$/, side => opposite[side]!),
      /^(textAlign|alignSelf)$/.test(property) ? (opposite[value as string] ?? value) : value,
    ]),
  );
/** The Arabic twin of a look: left and right change places. */
export const mirrored = (look: StyleClass): StyleClass =>
  Object.fromEntries(Object.entries(look).map(([part, style]) => [part, mirroredStyle(style)]));
