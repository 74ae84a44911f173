import type { Domain } from '../src/runtime/objects';
import type { AnswerOf, GivenTo, ServerAction } from '../src/runtime/objects/actions';
import type { Session } from './sessions';

/** Where the app is opened when it isn't this server that brings it, as while it is developed; no other site gets an answer. */
export const appOrigin = process.env.APP_ORIGIN;

/** A request that makes no sense; whoever sent it learns no more than that. */
export class HttpError extends Error {
  constructor(readonly status: number) {
    super();
  }
}

/** What a server action does: an answer, nothing, or a failure, which it throws. */
type Action = (parameters: any, session: Session) => unknown;

export interface Request {
  path: string;
  query: URLSearchParams;
  /** The fields of a sent form. */
  form: URLSearchParams;
  method: string;
  headers: Record<string, string | string[] | undefined>;
  body: Buffer;
  /** Where this server is reached. */
  origin: string;
  /** It comes from the computer on which the server runs. */
  isLocal: boolean;
}
export interface Reply {
  body: string | Buffer;
  type?: string;
  status?: number;
  headers?: Record<string, string>;
}
/** A reply that a program reads. */
export const json = (value: unknown, status = 200): Reply => ({ status, type: 'application/json', body: JSON.stringify(value) });
/** The app sends a few thousand values at once; what is large are its photos, each a single text. */
const mostValues = 200_000;
/** Looked for before anything is read: millions of tiny values would hold everybody up. */
function hasTooMany(body: Buffer) {
  let values = 0;
  for (const sign of [',', '[', '{'])
    for (let at = body.indexOf(sign); at >= 0; at = body.indexOf(sign, at + 1)) if (++values > mostValues) return true;
  return false;
}
/** The JSON object that came with a request. */
export function parseJsonBody({ body }: Request): any {
  if (hasTooMany(body)) throw new HttpError(413);
  try {
    const sent = JSON.parse(body.toString());
    if (sent && typeof sent === 'object') return sent;
  } catch {
    // It is refused below.
  }
  throw new HttpError(400);
}

/** A small outside page; a text is HTML. */
export type Page = (request: Request) => string | Reply | Promise<string | Reply>;

/** A page with other people's codes and mails is for whoever tries the app on this computer. */
export const onThisComputer =
  (page: Page): Page =>
  request => {
    if (!request.isLocal) throw new HttpError(403);
    return page(request);
  };

/** What one feature of the app finds on its server. */
export interface Feature {
  actions?: Record<string, Action>;
  /** By path; one that ends in * serves all paths that begin so. */
  pages?: Record<string, Page>;
  /** The named settings of the app. */
  settings?: Record<string, string>;
  /** Settings that the app needs but never keeps on the device. */
  secrets?: Record<string, string>;
  /** Objects that a full synchronisation brings to the device. */
  synchronised?: (session: Session) => Domain[];
}

/** A text inside HTML. */
export const escaped = (text: string) =>
  text.replace(/[&<>"']/g, sign => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' })[sign]!);

type Answers<Model> = {
  [Name in keyof Model as Model[Name] extends ServerAction ? Name : never]?: (
    given: GivenTo<Model[Name]>,
    session: Session,
  ) => AnswerOf<Model[Name]> | undefined | void | Promise<AnswerOf<Model[Name]> | undefined | void>;
};
/** Answers the actions that a model declares. What doesn't fit the declaration never reaches the answer. */
export const answers = <Model extends object>(model: Model, answers: Answers<Model>): Record<string, Action> =>
  Object.fromEntries(
    Object.entries(answers as Record<string, Action>).map(([name, answer]) => {
      const { actionName, takes } = model[name as keyof Model] as ServerAction;
      return [
        actionName,
        (given, session) => {
          if (!takes(given)) {
            console.error(`Refused: ${actionName} doesn't take this`);
            throw new HttpError(400);
          }
          return answer(given, session);
        },
      ];
    }),
  );
