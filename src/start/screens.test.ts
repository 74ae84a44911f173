/*
 * Reads the sources under src/features as text, without running any screen, and fails with the
 * list of those that their feature's index.ts or features.ts leaves out.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import * as features from './features';

const textOf = (file: string) => readFileSync(`src/features/${file}`, 'utf8');

test('every screen can be opened', () => {
  const files = readdirSync('src/features', { recursive: true, encoding: 'utf8' }).filter(
    file => file.endsWith('.tsx') && textOf(file).includes('export default screen('),
  );
  const unannounced = files.filter(file => {
    // For example, pets/list/Pets.tsx belongs to pets and is looked for as './list/Pets', quotes
    // included.
    const [feature = '', ...path] = file.split(/[\\/]/);
    return !(feature in features) || !textOf(`${feature}/index.ts`).includes(`'./${path.join('/').replace('.tsx', '')}'`);
  });
  expect(
    unannounced,
    'These screens are not announced: name each under `screens` in its feature’s index.ts, and the feature in src/start/features.ts',
  ).toEqual([]);
});
