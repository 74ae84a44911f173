import type { Choices } from '../runtime/objects/fields';
import { inside, type Domain } from '../runtime/objects/types';

/** The choices that an attribute's enumeration offers, in its order. */
export const choicesOf = (of: Domain, at: string) => (of[inside].schema.fields.get(at)?.choices ?? {}) as Choices;
