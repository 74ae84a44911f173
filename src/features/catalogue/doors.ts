import type { Pair } from '../../runtime/language';
import type { Hide, QZservicesList } from './model';

/** A service, by its number in the catalogue, or a page of the app, by its id in the search. */
interface Door {
  /** Under which the search shows a page; a service is called as the catalogue calls it. */
  name?: Pair;
  /** What else people call it, in both languages. */
  words?: string;
  /** A service of the catalogue is handed its entry and the page from which it was opened. */
  open?: (entry?: QZservicesList, page?: Hide) => unknown;
}
/** What a feature opens for the catalogue and the search. Three letters stand for all ids that begin so. */
export type Doors = Readonly<Record<string, Door>>;

const doors = new Map<string, Door['open']>();
/** Told at the start of what all features announce. */
export function knowDoors(announced: readonly Doors[]) {
  for (const [id, { open }] of announced.flatMap(own => Object.entries(own))) if (open) doors.set(id, open);
}

/** What opens the service or page of this id, or of its group; a service without a door of its own has the request form. */
export const doorTo = (id = '') => doors.get(id) ?? doors.get(id.slice(0, 3));
