import type { Field, Links } from './fields';
import { fits } from './fits';

// What the app asks of its server is declared once, beside the types that it speaks of:
//
//   export const ACT_GetOTP_REST = serverAction('UserManagement.ACT_GetOTP_REST', { ForgotPassword: text }, flag);
//
// The app calls it, the server answers it, and both are held to the same words.

type MayLack<Takes> = { [Key in keyof Takes]: undefined extends Takes[Key] ? Key : never }[keyof Takes];
type Value<Kind> = Kind extends Links<infer Item> ? readonly Item[] : Kind;
type Given<Takes> = { [Key in Exclude<keyof Takes, MayLack<Takes>>]: Value<Takes[Key]> } & { [Key in MayLack<Takes>]?: Value<Takes[Key]> };
type Answer<Gives> = Gives extends Links<infer Item> ? Item[] : Exclude<Gives, undefined>;

export interface ServerAction<Takes extends object = any, Gives = any> {
  /** It has three outcomes: an answer, nothing, or a failure, which is thrown. */
  (...given: keyof Takes extends never ? [] : [Given<Takes>]): Promise<Answer<Gives> | undefined>;
  readonly actionName: string;
  /** Whether what came in is what the action takes. */
  readonly takes: (given: unknown) => given is Given<Takes>;
}
export type GivenTo<Action> = Action extends ServerAction<infer Takes, any> ? Given<Takes> : never;
export type AnswerOf<Action> = Action extends ServerAction<any, infer Gives> ? Answer<Gives> : never;

type Way = (name: string, given: object) => Promise<unknown>;
let way: Way;
/** How the app reaches its server. */
export const setTransport = (chosen: Way) => void (way = chosen);

export function serverAction<Takes extends object = {}, Gives = undefined>(
  actionName: string,
  takes = {} as Takes,
  _gives?: Gives,
): ServerAction<Takes, Gives> {
  const fields = takes as Record<string, Field>;
  const action = (given: object = {}) => way(actionName, given);
  return Object.assign(action, {
    actionName,
    takes: (given: unknown) =>
      isPlain(given) &&
      Object.entries(given).every(
        ([key, value]) => Object.hasOwn(fields, key) && fits(fields[key]!, fields[key]!.kind === 'one' && value ? [value] : value),
      ),
  }) as unknown as ServerAction<Takes, Gives>;
}

const isPlain = (given: unknown): given is object => given !== null && typeof given === 'object' && !Array.isArray(given);
