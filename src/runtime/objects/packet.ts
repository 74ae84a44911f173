import { runInAction } from 'mobx';
import { remove, tell } from './commit';
import { reachableObjects } from './reachableObjects';
import { endsOf, misfitsIn } from './fits';
import { merge, type Merging } from './merge';
import { createWithId, schemaOf } from './objects';
import { internals, typeNamed, type Domain, type Values } from './types';
import { decoded, encoded, fromPlain, toPlain, type Find } from './written';

/** How objects travel between the app and its server: by identity, and only what the other side doesn't have. */
export interface Packet {
  value: unknown;
  objects: PackedObject[];
  gone?: string[];
  /** An answer has got lost: what it brought has to come again. */
  missed?: boolean;
  /** Later packets have higher numbers. */
  no: number;
}
/** The changes alone go to a side that has the object. */
export type PackedObject = [id: string, type: string, attributes: Values, changes?: true];

interface Receiving extends Merging {
  /** Whether queries shall find the objects that came. */
  store?: boolean;
  /** What comes from an app is another's word: whatever doesn't fit is refused before anything has changed. */
  strictly?: boolean;
}

/** An id stays in memory for longer than its object; those that are made here are far shorter. */
const longestId = 200;

/** The other side has named an object that isn't held here any more: it has to bring it whole. */
export class Missing extends Error {}

/** The other side: which objects it knows, and the values that it has of them. */
export class Peer {
  /** Held by those who use them alone. */
  private readonly known = new Map<string, WeakRef<Domain>>();
  private sweptAt = 1000;
  private theirs = new WeakMap<Domain, Values>();
  private hasMissed = false;
  private lastNo = 0;
  /** The packet that brought each attribute. */
  private broughtBy = new WeakMap<Domain, Map<string, number>>();

  /** On a server: which session an object belongs to. */
  constructor(private readonly owners?: WeakMap<Domain, Peer>) {}

  /** Objects that both sides had before they met: they stay the same ones. */
  addShared(objects: Iterable<Domain>) {
    for (const object of objects) this.know(object);
  }
  private readonly find: Find = id => this.known.get(id)?.deref();
  private readonly need: Find = id => {
    const found = this.find(id);
    if (!found) throw new Missing(id);
    return found;
  };
  private know(object: Domain) {
    const { id } = object[internals];
    if (this.find(id) === object) return;
    this.known.set(id, new WeakRef(object));
    if (this.known.size < this.sweptAt) return;
    for (const [other, held] of this.known) if (!held.deref()) this.known.delete(other);
    this.sweptAt = 2 * this.known.size + 1000;
  }

  /**
   * A value with the objects that belong to it; of those that the other side has, only the changes. An app gives back
   * what no screen and no flow holds, so a server says which objects are surely still there.
   */
  pack(value: unknown, there?: ReadonlySet<Domain>): Packet {
    const objects = [...reachableObjects(value)].flatMap(object => this.packed(object, before => !there || there.has(before)));
    const gone = [...(there ?? [])].filter(object => object[internals].isRemoved).map(object => object[internals].id);
    const missed = this.hasMissed;
    this.hasMissed = false;
    this.lastNo = Math.max(this.lastNo + 1, Date.now());
    return { value: toPlain(value), objects, no: this.lastNo, ...(gone.length && { gone }), ...(missed && { missed }) };
  }
  private packed(object: Domain, isThere: (before: Domain) => boolean): PackedObject[] {
    const { schema, id, values } = object[internals];
    const owner = this.owners?.get(object);
    if (owner && owner !== this) throw new Error(`${schema.name} ${id} has gone to another session: make it anew for each call`);
    this.owners?.set(object, this);
    const before = this.find(id) ?? object; // a server makes the same object anew for each call
    this.know(object);

    const had = isThere(before) ? this.theirs.get(before) : undefined;
    this.theirs.set(object, { ...values });
    const attributes: Values = {};
    for (const [key, { local, to }] of schema.fields) {
      if (!local && (!had || values[key] !== had[key])) attributes[key] = encoded(values[key], !!to);
    }
    if (!had) return [[id, schema.name, attributes]];
    return Object.keys(attributes).length ? [[id, schema.name, attributes, true]] : [];
  }

