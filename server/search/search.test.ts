import { expect, test } from 'vitest';
import { services } from '../catalogue/services';
import { lookUpIn } from './matching';
import { pageHits } from './pages';
import { everydayWords } from './words';

const find = lookUpIn([...pageHits, ...services.map(({ number, name }) => ({ id: number, name, words: everydayWords[number] }))]);

test.each([
  ['trash', '168', 'an everyday word'],
  ['there is a fallen tree on my street', '125', 'a whole sentence'],
  ['Garbge', '168', 'a letter missing'],
  ['gabrage', '168', 'two letters that have changed places'],
  ['قطه', '186', 'ه for ة'],
  ['إناره الشارع', '135', 'with and without the small signs'],
  ['انارة', '135', 'ا for إ'],
  ['للكلاب', '187', 'written together with what stands before'],
  ['cockroaches in my kitchen', '131', 'what it is about and where'],
  ['صراصير في المطبخ', '131', 'the same in Arabic'],
  ['broken sofa on the street', '115', 'a rare word among common ones'],
  ['متسولين عند الإشارة', '109', 'another case of the plural'],
  ['ثعابين في الحديقة', '188', 'a plural with other vowels'],
  ['شاليهات', '7015', 'a plural with an ending'],
  ['driving licence', '7014', 'an errand at a counter'],
  ['تصريح إقامة', '7014', 'the same in Arabic'],
  ['مخالفات', 'HPG002', 'not what is left over, مخلفات'],
  ['how many floors may I build?', 'ZMR001', 'what a page tells'],
  ['تقسيط', 'HPG001', 'a page without an id of its own'],
  ['Lumeric', 'PRK001', 'the same of another feature'],
  ['puppy', 'PMZ001', 'a page beside services'],
  ['microchip', 'PMZ001', 'another of its words'],
  ['found a dog', 'PMZ001', 'what has happened'],
])('“%s” finds %s: %s', (text, id) => {
  expect(find(text).map(found => found.id)).toContain(id);
});

test('what fits best comes first; a mistake is only forgiven where no word is right, and nonsense finds nothing', () => {
  const names = (text: string) => find(text).map(({ name }) => name[0]);
  expect(names('stray dogs')).toEqual(['Stray dogs', 'Pet services']);
  expect([names('xyzzy'), names('PV-2001'), names('  '), names('.*'), names('%(')]).toEqual([[], [], [], [], []]);
  expect([names('park')[0], names('complaint about a restaurant')[0]]).toEqual(['Parks and beaches', 'Feedback']);
});
