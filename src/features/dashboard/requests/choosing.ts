/*
 * Builds the functions that choose which requests a dashboard shows. Each sets one Show flag,
 * clears the others, and opens the request screen if its own count or flag says there is something
 * to see.
 */
import { open } from '../../../runtime';
import type { Dashboard } from '../model';

/**
 * A state missing here would keep its flag when another is chosen.
 */
const states = ['ShowAll', 'ShowInProgress', 'ShowCompleted', 'showCancelled', 'ShowPaymentPending'] as const;

/** Chooses a state, and shows what is in it if there is anything. */
const choosing = (chosen: (typeof states)[number], hasAny: (dashboard: Dashboard) => boolean) => (dashboard: Dashboard) => {
  // This comes before the check, so the choice changes even when no screen opens.
  for (const state of states) dashboard[state] = state === chosen;
  if (hasAny(dashboard)) open('Main.Notification_QZ247_New', dashboard, ['Varno 24/7 Request Status', 'Varno 24/7 Request Status']);
};

export const NF_ShowAllRequest = choosing('ShowAll', ({ TotalRequests }) => TotalRequests > 0);
export const NF_ShowInProgress = choosing('ShowInProgress', ({ InprogressRequest }) => InprogressRequest > 0);
export const NF_showCompleted = choosing('ShowCompleted', ({ ClosedCount }) => ClosedCount > 0);
export const NF_ShowCancelled = choosing('showCancelled', ({ CanceledCount }) => CanceledCount > 0);
export const NF_ShowPaymentPending = choosing('ShowPaymentPending', ({ isNewBookings }) => isNewBookings);
