import { inTime } from '../runtime/server/connection';

/** Sends one web request and gives the answer's body, whatever its status. */
export async function CallRestService(url: string, method: string, headers = '{}', body?: string) {
  let parsed: Record<string, string>;
  try {
    parsed = JSON.parse(headers);
  } catch (error) {
    throw new Error(`Headers are not valid JSON because: ${(error as Error).message}`);
  }
  return inTime(async signal => (await fetch(url, { method, headers: parsed, body: body || undefined, signal })).text());
}
