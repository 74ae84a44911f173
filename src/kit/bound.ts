import { startFlow } from '../runtime/flow';
import type { Domain } from '../runtime/objects';
import { clearFieldError } from '../runtime/screens/field';

/** The attributes of an object that hold a value of this kind. */
export type AttributeOf<Of, Value> = { [K in keyof Of & string]: [Of[K]] extends [Value] ? K : never }[keyof Of & string];

/** A field is bound to an attribute: it shows the value and writes it. */
export interface Bound<Of extends Domain, Value> {
  of: Of;
  at: AttributeOf<Of, Value>;
}

/** A choice is made: its change flow runs at once, after that of the field which the person was in. */
export function choose<Of extends Domain>(of: Of, at: keyof Of & string, value: unknown, onChange?: () => unknown) {
  if (of[at] === value) return;
  of[at] = value as Of[typeof at];
  clearFieldError(of, at);
  if (onChange) void startFlow(onChange);
}

// In a browser a click into a field would also press the row around it.
const stop = (event: { stopPropagation(): void }) => event.stopPropagation();
export const keepsTaps = { onClick: stop } as object;
