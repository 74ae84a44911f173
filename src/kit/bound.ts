import type { Domain } from '../runtime/objects';

/** The attributes of an object that hold a value of this kind. */
export type AttributeOf<Of, Value> = { [K in keyof Of & string]: [Of[K]] extends [Value] ? K : never }[keyof Of & string];

/** A field is bound to an attribute: it shows the value and writes it. */
export interface Bound<Of extends Domain, Value> {
  of: Of;
  at: AttributeOf<Of, Value>;
}

// In a browser a click into a field would also press the row around it.
const stop = (event: { stopPropagation(): void }) => event.stopPropagation();
export const keepsTaps = { onClick: stop } as object;
