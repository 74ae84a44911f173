import { requestsOf } from '../requests/tickets';
import { belongings } from '../sessions';
import type { Affairs } from './records';
import { samples } from './samples';

export const affairsOf = belongings(({ person }): Affairs => ({
  requests: requestsOf(person?.id),
  bookings: [],
  favourites: [],
  ...samples[person?.id ?? '']?.(),
}));
