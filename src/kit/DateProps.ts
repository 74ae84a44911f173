import type { Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import { settle } from '../runtime/screens/field';
import type { Bound } from './bound';

export interface Picked<Of extends Domain> extends Bound<Of, string | undefined> {
  label: Pair;
  /** Where the object keeps it in another way: what it is, and what writes it. */
  value?: string;
  write?: (picked: string) => void;
}
export interface DateProps<Of extends Domain> extends Picked<Of> {
  labelHidden?: boolean;
  /** The first and the last that may be chosen. */
  min?: string;
  max?: string;
  changed?: () => unknown;
  look?: string;
}

/** What the field shows, and what takes another choice. */
export const picking = <Of extends Domain>({
  of,
  at,
  value = of[at] as string | undefined,
  write = picked => void (of[at] = (picked || undefined) as Of[typeof at]),
}: Picked<Of>) => ({
  value,
  write(picked: string) {
    write(picked);
    settle(of, at);
  },
});
