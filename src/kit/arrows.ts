/*
 * Gives a radiogroup or a tablist a key handler that moves focus among its members; the handler
 * itself chooses nothing.
 */
import type { KeyboardEvent } from 'react';
import { say } from '../runtime/language';

const members: Record<string, string> = { radiogroup: 'radio', tablist: 'tab' };

/** In a browser the arrows lead from one choice of a group to the next. */
export const ledByArrows = (role?: string) => (role && role in members ? { onKeyDown: step } : undefined);

function step(event: KeyboardEvent) {
  const { key, currentTarget: group } = event;
  // Right leads forward in English and back in Arabic, as the reading goes.
  const [forward, back] = say([
    ['ArrowRight', 'ArrowLeft'],
    ['ArrowLeft', 'ArrowRight'],
  ]);
  const by = [back, 'ArrowUp'].includes(key) ? -1 : [forward, 'ArrowDown'].includes(key) ? 1 : 0;
  if (!by) return;
  event.preventDefault();
  const choices = [...group.querySelectorAll<HTMLElement>(`[role=${members[group.getAttribute('role')!]}]`)];
  // Past either end the index finds nothing and focus stays; with no member focused, -1 + 1 leads
  // to the first.
  choices[choices.indexOf(document.activeElement as HTMLElement) + by]?.focus();
}
