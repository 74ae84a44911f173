import { runInAction } from 'mobx';
import { allSchemas, put } from './objects';
import { Domain, internals, type Link, type State, type Type } from './types';

/** What the screens are told: objects that were committed or deleted, or that a server answer linked anew. */
export interface News {
  about: ReadonlySet<unknown>;
  links?: boolean;
  /** When the server was asked for what it brought. */
  asked?: number;
}
export const listeners = new Set<(news: News) => void>();
export const tell = (news: News) => listeners.forEach(listen => listen(news));

/** Runs the data sources again that take or list these objects, or that are these flows. */
export const refresh = (...what: unknown[]) => tell({ about: new Set(what) });

/** Makes the present values the committed ones: queries find them, and they survive a restart of the app. */
export function commit(...objects: Domain[]) {
  for (const { [internals]: state } of objects) {
    state.committed = state.values;
    state.schema.stored.add(state.self);
  }
  refresh(...objects);
}

/** Goes back to what was last committed or delivered; an object that never was stays as it is. */
export function rollback(...objects: Domain[]) {
  runInAction(() => {
    for (const { [internals]: state } of objects) {
      const { committed, isRemoved } = state;
      if (!committed || isRemoved) continue;
      for (const key of state.schema.fields.keys()) {
        if (state.values[key] !== committed[key]) put(state, key, committed[key]);
      }
      state.values = committed;
    }
  });
}

export function remove(...objects: Domain[]) {
  const near = new Set<unknown>(objects);
  runInAction(() => {
    for (const { [internals]: state } of objects) {
      state.schema.stored.delete(state.self);
      state.isRemoved = true;
      for (const [key, field] of state.schema.fields) {
        if (!field.to || !state.values[key]) continue;
        for (const { to } of state.values[key] as Link[]) near.add(to);
        put(state, key, undefined);
      }
      for (const [key, from] of state.linkedBy ?? []) {
        for (const { [internals]: child } of Array.from(from.keys())) {
          put(
            child,
            key,
            (child.values[key] as Link[]).filter(link => link.to !== state.self),
          );
        }
      }
    }
  });
  refresh(...near);
}

/** Stored objects of a type, looked up by their committed values. */
export function stored<T extends Domain>(type: Type<T>, where: (object: T) => unknown = () => true): T[] {
  const found: T[] = [];
  for (const schema of allSchemas()) {
    if (!(schema.proto instanceof (type as unknown as typeof Domain))) continue;
    for (const object of schema.stored) if (where(asCommitted(object[internals]) as T)) found.push(object as T);
  }
  return found;
}
/** An object as it was last committed, whatever a person has typed since. */
function asCommitted(state: State): Domain {
  if (state.values === state.committed) return state.self;
  const before = { ...state, values: state.committed, atoms: undefined };
  return Object.create(state.schema.proto, { [internals]: { value: before } });
}
export const allStored = () => Array.from(allSchemas()).flatMap(schema => [...schema.stored]);
export const forgetStored = () => {
  for (const { stored } of allSchemas()) stored.clear();
};