  /** Merges what came into the very instances that the screens hold. */
  unpack({ value, objects, gone = [], missed, no }: Packet, { store, strictly, ...merging }: Receiving = {}): unknown {
    if (strictly && objects.some(([id]) => String(id).length > longestId)) throw new Error('No app makes ids that long');
    if (missed) this.forgetAll();
    const find = strictly ? this.need : this.find;
    const received = objects.flatMap(([id, type, attributes, changes]) => {
      const object = changes ? find(id) : (this.find(id) ?? createWithId(schemaOf(typeNamed(type)), String(id)));
      if (!object) {
        this.hasMissed = true; // given back meanwhile, or the answer that brings it is late
        return [];
      }
      this.know(object);
      return [{ object, attributes, changes }];
    });
    const read = received.map(({ object, attributes, changes }) => ({
      object,
      changes,
      values: decoded(object, this.newIn(no, object, attributes), find),
    }));
    if (strictly) read.forEach(refuseMisfits);
    const answer = fromPlain(value, find);

    const linkedAnew = new Set<unknown>();
    runInAction(() => {
      for (const { object, changes, values } of read) {
        for (const end of endsThatChange(object, values)) linkedAnew.add(end).add(object);
        merge(object, values, merging);
        this.remember(no, object, values);
        const had = this.theirs.get(object);
        if (had || !changes) this.theirs.set(object, { ...had, ...values });
        if (store) object[internals].schema.stored.add(object);
      }
    });
    const isKept = read.some(({ object }) => object[internals].schema.stored.has(object)); // the device writes down what it keeps
    if (linkedAnew.size || isKept) tell({ about: linkedAnew, links: true, asked: merging.asked });
    const left = gone.map(this.find).filter(object => object !== undefined);
    if (left.length) remove(...left);
    return answer;
  }

  /** Packets can overtake each other: what a later one has brought stays. */
  private newIn(no: number, object: Domain, attributes: Values): Values {
    const broughtBy = this.broughtBy.get(object);
    return broughtBy ? Object.fromEntries(Object.entries(attributes).filter(([key]) => !(broughtBy.get(key)! > no))) : attributes;
  }
  private remember(no: number, object: Domain, values: Values) {
    const broughtBy = this.broughtBy.get(object) ?? new Map<string, number>();
    for (const key in values) broughtBy.set(key, no);
    this.broughtBy.set(object, broughtBy);
  }

  /** The other side has started again: it counts anew, maybe by another clock. */
  beginAnew() {
    this.forgetAll();
    this.broughtBy = new WeakMap();
  }
  /** Their ids would outlive the objects: whatever the other side names from now on, it has to bring whole. */
  releaseIds() {
    this.known.clear();
  }
  /** The other side knows nothing any more. */
  forgetAll() {
    this.theirs = new WeakMap();
  }

  /** No answer has come: whether the other side got the packet is open, and what it has changed is lost, also in objects that the packet didn't bring. */
  markAnswerLost() {
    this.hasMissed = true;
    this.forgetAll();
  }
}

function refuseMisfits({ object, values }: { object: Domain; values: Values }) {
  const [misfit] = misfitsIn(object, values);
  if (misfit) throw new Error(`${object[internals].schema.name}.${misfit} doesn't fit its declaration`);
}

/** The far ends of links that come or go. */
function endsThatChange({ [internals]: { schema, values: before } }: Domain, values: Values) {
  return Object.keys(values)
    .filter(key => schema.fields.get(key)!.to)
    .flatMap(key => {
      const [had, has] = [endsOf(before[key]), endsOf(values[key])];
      return had.length === has.length && had.every((end, i) => end === has[i]) ? [] : [...had, ...has];
    });
}
