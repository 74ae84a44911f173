import type { Pair } from '../../src/runtime/language';
import { officialName } from '../identityRegister';
import { personNamed } from '../people';

// The land register.

interface Owner {
  name: Pair;
  /** Firms have none. */
  person?: string;
}
function resident(name: string): Owner {
  const person = personNamed(name)!;
  return { name: officialName(person), person: person.id };
}

const owners = new Map<number, Owner>([
  [2101830, resident('sultan.almarri')],
  [4662365, resident('sultan.almarri')],
  [3460123, { name: ['Creek Homes', 'مساكن الخور'] }],
  [3740162, { name: ['Blue Dhow Trading', 'المحمل الأزرق للتجارة'] }],
  [2661932, { name: ['Blue Dhow Homes', 'مساكن المحمل الأزرق'] }],
]);

/** Who owns the plot with this number, as far as the city's samples say. */
export const ownerOfPlot = (plot: number) => owners.get(plot);
export const plotsOwnedBy = (person: string | undefined) =>
  [...owners].filter(([, owner]) => person && owner.person === person).map(([plot]) => plot);
