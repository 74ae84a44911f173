import { percentOfHeight } from '../../theme/column';

/** A map fills what its container gives it. Where that has no height of its own, a page can still be scrolled past it. */
export const room = { width: '100%', flexGrow: 1, flexShrink: 1, height: percentOfHeight(55) } as const;
