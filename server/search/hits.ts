import * as features from '../../src/start/features';
import { services } from '../catalogue/services';
import { lookUpIn, type Searched } from './matching';
import { everydayWords, sectionWords } from './words';

/** A service of the catalogue, by its number. */
interface ServiceHit extends Searched {
  service: string;
}
/** A page of the app, which the app opens by its id, and the feature to which it belongs. */
interface PageHit extends Searched {
  id: string;
  app: string;
}

const doors = Object.entries<features.Feature>(features).flatMap(([app, { doors = {} }]) =>
  Object.entries(doors).map(([id, door]) => ({ id, app, ...door })),
);
const opens = new Map(doors.map(({ id, open }) => [id, open]));
/** What a group of ids stands for, the search knows by its first. */
const firstOf = (id: string) => id.padEnd(6, '001');

/** All pages that the features announce. */
export const pages = doors.flatMap(({ id, app, name, words }): PageHit[] => (name ? [{ id: firstOf(id), app, name, words }] : []));

/** Offers of neighbours and volunteers are for those who leaf through the catalogue. */
const leftOut = '12';
const offered = services
  .filter(({ isOffered, category }) => isOffered && category !== leftOut)
  .map(({ number, name, category }) => ({ service: number, name, words: `${number} ${everydayWords[number] ?? ''}`, category }));

export const hits: readonly (ServiceHit | PageHit)[] = [...pages, ...offered];
const lookUp = lookUpIn(hits);
const lookUpSections = lookUpIn(offered.map(hit => ({ hit, name: ['', ''], words: sectionWords[hit.category] })));
const openedBy = (hit: ServiceHit | PageHit) =>
  'service' in hit ? opens.get(hit.service) : (opens.get(hit.id) ?? opens.get(hit.id.slice(0, 3)));

/** All that the city has for somebody's words, the best first. Of a service and a page that are the same, one is enough. */
export function find(words: string) {
  const found = lookUp(words);
  const shown = new Set<unknown>();
  return (found.length ? found : lookUpSections(words).map(({ hit }) => hit)).filter(hit => {
    const open = openedBy(hit);
    const isNew = !open || !shown.has(open);
    shown.add(open);
    return isNew;
  });
}
