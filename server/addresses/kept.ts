import { idOf } from '../accounts/residents';
import { belongings, holderOf } from '../sessions';

/** A place that somebody has opened or keeps, by its class and its id: what it is called is asked each time. */
export interface Known {
  featureClass: string;
  id: string;
  /** In kilometres, from where the person was. */
  distance?: string;
}
const isSame = (one: Known) => (other: Known) => one.featureClass === other.featureClass && one.id === other.id;

/** Keeps so many, the newest first, and lets the oldest go; the same place again isn't another one. */
class Kept {
  constructor(
    private readonly most: number,
    private places: Known[],
  ) {}
  get all(): readonly Known[] {
    return this.places;
  }
  get isFull() {
    return this.places.length >= this.most;
  }
  has = (place: Known) => this.places.some(isSame(place));
  add(place: Known) {
    this.remove(place);
    this.places = [place, ...this.places].slice(0, this.most);
  }
  remove(place: Known) {
    this.places = this.places.filter(other => !isSame(place)(other));
  }
}

/** A class, an id and a distance. */
const sample = (places: string): Known[] =>
  places.split(', ').map(place => {
    const [featureClass = '', id = '', distance] = place.split(' ');
    return { featureClass, id, distance };
  });
const samples: Record<string, { opened: string; favourites: string } | undefined> = {
  [idOf('tariq.mansoor')]: { opened: '1 5149345285 9.8, 2 place-41 1.3, 6 250 2.1', favourites: '2 place-41, 3 place-4, 1 4405644872' },
  [idOf('yousef.karam')]: { opened: '2 place-44 2.8, 1 3788340884 3.0', favourites: '2 place-41, 3 place-4, 6 142' },
  [idOf('sultan.almarri')]: { opened: '5 4662365 18.1', favourites: '5 4662365, 5 2101830' },
};
const keep = (what: 'opened' | 'favourites', most: number) =>
  belongings(({ person }) => {
    const own = samples[person?.id ?? '']?.[what];
    return new Kept(most, own ? sample(own) : []);
  }, holderOf);
export const openedBy = keep('opened', 10);
export const favouritesOf = keep('favourites', 100);
