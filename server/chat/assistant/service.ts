import { randomUUID } from 'node:crypto';
import { HttpError, json, parseJsonBody, type Page, type Reply, type Request } from '../../serve';
import { answerTo, suggestionsFor, type Visitor } from './answers';
import { mainMenu } from './topics';

// The assistant's own web service. It knows a visitor again by a cookie.

export const address = '/assistant/nmIQ/api/rest';

const visitors = new Map<string, Visitor>();
const most = { visitors: 5000, letters: 2000 };
const thinking = 350;

const welcome = ({ query }: Request): Reply => ({ ...json({}), headers: cookie(begin(query.get('param')).key) });

/** The key begins with the language: whoever was forgotten, because many others came, is still answered in theirs. */
function begin(asked?: string | null) {
  const language = asked === 'ar' ? 'ar' : 'en';
  const [key, visitor] = [`${language}-${randomUUID()}`, { language, at: mainMenu } satisfies Visitor];
  visitors.set(key, visitor);
  if (visitors.size > most.visitors) visitors.delete(visitors.keys().next().value!);
  return { key, visitor };
}
const cookie = (key: string) => ({ 'set-cookie': `assistant=${key}; Path=${address}; HttpOnly; SameSite=Lax` });

/** Whoever comes without a session, or with one that is over, gets another. */
async function ask(text: unknown, { headers, origin }: Request): Promise<Reply> {
  if (typeof text !== 'string' || text.length > most.letters) throw new HttpError(400);
  const known = /(?:^|; )assistant=([\w-]+)/.exec(String(headers.cookie))?.[1] ?? '';
  const { key, visitor } = visitors.has(known) ? { key: known, visitor: visitors.get(known)! } : begin(known.split('-')[0]);
  await new Promise(thought => setTimeout(thought, thinking));
  return { ...json({ response: answerTo(text, visitor, origin) }), headers: cookie(key) };
}
const questionIn = (request: Request): unknown => (request.method === 'GET' ? request.query.get('text') : parseJsonBody(request).text);

export const pages: Record<string, Page> = {
  [`${address}/events/NEWUSER`]: welcome,
  [`${address}/ask`]: request => ask(questionIn(request), request),
  [`${address}/suggestions`]: ({ query }) => json(suggestionsFor(query.get('search') ?? '')),
};
