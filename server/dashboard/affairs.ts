import { belongings } from '../sessions';
import type { Affairs } from './records';
import { samples } from './samples';

export const affairsOf = belongings(({ person }): Affairs => samples[person?.name ?? '']?.() ?? { requests: [], instalments: [], bookings: [], tickets: [], favourites: [] });
