import { registerTypes } from '../src/runtime/objects';
import { models } from '../src/start/announced';
import * as features from './features';
import type { Feature } from './serve';

// Everything that the app finds on its server, put together from what each feature brings.

const brought: Feature[] = Object.values(features);
const all = <Kind extends 'actions' | 'pages' | 'settings' | 'secrets'>(kind: Kind) =>
  Object.assign(Object.create(null), ...brought.map(feature => feature[kind])) as NonNullable<Feature[Kind]>;
export const actions = all('actions');
export const pages = all('pages');
export const settings = all('settings');
export const secrets = all('secrets');
export const synchronised: NonNullable<Feature['synchronised']> = session =>
  brought.flatMap(feature => feature.synchronised?.(session) ?? []);

/** Objects of every type can come in from the first call on. */
export async function registerAllTypes() {
  const files = Object.values(models).flat();
  registerTypes(...(await Promise.all(files.map(load => load()))));
}
