import { runInAction } from 'mobx';
import { misfitsIn } from './fits';
import { allSchemas, createWithId, put, schemaOf } from './objects';
import type { PackedObject } from './packet';
import { internals, typeNamed, type Domain, type Values } from './types';
import { decoded, encoded } from './written';

/** The stored objects as they may be written to the device: committed values, no secrets. */
export function forDevice(): PackedObject[] {
  const objects: PackedObject[] = [];
  for (const schema of allSchemas()) {
    for (const {
      [internals]: { id, committed, values },
    } of schema.stored) {
      const kept: Values = {};
      for (const [key, field] of schema.fields) {
        const value = (committed ?? values)[key];
        if (field.secret || field.local || value === undefined) continue;
        kept[key] = encoded(value, !!field.to);
      }
      objects.push([id, schema.name, kept]);
    }
  }
  return objects;
}

const here = new Map<string, WeakRef<Domain>>();

/** Brings back what forDevice() wrote; links to what wasn't stored are gone. */
export function restore(objects: PackedObject[]): Domain[] {
  const find = (id: string) => here.get(id)?.deref();
  const found = objects.map(([id, type]) => createWithId(schemaOf(typeNamed(type)), id));
  for (const object of found) here.set(object[internals].id, new WeakRef(object));
  runInAction(() => {
    objects.forEach(([, , attributes], i) => {
      const object = found[i]!;
      const state = object[internals];
      const values = decoded(object, attributes, find);
      const misfits = misfitsIn(object, values); // another version of the app may have written them
      for (const key in values) if (!misfits.includes(key)) put(state, key, values[key]);
      state.committed = state.values;
      state.schema.stored.add(state.self);
    });
  });
  return found;
}
