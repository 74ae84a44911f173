import { randomUUID } from 'node:crypto';
import { Refusal, sentWith, type Page, type Reply, type Request } from '../../serve';
import { answerTo, suggestionsFor, type Visitor } from './answers';
import { mainMenu } from './topics';

// The assistant's own web service. It knows a visitor again by a cookie.

export const address = '/assistant/nmIQ/api/rest';

const visitors = new Map<string, Visitor>();
const most = { visitors: 5000, letters: 2000 };
const thinking = 350;

const json = (value: unknown, headers?: Record<string, string>): Reply => ({
  type: 'application/json',
  body: JSON.stringify(value),
  headers,
});

/** In which language somebody spoke to the assistant last; the agents ask it by the mobile number. */
const spoken = new Map<string, Visitor>();
export const languageSpokenBy = (mobile: string) => spoken.get(mobile)?.language;

function welcome({ query }: Request): Reply {
  const [language, , mobile = ''] = query.getAll('param');
  const { key, visitor } = begin(language);
  remember(spoken, mobile, visitor);
  return json({}, cookie(key));
}
function begin(language?: string) {
  const [key, visitor] = [randomUUID(), { language: language === 'ar' ? 'ar' : 'en', at: mainMenu } satisfies Visitor];
  remember(visitors, key, visitor);
  return { key, visitor };
}
const cookie = (key: string) => ({ 'set-cookie': `assistant=${key}; Path=${address}; HttpOnly; SameSite=Lax` });

function remember(all: Map<string, Visitor>, key: string, visitor: Visitor) {
  all.delete(key);
  all.set(key, visitor);
  if (all.size > most.visitors) all.delete(all.keys().next().value!);
}

/** Whoever comes without a session, or with one that is over, gets another. */
async function ask(text: unknown, { headers, origin }: Request): Promise<Reply> {
  if (typeof text !== 'string' || text.length > most.letters) throw new Refusal(400);
  const known = /(?:^|; )assistant=([\w-]+)/.exec(String(headers.cookie))?.[1] ?? '';
  const { key, visitor } = visitors.has(known) ? { key: known, visitor: visitors.get(known)! } : begin();
  await new Promise(thought => setTimeout(thought, thinking));
  return json({ response: answerTo(text, visitor, origin) }, cookie(key));
}
const questionIn = (request: Request): unknown => (request.method === 'GET' ? request.query.get('text') : sentWith(request).text);

export const pages: Record<string, Page> = {
  [`${address}/events/NEWUSER`]: welcome,
  [`${address}/ask`]: request => ask(questionIn(request), request),
  [`${address}/suggestions`]: ({ query }) => json(suggestionsFor(query.get('search') ?? '')),
};
