import Big from 'big.js';
import type { Field } from './fields';
import { internals, type Domain, type Link, type Values } from './types';

/** What people write is shorter; keys and files are secrets and may be longer. */
const longest = 20_000;
const plain: { [kind: string]: string } = { text: 'string', number: 'number', flag: 'boolean' };

/** Whether a value is what its declaration says. For a link, the value is the list of its far ends. */
export function fits({ kind, to, start, secret, choices }: Field, value: unknown): boolean {
  if (value === undefined) return true;
  if (to) {
    const type = to() as unknown as new () => object;
    return Array.isArray(value) && (kind === 'some' || value.length < 2) && value.every(end => end instanceof type);
  }
  if (kind === 'decimal') return value instanceof Big && Math.abs(value.e) < 40;
  if (kind === 'moment') return value instanceof Date && !isNaN(value.getTime());
  if (typeof value !== (plain[kind] ?? typeof (start ?? ''))) return false;
  if (typeof value === 'number') return Number.isFinite(value);
  if (typeof value !== 'string') return true;
  if (choices) return value === '' || Object.hasOwn(choices, value);
  if (kind === 'day') return value === '' || isDay(value);
  return secret || value.length <= longest;
}

/** A 30 February is none. */
const isDay = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text) && !isNaN(Date.parse(text)) && new Date(text).toISOString().startsWith(text);

export const endsOf = (links: unknown) => ((links ?? []) as Link[]).map(({ to }) => to);
/** Which of the values aren't what the object's type declares. */
export const misfitsIn = ({ [internals]: { schema } }: Domain, values: Values) =>
  Object.keys(values).filter(key => {
    const field = schema.fields.get(key)!;
    return !fits(field, field.to ? endsOf(values[key]) : values[key]);
  });
