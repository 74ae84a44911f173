import { secretSetting, setting } from '../runtime';
import { fullAddress, withTimeout } from '../runtime/server/connection';
import { MF_API_ENCODED_TOKEN } from './model';

/** The headers of a call to one of the gateway's services, whose key is in a setting. */
export const gatewayHeaders = (key: string) => JSON.stringify({ 'Content-Type': 'application/json', 'x-Gateway-APIKey': setting(key) });

/** The headers of a call that the server makes for the app: the gateway takes them in this form alone. */
const passedOn = (name: string, value = '') => `{\n"Content-Type":"application/json",\n"${name}":${JSON.stringify(value)}}`;
export const headersWithKey = async (key: string) => passedOn('x-Gateway-APIKey', await secretSetting(key));
export const headersWithToken = async () => passedOn('Authorization', await MF_API_ENCODED_TOKEN());

/** Sends one web request and gives the answer's body, whatever its status. */
export async function CallRestService(url: string, method: string, headers = '{}', body?: string) {
  let parsed: Record<string, string>;
  try {
    parsed = JSON.parse(headers);
  } catch (error) {
    throw new Error(`Headers are not valid JSON because: ${(error as Error).message}`);
  }
  return withTimeout(async signal => (await fetch(fullAddress(url), { method, headers: parsed, body: body || undefined, signal })).text());
}

/** The rows that a service tells, which stand in its answer by themselves or under a name. An error page holds none, which isn't to say that there are none. */
export async function rowsFrom<Row>(url: string, headers: string, name?: string): Promise<Row[]> {
  const answer = JSON.parse(await CallRestService(url, 'GET', headers));
  const rows = name ? answer[name] : answer;
  if (!Array.isArray(rows)) throw new Error(`The answer holds no ${name ?? 'rows'}`);
  return rows;
}
