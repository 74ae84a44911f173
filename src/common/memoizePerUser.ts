import { session } from '../runtime';

/** Asks the server once for each person who uses the app, and again where no answer came. */
export function memoizePerUser<Answer>(ask: () => Promise<Answer>): () => Promise<Answer> {
  let known: { by: unknown; answer: Promise<Answer> } | undefined;
  return () => {
    if (known?.by !== session.user) known = undefined;
    const asking = (known ??= { by: session.user, answer: ask() });
    const forget = () => void (known === asking && (known = undefined));
    asking.answer.then(answer => answer === undefined && forget(), forget);
    return asking.answer;
  };
}
