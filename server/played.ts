import { readFile } from 'node:fs/promises';
import type { Reply, Request } from './serve';

/** A film or a sound. Phones ask for it part by part, and play none that comes otherwise. */
export async function played(file: string, type: string, { headers }: Request): Promise<Reply> {
  const whole = await readFile(file);
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(String(headers.range)) ?? [];
  const [start, end] = [Number(from), Math.min(Number(to || Infinity), whole.length - 1)];
  if (!from || start > end) return { type, body: whole, headers: { 'accept-ranges': 'bytes' } };
  return { type, status: 206, body: whole.subarray(start, end + 1), headers: { 'content-range': `bytes ${start}-${end}/${whole.length}` } };
}
