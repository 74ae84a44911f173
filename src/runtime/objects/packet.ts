import Big from 'big.js';
import { runInAction } from 'mobx';
import { remove, tell } from './commit';
import { isDomain, linkTo, make, put, schemaOf } from './objects';
import { inside, typeNamed, type Domain, type Link, type State, type Values } from './types';

/** How objects travel between the app and its server: by identity, and only what the other side doesn't have. */
export interface Packet {
  value: unknown;
  objects: PackedObject[];
  gone?: string[];
}
export type PackedObject = [id: string, type: string, attributes: Values];

interface Merging {
  /** When the server was asked: what was written since stays. */
  asked?: number;
  /** Whether queries shall find the objects that came. */
  store?: boolean;
  /** What a person is typing just now is left alone. */
  isTyping?: (object: Domain, key: string) => boolean;
}

/** The other side: which objects it knows and the values that it last had or gave. */
export class Peer {
  private known = new Map<string, WeakRef<Domain>>();
  private theirs = new WeakMap<Domain, Values>();
  /** What came stays as long as the session: the other side names it later by its id alone. */
  private readonly held = new Set<Domain>();

  /** On a server: which session an object belongs to. */
  constructor(private readonly owners?: WeakMap<Domain, Peer>) {}

  /** Objects that both sides had before they met: they stay the same ones. */
  meet(objects: Iterable<Domain>) {
    for (const object of objects) this.known.set(object[inside].id, new WeakRef(object));
  }

  /** A value with the objects in it, what these link to, and what hangs on them. */
  pack(value: unknown): Packet {
    const objects: PackedObject[] = [];
    const seen = new Set<Domain>();
    const add = (object: Domain) => {
      if (seen.has(object)) return;
      seen.add(object);
      const state = object[inside];
      const owner = this.owners?.get(object);
      if (owner && owner !== this) throw new Error(`${state.schema.name} ${state.id} has gone to another session: make it anew for each call`);
      this.owners?.set(object, this);
      const had = this.theirs.get(object);
      const changes: Values = {};
      for (const [key, field] of state.schema.fields) {
        if (field.local) continue;
        const links = field.to && ((state.values[key] ?? []) as Link[]);
        links?.forEach(link => add(link.to));
        if (!had || state.values[key] !== had[key]) changes[key] = links ? links.map(link => link.to[inside].id) : state.values[key] ?? null;
      }
      if (!had || Object.keys(changes).length) objects.push([state.id, state.schema.name, changes]);
      this.known.set(state.id, new WeakRef(object));
      this.theirs.set(object, { ...state.values });
      for (const [key, from] of state.linkedBy ?? []) for (const child of from.keys()) if (!child[inside].schema.fields.get(key)!.local) add(child);
    };
    const plain = deep(part => {
      if (!isDomain(part)) return;
      add(part);
      return { $: part[inside].id };
    });
    return { value: plain(value), objects };
  }

  /** Merges what came into the very instances that the screens hold. */
  unpack({ value, objects, gone = [] }: Packet, { asked = Infinity, store, isTyping }: Merging = {}): unknown {
    const find = (id: string) => this.known.get(id)?.deref();
    const came = objects.map(([id, type, attributes]) => {
      const object = find(id) ?? make(schemaOf(typeNamed(type)), id);
      this.known.set(id, new WeakRef(object));
      this.held.add(object);
      return { object, attributes };
    });
    const linkedAnew = new Set<unknown>();
    runInAction(() => {
      for (const { object, attributes } of came) {
        const state = object[inside];
        const theirs: Values = { ...this.theirs.get(object) };
        const committed: Values = { ...(state.committed ?? state.values) };
        const untouched = state.values === state.committed;
        for (const key in attributes) {
          if (!state.schema.fields.has(key)) continue;
          const mine = state.values[key];
          const their = decoded(state, key, attributes[key], find);
          if (state.schema.fields.get(key)!.to) {
            for (const { to } of [...((mine ?? []) as Link[]), ...((their ?? []) as Link[])]) linkedAnew.add(to).add(object);
          }
          theirs[key] = committed[key] = their;
          const writtenSince = (state.writtenAt?.get(key) ?? -1) >= asked;
          if (!writtenSince && !isTyping?.(object, key)) put(state, key, their);
        }
        this.theirs.set(object, theirs);
        const same = untouched || Object.keys(committed).every(key => committed[key] === state.values[key]);
        state.committed = same ? state.values : committed;
        if (store) state.schema.stored.add(object);
      }
    });
    const isKept = came.some(({ object }) => object[inside].schema.stored.has(object)); // the device writes down what it keeps
    if (linkedAnew.size || isKept) tell({ about: linkedAnew, links: true, asked });
    const left = gone.map(find).filter(object => object !== undefined);
    if (left.length) remove(...left);
    return deep(part => (isReference(part) ? { found: find(part.$) } : undefined), true)(value);
  }

  /** The other side has started again and knows nothing. */
  forgetAll() {
    this.theirs = new WeakMap();
  }

  /** The other side may not have got this packet: the next one brings its objects whole. */
  forget({ objects }: Packet) {
    for (const [id] of objects) {
      const object = this.known.get(id)?.deref();
      if (object) this.theirs.delete(object);
    }
  }
}

const isReference = (part: unknown): part is { $: string } => part !== null && typeof part === 'object' && '$' in part;

/** Walks through a plain value and puts something else in some places. */
function deep(replace: (part: unknown) => object | undefined, unwrap = false) {
  const walk = (part: unknown): unknown => {
    const other = replace(part);
    if (other) return unwrap ? (other as { found: unknown }).found : other;
    if (Array.isArray(part)) return part.map(walk);
    if (part !== null && typeof part === 'object' && Object.getPrototypeOf(part) === Object.prototype) {
      return Object.fromEntries(Object.entries(part).map(([key, value]) => [key, walk(value)]));
    }
    return part ?? undefined;
  };
  return walk;
}

/** An attribute as it came: links by the ids of their ends, decimals and moments as texts. */
export function decoded(state: State, key: string, value: unknown, find: (id: string) => Domain | undefined): unknown {
  const field = state.schema.fields.get(key)!;
  if (field.to) {
    const had = (state.values[key] ?? []) as Link[];
    const ends = ((value ?? []) as string[]).map(find).filter(end => end !== undefined);
    return ends.map(to => had.find(link => link.to === to) ?? linkTo(to));
  }
  if (value === null || value === undefined) return undefined;
  if (field.kind === 'decimal') return Big(value as string);
  if (field.kind === 'moment') return new Date(value as string);
  return value;
}
