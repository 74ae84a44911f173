import { idOf } from '../accounts/residents';
import { requestsOf } from '../requests/tickets';
import { belongings } from '../sessions';
import type { Affairs } from './records';

/** What people who have been with the city for a while use often. */
const favourites: Record<string, string[] | undefined> = { [idOf('maryam.alhashimi')]: ['115', '120', '187', '102', '137'] };

export const affairsOf = belongings(({ person }): Affairs => ({
  requests: requestsOf(person?.id),
  favourites: favourites[person?.id ?? '']?.slice() ?? [],
}));
