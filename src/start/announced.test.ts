/*
 * Compares what the features announce with the files that lie in their folders, so that a
 * forgotten or doubled entry fails here and not when a person opens a screen. Paths are relative,
 * so the tests have to run from the project's root.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { models } from './announced';
import * as features from './features';

const textOf = (file: string) => readFileSync(`src/features/${file}`, 'utf8');
const files = readdirSync('src/features', { recursive: true, encoding: 'utf8' }).filter(file => /\.tsx?$/.test(file));

test('every model stands at the key by which its types are looked for', async () => {
  const loaded = await Promise.all(
    Object.entries(models).flatMap(([module, load]) => load.map(async one => [module, await one()] as const)),
  );
  // A model may be announced under several keys; one that fits is enough. The dot in the
  // comparison keeps a key 'Main' from matching 'Maintenance.Thing'. Types without a domainName
  // are passed over.
  const misplaced = loaded
    .flatMap(([, model]) => Object.values(model).map(type => ({ model, name: type?.domainName as string | undefined })))
    .filter(({ model, name }) => name && !loaded.some(([module, other]) => other === model && name.startsWith(`${module}.`)));
  expect(
    misplaced.map(({ name }) => name),
    'Nobody finds these types: in their feature’s index.ts, under `models`, the key has to be the first part of their names',
  ).toEqual([]);
});

test('every screen can be opened', () => {
  const screens = files.filter(file => textOf(file).includes('export default screen('));
  const unannounced = screens.filter(file => {
    // For 'parks/playground/booking.tsx' the feature is 'parks', and its index.ts has to contain
    // './playground/booking' in single quotes.
    const [feature = '', ...path] = file.split(/[\\/]/);
    return !(feature in features) || !textOf(`${feature}/index.ts`).includes(`'./${path.join('/').replace('.tsx', '')}'`);
  });
  expect(
    unannounced,
    'These screens are not announced: name each under `screens` in its feature’s index.ts, and the feature in src/start/features.ts',
  ).toEqual([]);
});

test('no two features announce the same screen or door', () => {
  const announced = Object.values<features.Feature>(features).flatMap(({ screens = {}, doors = {} }) => [
    ...Object.keys(screens),
    ...Object.keys(doors),
  ]);
  expect(
    announced.filter((name, i) => announced.indexOf(name) < i),
    'Only the last of them opens',
  ).toEqual([]);
});
