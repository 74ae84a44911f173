import { setting } from '../runtime';
import { fullAddress, inTime } from '../runtime/server/connection';

/** The headers of a call to one of the gateway's services, whose key is in a setting. */
export const gatewayHeaders = (key: string) => JSON.stringify({ 'Content-Type': 'application/json', 'x-Gateway-APIKey': setting(key) });

/** Sends one web request and gives the answer's body, whatever its status. */
export async function CallRestService(url: string, method: string, headers = '{}', body?: string) {
  let parsed: Record<string, string>;
  try {
    parsed = JSON.parse(headers);
  } catch (error) {
    throw new Error(`Headers are not valid JSON because: ${(error as Error).message}`);
  }
  return inTime(async signal => (await fetch(fullAddress(url), { method, headers: parsed, body: body || undefined, signal })).text());
}
