import { asSession, fullAddress, inTime } from '../server/connection';
import { setting } from '../server/session';

async function send(address: string, record: object) {
  const headers = { 'content-type': 'application/json', ...asSession(address) };
  const response = await inTime(signal => fetch(fullAddress(address), { method: 'POST', headers, body: JSON.stringify(record), signal }));
  if (!response.ok) throw new Error(`The record was refused: ${response.status}`);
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
