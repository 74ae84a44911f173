import { runInAction } from 'mobx';
import { allSchemas, make, put, schemaOf } from './objects';
import { decoded, type PackedObject } from './packet';
import { inside, typeNamed, type Domain, type Link, type Values } from './types';

/** The stored objects as they may be written to the device: committed values, no secrets. */
export function forDevice(): PackedObject[] {
  const objects: PackedObject[] = [];
  for (const schema of allSchemas()) {
    for (const { [inside]: { id, committed, values } } of schema.stored) {
      const kept: Values = {};
      for (const [key, field] of schema.fields) {
        const value = (committed ?? values)[key];
        if (field.secret || field.local || value === undefined) continue;
        kept[key] = field.to ? (value as Link[]).map(link => link.to[inside].id) : value;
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
  const found = objects.map(([id, type]) => make(schemaOf(typeNamed(type)), id));
  for (const object of found) here.set(object[inside].id, new WeakRef(object));
  runInAction(() => {
    objects.forEach(([, , attributes], i) => {
      const state = found[i]![inside];
      for (const key in attributes) {
        if (state.schema.fields.has(key)) put(state, key, decoded(state, key, attributes[key], find));
      }
      state.committed = state.values;
      state.schema.stored.add(state.self);
    });
  });
  return found;
}
