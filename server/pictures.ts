/*
 * Takes uploaded pictures and serves them again under a random name. The upload's method and
 * authorisation are checked before the form is read, then keepOne() judges each file by itself, so
 * one refused file does not spoil the rest. The pictures stay in memory until the process ends.
 */
import { randomUUID } from 'node:crypto';
import { json, type Feature, type Reply, type Request } from './serve';

/** The picture upload service: features hand out its address and the authorisation that it asks for. */
export const address = '/pictures';
/**
 * Made anew at each start, so one handed out before a restart gets 401.
 */
export const authorisation = `Bearer ${randomUUID()}`;

const largest = 20_000_000;
const beginnings = { 'image/jpeg': 'ffd8ff', 'image/png': '89504e470d0a1a0a', 'image/webp': '52494646', 'image/gif': '47494638' };
const kept = new Map<string, { type: string; body: Buffer }>();

async function keep({ method, headers, body }: Request): Promise<Reply> {
  if (method !== 'POST') return json({}, 405);
  if (headers.authorization !== authorisation) return json({}, 401);
  // Response does the parsing of the form; it needs the sender's content type for the boundary
  // between the parts.
  const form = await new Response(new Uint8Array(body), { headers: { 'content-type': String(headers['content-type']) } }).formData();
  const files = form.getAll('') as unknown as File[];
  return json(await Promise.all(files.map(keepOne)));
}
async function keepOne(file: File) {
  const content = Buffer.from(await file.arrayBuffer());
  // Eight bytes make 16 hex digits, as long as the longest beginning.
  const start = content.toString('hex', 0, 8);
  const type = Object.entries(beginnings).find(([, beginning]) => start.startsWith(beginning))?.[0];
  if (!type || content.length > largest) return { Success: false, OriginalFileName: file.name, PhysicalFileName: '' };
  const PhysicalFileName = `${randomUUID()}.${type.slice('image/'.length)}`;
  kept.set(PhysicalFileName, { type, body: content });
  return { Success: true, OriginalFileName: file.name, PhysicalFileName };
}

export const pages: Feature['pages'] = {
  [address]: keep,
  [`${address}/*`]: ({ path }) => kept.get(path.slice(address.length + 1)) ?? json({}, 404),
};
