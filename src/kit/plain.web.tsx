import type { CSSProperties, PropsWithChildren } from 'react';
import { StyleSheet, type StyleProp, type TextProps, type TextStyle, type ViewProps } from 'react-native';

// What only shows something needs nothing of what React Native's own elements carry for touches and measuring. They
// are the greater part of every screen, so the browser gets them bare, in the same classes.

const resolve = StyleSheet as unknown as (styles: StyleProp<TextStyle>, options: object) => [className: string, style?: CSSProperties];
const common = { backgroundColor: 'transparent', border: '0 solid black', boxSizing: 'border-box', listStyle: 'none', margin: 0, padding: 0, position: 'relative', textDecoration: 'none' };
const { view$raw, text$raw, oneLine, manyLines } = StyleSheet.create({
  view$raw: { ...common, alignContent: 'flex-start', alignItems: 'stretch', display: 'flex', flexBasis: 'auto', flexDirection: 'column', flexShrink: 0, minHeight: 0, minWidth: 0, zIndex: 0 },
  text$raw: { ...common, color: 'black', display: 'inline', font: '14px System', textAlign: 'start', whiteSpace: 'pre-wrap', wordWrap: 'break-word' },
  oneLine: { maxWidth: '100%', overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap', wordWrap: 'normal' },
  manyLines: { display: '-webkit-box', maxWidth: '100%', overflow: 'clip', textOverflow: 'ellipsis', WebkitBoxOrient: 'vertical' },
} as Record<string, object>) as Record<string, TextStyle>;

export function Box({ style, children, ...told }: PropsWithChildren<Pick<ViewProps, 'role' | 'style'>>) {
  const [className, inline] = resolve([view$raw, style as TextStyle], {});
  return <div {...told} className={className} style={inline}>{children}</div>;
}

export function Words({ style, numberOfLines = 0, children, ...told }: PropsWithChildren<Pick<TextProps, 'role' | 'style' | 'numberOfLines'>>) {
  const cut = numberOfLines > 1 ? [manyLines, { WebkitLineClamp: numberOfLines } as TextStyle] : numberOfLines === 1 && oneLine;
  const [className, inline] = resolve([text$raw, cut, style], {});
  return <div {...told} className={className} style={inline}>{children}</div>;
}
