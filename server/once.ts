import type { Reply } from './serve';

// An app that got no answer asks again under the same number: it gets the answer of the first time, and nothing is done twice.

const given = new Map<string, { reply: Promise<Reply>; until: number }>();
const keptFor = 5 * 60_000;

export const answered = (call: string) => given.get(call)?.reply;

/** Keeps an answer from the moment on at which the work on it begins. */
export function keepAnswer(call: string, work: () => Reply | Promise<Reply>) {
  for (const [old, { until }] of given) {
    if (until > Date.now()) break;
    given.delete(old);
  }
  const reply = (async () => work())();
  given.set(call, { reply, until: Date.now() + keptFor });
  return reply;
}
