import type { ReactNode } from 'react';
import type { Pair } from '../runtime/language';
import type { Domain } from '../runtime/objects';
import type { Bound } from './bound';
import { PickedBox } from './PickedBox';

export interface DateProps<Of extends Domain> extends Bound<Of, string | undefined> {
  label: Pair;
  labelHidden?: boolean;
  /** The first and the last that may be chosen. */
  min?: string;
  max?: string;
  changed?: () => unknown;
  look?: string;
}

/** A calendar day, 'yyyy-MM-dd'. */
export const DateBox = <Of extends Domain>(props: DateProps<Of>): ReactNode => <PickedBox mode="date" {...props} />;
/** A time of day, 'HH:mm'. */
export const TimeBox = <Of extends Domain>(props: DateProps<Of>): ReactNode => <PickedBox mode="time" {...props} />;
