import type { CSSProperties, PropsWithChildren } from 'react';
import { StyleSheet, type StyleProp, type TextProps, type TextStyle, type ViewProps } from 'react-native';
import { ledByArrows } from './arrows';

// What only shows something needs nothing of what React Native's own elements carry for touches and measuring. They
// are the greater part of every screen, so the browser gets them bare, in the same classes.

/** The classes, and what no class holds. */
export const resolve = StyleSheet as unknown as (
  styles: StyleProp<TextStyle>,
  options: object,
) => [className: string, style?: CSSProperties];
const common = {
  backgroundColor: 'transparent',
  border: '0 solid black',
  boxSizing: 'border-box',
  listStyle: 'none',
  margin: 0,
  padding: 0,
  position: 'relative',
  textDecoration: 'none',
};
const { view$raw, text$raw, oneLine, manyLines } = StyleSheet.create({
  view$raw: {
    ...common,
    alignContent: 'flex-start',
    alignItems: 'stretch',
    display: 'flex',
    flexBasis: 'auto',
    flexDirection: 'column',
    flexShrink: 0,
    minHeight: 0,
    minWidth: 0,
    zIndex: 0,
  },
  text$raw: {
    ...common,
    color: 'black',
    display: 'inline',
    font: '14px System',
    textAlign: 'start',
    whiteSpace: 'pre-wrap',
    wordWrap: 'break-word',
  },
  oneLine: { maxWidth: '100%', overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap', wordWrap: 'normal' },
  manyLines: { display: '-webkit-box', maxWidth: '100%', overflow: 'clip', textOverflow: 'ellipsis', WebkitBoxOrient: 'vertical' },
} as Record<string, object>) as Record<string, TextStyle>;

/** A box before it wears anything. */
export const raw = view$raw;

type BoxProps = PropsWithChildren<Pick<ViewProps, 'role' | 'style' | 'accessible' | 'accessibilityLanguage'>>;
export function Box({ style, children, accessible: _onPhones, accessibilityLanguage: lang, ...rest }: BoxProps) {
  const [className, inline] = resolve([view$raw, style as TextStyle], {});
  return (
    <div {...rest} {...ledByArrows(rest.role)} lang={lang} className={className} style={inline}>
      {children}
    </div>
  );
}

type WordsProps = PropsWithChildren<
  Pick<TextProps, 'role' | 'style' | 'numberOfLines' | 'maxFontSizeMultiplier' | 'selectable' | 'accessibilityLanguage'>
>;
export function Words({
  style,
  numberOfLines: lines,
  maxFontSizeMultiplier: most,
  selectable: _onPhones,
  accessibilityLanguage: lang,
  children,
  ...rest
}: WordsProps) {
  const [className, inline] = resolve([text$raw, !!lines && cutTo(lines), style, !!most && heldBelow(most, style)], {});
  return (
    <div {...rest} lang={lang} className={className} style={inline}>
      {children}
    </div>
  );
}

const cutTo = (lines: number) => (lines === 1 ? oneLine : [manyLines, { WebkitLineClamp: lines } as TextStyle]);

/** Letters follow the browser's own font size; where there is little room they follow it only so far. */
function heldBelow(times: number, style: StyleProp<TextStyle>) {
  const { fontSize, lineHeight } = StyleSheet.flatten(style);
  const held = (size: unknown) => `min(${size}, ${parseFloat(String(size)) * 16 * times}px)`;
  return { fontSize: held(fontSize), ...(lineHeight && { lineHeight: held(lineHeight) }) } as object;
}
