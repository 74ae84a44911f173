import type { Reply } from './serve';
import { ShortLived } from './shortLived';

/** An app that got no answer asks again under the same number: it gets the answer of the first time, and nothing is done twice. */
const answers = new ShortLived<Map<string, Promise<Reply>>>(5 * 60_000);
/** An app repeats one of its last calls. */
const most = 100;

export const answered = (app: string, call: string) => answers.get(app)?.get(call);
/** Keeps an answer from the moment on at which the work on it begins. */
export function keepAnswer(app: string, call: string, work: () => Reply | Promise<Reply>) {
  const answer = (async () => work())();
  const own = answers.set(app, answers.get(app) ?? new Map()).set(call, answer);
  if (own.size > most) own.delete(own.keys().next().value!);
  return answer;
}
