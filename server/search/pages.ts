import * as features from '../../src/start/features';
import type { Searched } from './matching';

/** A page of the app that the search knows: the app opens it by its id. */
export interface PageHit extends Searched {
  id: string;
  /** The feature to which it belongs. */
  app: string;
}

const announced = Object.entries<features.Feature>(features).flatMap(([app, { doors = {} }]) =>
  Object.entries(doors).map(([id, door]) => ({ id, app, ...door })),
);
const wordsFor = (id: string) =>
  announced
    .filter(other => other.id === id)
    .map(({ words = '' }) => words)
    .join(' ');

/** All that the features announce; of a group of ids the search knows the first. */
export const pageHits = announced.flatMap(({ id, app, name }): PageHit[] =>
  name ? [{ id: id.padEnd(6, '001'), app, name, words: wordsFor(id) }] : [],
);
