/*
 * Posts analytics and monitoring records as JSON to addresses that the server's settings or the
 * caller supply. Both go through send(), which waits for a session, posts, and renews a forgotten
 * session once before it posts again. Any other refusal rejects, so callers have to deal with the
 * failure.
 */
import { asSession, fullAddress, tokenNow, withTimeout } from '../server/connection';
import { setting } from '../server/session';
import { replaceSession, withinSession } from '../server/sessionChange';
import { sessionForgotten } from '../server/statuses';

/** The app's first screens are there before its session is: their records wait for it. */
const send = (address: string, record: object) =>
  withinSession(async () => {
    // Read before the post, so replaceSession() is told which session the record was sent in, even
    // if it changes meanwhile.
    const token = tokenNow();
    let status = await post(address, record);
    if (status === sessionForgotten) {
      await replaceSession(token);
      // post() builds its headers anew, so this attempt carries the new token. A second refusal
      // falls through to the error below.
      status = await post(address, record);
    }
    if (status >= 400) throw new Error(`The record was refused: ${status}`);
  });
async function post(address: string, record: object) {
  const headers = { 'content-type': 'application/json', ...asSession(address) };
  const request = { method: 'POST', headers, body: JSON.stringify(record) };
  return (await withTimeout(signal => fetch(fullAddress(address), { ...request, signal }))).status;
}

/** The mobile analytics service. */
export const analytics = {
  screen: (name: string) => send(setting('CommonModule.ANALYTICS_URL'), { screen: name, class: name }),
  event: (name: string, parameters: Record<string, string>) => send(setting('CommonModule.ANALYTICS_URL'), { event: name, ...parameters }),
};

/** The monitoring agent, started by hand with what the server tells. */
export const monitoring = {
  start(beaconUrl?: string, applicationId?: string) {
    if (!beaconUrl || !applicationId) throw new Error('The monitoring agent needs a beacon address and an application id');
    return {
      report: (user: string | undefined, action: string, values: Record<string, string | undefined>) =>
        send(beaconUrl, { applicationId, user, action, values }),
    };
  },
};
