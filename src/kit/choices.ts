import type { Choices } from '../runtime/objects/fields';
import { internals, type Domain } from '../runtime/objects/types';

/** The choices that an attribute's enumeration offers, in its order. */
export const choicesOf = (of: Domain, at: string) => (of[internals].schema.fields.get(at)?.choices ?? {}) as Choices;
