import type { Reply } from './serve';
import { ShortLived } from './shortLived';

/** An app that got no answer asks again under the same number: it gets the answer of the first time, and nothing is done twice. */
const answers = new ShortLived<Promise<Reply>>(5 * 60_000);

export const answered = (call: string) => answers.get(call);
/** Keeps an answer from the moment on at which the work on it begins. */
export const keepAnswer = (call: string, work: () => Reply | Promise<Reply>) => answers.set(call, (async () => work())());
