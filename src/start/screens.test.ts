import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import * as features from './features';
import { screenNames } from './screens';

test('every screen can be opened', () => {
  const announced = Object.keys(features).map(feature => readFileSync(`src/features/${feature}/index.ts`, 'utf8')).join('');
  const unannounced = (readdirSync('src/features', { recursive: true }) as string[]).filter(file => file.endsWith('.tsx') && readFileSync(`src/features/${file}`, 'utf8').includes('export default screen(') && !announced.includes(`/${file.split('/').at(-1)!.replace('.tsx', "'")}`));
  expect(unannounced, 'These screens are not announced: name each under `screens` in its feature’s index.ts, and the feature in src/start/features.ts').toEqual([]);

  const names = Object.values(features).flatMap(({ screens }) => Object.keys(screens));
  expect(names.filter(name => !(screenNames as readonly string[]).includes(name)), 'These names are not in src/start/screens.ts: misspelt?').toEqual([]);
});
