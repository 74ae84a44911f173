import { say, type Pair } from '../runtime/language';

/** A picture with a label has a spoken name; without one it only decorates, and screen readers pass it by. */
export const imageLabel = (label?: Pair | string) =>
  label
    ? ({ role: 'img', accessible: true, 'aria-label': typeof label === 'string' ? label : say(label) } as const)
    : { 'aria-hidden': true };
