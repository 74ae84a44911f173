import type { CSSProperties, KeyboardEvent, PropsWithChildren } from 'react';
import { StyleSheet, type StyleProp, type TextProps, type TextStyle, type ViewProps } from 'react-native';
import { language } from '../runtime/language';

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
  const keys = told.role && told.role in members ? { onKeyDown: step } : undefined;
  return <div {...told} {...keys} className={className} style={inline}>{children}</div>;
}

/** The arrows lead from one choice of a group to the next. */
const members: Record<string, string> = { radiogroup: 'radio', tablist: 'tab' };
function step(event: KeyboardEvent) {
  const { key, currentTarget: group } = event;
  const [forward, back] = language.code === 'ar' ? ['ArrowLeft', 'ArrowRight'] : ['ArrowRight', 'ArrowLeft'];
  const by = [back, 'ArrowUp'].includes(key) ? -1 : [forward, 'ArrowDown'].includes(key) ? 1 : 0;
  if (!by) return;
  event.preventDefault();
  const choices = [...group.querySelectorAll<HTMLElement>(`[role=${members[group.getAttribute('role')!]}]`)];
  choices[choices.indexOf(document.activeElement as HTMLElement) + by]?.focus();
}

export function Words({ style, numberOfLines = 0, children, ...told }: PropsWithChildren<Pick<TextProps, 'role' | 'style' | 'numberOfLines'>>) {
  const cut = numberOfLines > 1 ? [manyLines, { WebkitLineClamp: numberOfLines } as TextStyle] : numberOfLines === 1 && oneLine;
  const [className, inline] = resolve([text$raw, cut, style], {});
  return <div {...told} className={className} style={inline}>{children}</div>;
}
