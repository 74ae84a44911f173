import { MemoryBudget, sumOf } from './memoryBudget';
import type { Reply } from './serve';
import { ExpiringMap, markOf } from './expiringMap';

/** An app that got no answer asks again under the same number: it gets the answer of the first time, and nothing is done twice. */
const answers = new ExpiringMap<Map<string, { answer: Promise<Reply>; size: number }>>(5 * 60_000);
/** An app repeats one of its last calls. */
const most = 100;
const budget = new MemoryBudget(200_000_000, () => answers.all().map(own => ({ size: sumOf(own.values()), forget: () => own.clear() })));

export const answered = (app: string, call: string) => answers.get(app)?.get(markOf(call))?.answer;
/** Keeps an answer from the moment on at which the work on it begins. */
export function keepAnswer(app: string, call: string, work: () => Reply | Promise<Reply>) {
  const kept = { answer: (async () => work())(), size: 0 };
  const own = answers.set(app, answers.get(app) ?? new Map()).set(markOf(call), kept);
  if (own.size > most) own.delete(own.keys().next().value!);
  kept.answer.then(
    ({ body }) => budget.add((kept.size = body.length)),
    () => {}, // whoever has asked is told
  );
  return kept.answer;
}
