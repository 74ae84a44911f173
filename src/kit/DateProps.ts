import type { Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import type { Bound } from './bound';

export interface DateProps<Of extends Domain> extends Bound<Of, string | undefined> {
  label: Pair;
  labelHidden?: boolean;
  /** The first and the last that may be chosen. */
  min?: string;
  max?: string;
  onChange?: () => unknown;
  look?: string;
}
