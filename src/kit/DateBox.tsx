import type { ReactNode } from 'react';
import type { Domain } from '../runtime/objects';
import type { DateProps } from './DateProps';
import { PickedBox } from './PickedBox';

/** A calendar day, 'yyyy-MM-dd'. */
export const DateBox = <Of extends Domain>(props: DateProps<Of>): ReactNode => <PickedBox mode="date" {...props} />;
/** A time of day, 'HH:mm'. */
export const TimeBox = <Of extends Domain>(props: DateProps<Of>): ReactNode => <PickedBox mode="time" {...props} />;
