import { createHash } from 'node:crypto';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Reply } from './serve';

const [packBrotli, packGzip] = [promisify(brotliCompress), promisify(gzip)];
const shrinks = /^text\/|ttf|json|javascript|svg|wasm|icon/;
/** What never changes is packed once, and well; a very long text less so, because whoever asks first waits for it. */
const lastingQuality = ({ length }: Reply['body']) => (length < 1_000_000 ? 10 : 9);
const packed = new Map<string, Promise<Buffer>>();

/** A phone on a slow line gets a text in a third of its size. */
export async function compressed(reply: Reply, accepted = ''): Promise<Reply> {
  const { body, type = 'text/html', headers } = reply;
  const way = ['br', 'gzip'].find(way => accepted.includes(way));
  if (!way || body.length < 1000 || !shrinks.test(type)) return reply;
  const isLasting = !!headers?.['cache-control']?.includes('immutable');
  const pack = () =>
    way === 'gzip'
      ? packGzip(body)
      : packBrotli(body, { params: { [constants.BROTLI_PARAM_QUALITY]: isLasting ? lastingQuality(body) : 4 } });
  const key = way + createHash('sha1').update(body).digest('hex');
  if (isLasting && !packed.has(key)) packed.set(key, pack());
  return { ...reply, body: await (packed.get(key) ?? pack()), headers: { ...headers, 'content-encoding': way, vary: 'accept-encoding' } };
}
