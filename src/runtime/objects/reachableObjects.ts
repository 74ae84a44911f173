import { isDomain } from './objects';
import { internals, type Domain, type Link } from './types';

/** The objects in a plain value, what these link to, and what hangs on them, as far as it may leave this side. */
export function reachableObjects(value: unknown): Set<Domain> {
  const found = new Set<Domain>();
  collect(value, found);
  for (const {
    [internals]: { schema, values, linkedBy },
  } of found) {
    // goes on through those that it adds
    for (const [key, field] of schema.fields) {
      if (field.to && !field.local) for (const { to } of (values[key] ?? []) as Link[]) found.add(to);
    }
    for (const [key, from] of linkedBy ?? []) {
      for (const child of from.keys()) if (!child[internals].schema.fields.get(key)!.local) found.add(child);
    }
  }
  return found;
}
function collect(part: unknown, found: Set<Domain>) {
  if (isDomain(part)) found.add(part);
  else if (part !== null && typeof part === 'object') for (const inner of Object.values(part)) collect(inner, found);
}
