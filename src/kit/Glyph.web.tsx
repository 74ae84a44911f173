import { say, type Pair } from '../runtime/language';
import type { Drawn } from './Glyph';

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
    style={{ color, flexShrink: 0, transform: mirrored ? 'scaleX(-1)' : undefined }}
    {...spoken(label)}
    dangerouslySetInnerHTML={{ __html: inside }}
  />
);
const spoken = (label?: Pair | string) => (label ? { role: 'img', 'aria-label': typeof label === 'string' ? label : say(label) } : { 'aria-hidden': true });
