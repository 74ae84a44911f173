import { tick } from './clock';
import { log } from './log';
import { leaveField } from './screens/field';
import { message, questions } from './screens/messages';
import { isOutdated, offerRenewal } from './screens/renewal';

/** Flows that a person started and that still run, by the moment at which they began. */
const running = new Set<number>();
export const newestFlow = () => Math.max(0, ...running);

/** Starts a flow for a tap, a link from outside or a timer. What it doesn't catch is told once. */
export async function startFlow(flow: () => unknown): Promise<void> {
  const left = leaveField();
  if (!questions.length) await left; // what the field's own flow asks can be answered
  await runFlow(flow);
}
/** The same for what belongs to a field that a person just left. */
export async function runFlow(flow: () => unknown): Promise<void> {
  const begun = tick();
  running.add(begun);
  try {
    await flow();
  } catch (error) {
    reportError(error);
  } finally {
    running.delete(begun);
  }
}

/** The flow's session has ended: whoever waits for it has nothing more to do, and nobody needs to be told. */
export class SessionEnded extends Error {}

export function reportError(error: unknown, ...what: string[]) {
  if (error instanceof SessionEnded) return;
  log.error(...what, error);
  void (isOutdated(error) ? offerRenewal() : ACT_showNotificationErrorOccured());
}
let notification: Promise<void> | undefined;
/** Several failures of one moment are one message; it returns when the person has read it. */
export const ACT_showNotificationErrorOccured = () =>
  (notification ??= message(
    ['Service unavailable.Please try again after some time.', 'الخدمة غير متوفرة. الرجاء المحاولة مرة أخرى بعد مرور بعض الوقت.'],
    'error',
  ).finally(() => (notification = undefined)));
