import { ResponseError, withTimeout } from '../server/connection';

/** Fetches a file, which lasts as long as the page. */
export const fetchFile = (from: string, headers: Record<string, string>, _type: string): Promise<string> =>
  withTimeout(async signal => {
    const response = await fetch(from, { headers, signal });
    if (!response.ok) throw new ResponseError('A file', response.status);
    return URL.createObjectURL(await response.blob());
  });

/** A browser has no other app to open it in. */
export const openFile = async (_address: string, _type: string) => false;
