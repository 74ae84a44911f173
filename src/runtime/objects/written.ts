import Big from 'big.js';
import { isDomain, linkTo } from './objects';
import { internals, type Domain, type Link, type State, type Values } from './types';

// How values are written on their way to the other side, or to the device.

export type Find = (id: string) => Domain | undefined;

/** The attributes of an object as they came; those that only another version of the app has are left out. */
export function decoded({ [internals]: state }: Domain, attributes: Values, find: Find): Values {
  const values: Values = {};
  for (const key in attributes) {
    const field = state.schema.fields.get(key);
    if (field && !field.local) values[key] = valueOf(state, key, attributes[key], find);
  }
  return values;
}
/** Links come by the ids of their ends, decimals and moments as texts. */
function valueOf({ schema, values }: State, key: string, value: unknown, find: Find): unknown {
  const { to, kind } = schema.fields.get(key)!;
  if (to) {
    const had = new Map(((values[key] ?? []) as Link[]).map(link => [link.to, link]));
    const ends = ((value ?? []) as string[]).map(find).filter(end => end !== undefined);
    return ends.map(end => had.get(end) ?? linkTo(end));
  }
  if (value === null || value === undefined) return undefined;
  if (kind === 'decimal') return Big(value as string);
  if (kind === 'moment') return new Date(value as string);
  return value;
}
/** Links are told by their far ends. */
export const encoded = (value: unknown, isLink: boolean) =>
  isLink ? ((value ?? []) as Link[]).map(link => link.to[internals].id) : (value ?? null);

/** A plain value on its way: references stand for its objects, and decimals and moments are told from texts. */
export const toPlain = (value: unknown) =>
  replaced(value, part => {
    if (isDomain(part)) return { by: { $: part[internals].id } };
    if (part instanceof Big) return { by: { $decimal: part } };
    if (part instanceof Date) return { by: { $moment: part } };
    return undefined;
  });
export const fromPlain = (value: unknown, find: Find) =>
  replaced(value, part => {
    if ('$' in part) return { by: find(part.$ as string) };
    if ('$decimal' in part) return { by: Big(part.$decimal as string) };
    if ('$moment' in part) return { by: new Date(part.$moment as string) };
    return undefined;
  });

/** Walks through a plain value and puts something else in some places. */
function replaced(value: unknown, replace: (part: object) => { by: unknown } | undefined): unknown {
  if (value === null || typeof value !== 'object') return value ?? undefined;
  const other = replace(value);
  if (other) return other.by;
  if (Array.isArray(value)) return value.map(inner => replaced(inner, replace));
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, replaced(inner, replace)]));
}
