/*
 * Draws an icon in the browser as a single svg element, taking the same props as the phone's
 * Glyph; size, colour, mirroring and spoken label all sit on that one element.
 */
import { StyleSheet } from 'react-native';
import { say, type Pair } from '../runtime/language';
import type { Drawn } from './Glyph';
import { resolve } from './plain.web';

/** One element of the browser's own for each icon: there are dozens on a screen. */
export const Glyph = ({ inside, size, color, filled, mirrored, label }: Drawn) => (
  <svg
    viewBox="0 0 24 24"
    width={size}
    height={size}
    fill={filled ? 'currentColor' : 'none'}
    stroke="currentColor"
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
    color={color}
    className={resolve([styles.kept, mirrored && styles.mirrored], {})[0]}
    {...spoken(label)}
    dangerouslySetInnerHTML={{ __html: inside }}
  />
);
/**
 * Glyph reads this only when it draws, so it may stand below. Without flexShrink 0 a narrow row
 * would squeeze the icon.
 */
const styles = StyleSheet.create({ kept: { flexShrink: 0 }, mirrored: { transform: [{ scaleX: -1 }] } });
const spoken = (label?: Pair | string) =>
  label ? { role: 'img', 'aria-label': typeof label === 'string' ? label : say(label) } : { 'aria-hidden': true };
