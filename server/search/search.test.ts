import { expect, test } from 'vitest';
import { services } from '../catalogue/services';
import { lookUpIn } from './matching';
import { everydayWords } from './words';

const find = lookUpIn(services.map(({ number, name }) => ({ number, name, words: everydayWords[number] })));

test.each([
  ['trash', '168', 'an everyday word'],
  ['there is a fallen tree on my street', '125', 'a whole sentence'],
  ['Garbge', '168', 'a letter missing'],
  ['gabrage', '168', 'two letters that have changed places'],
  ['قطه', '186', 'ه for ة'],
  ['إناره الشارع', '135', 'with and without the small signs'],
  ['انارة', '135', 'ا for إ'],
  ['للكلاب', '187', 'written together with what stands before'],
])('“%s” finds %s: %s', (text, number) => {
  expect(find(text).map(found => found.number)).toContain(number);
});

test('a mistake is only forgiven where no word is right, and nonsense finds nothing', () => {
  const names = (text: string) => find(text).map(({ name }) => name[0]);
  expect(names('stray dogs')).toEqual(['Stray dogs']);
  expect([names('xyzzy'), names('  '), names('.*'), names('%(')]).toEqual([[], [], [], []]);
});
