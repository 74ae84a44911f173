import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Feature, Reply, Request } from '../serve';

/** Shows the pages of a request one after another, with a line to each in both languages. */
const film = join(import.meta.dirname, 'howToApply.mp4');

/** Phones ask for a film part by part, and show none that comes otherwise. */
async function inParts({ headers }: Request): Promise<Reply> {
  const whole = await readFile(film);
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(String(headers.range)) ?? [];
  const [start, end] = [Number(from), Math.min(Number(to || Infinity), whole.length - 1)];
  const type = 'video/mp4';
  if (!from || start > end) return { type, body: whole, headers: { 'accept-ranges': 'bytes' } };
  return { type, status: 206, body: whole.subarray(start, end + 1), headers: { 'content-range': `bytes ${start}-${end}/${whole.length}` } };
}

/** The housing fee has a portal of its own; here it is this server. */
export const settings = { 'Housing_Fee.Portal_URL': '' };
export const pages: Feature['pages'] = { '/assets/video/howtoapply.mp4': inParts };
