import type { Domain } from '../src/runtime/objects';
import type { Session } from './sessions';

/** What a server action does: an answer, nothing, or a failure, which it throws. */
export type Action = (parameters: any, session: Session) => unknown;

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
}
export interface Reply {
  body: string | Buffer;
  type?: string;
  status?: number;
  headers?: Record<string, string>;
}
/** A small outside page; a text is HTML. */
export type Page = (request: Request) => string | Reply | Promise<string | Reply>;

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

/** Declares the server actions of a feature. */
export const serve = <Actions extends Record<string, Action>>(actions: Actions): Record<string, Action> => actions;

/** A text inside HTML. */
export const escaped = (text: string) =>
  text.replace(/[&<>"']/g, sign => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' })[sign]!);
