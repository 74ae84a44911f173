/*
 * Runs the style merge over a table of cases, then turns a bound object, a token, an address, a
 * long text and an error into one trace text and looks at what stays readable.
 */
import { expect, test } from 'vitest';
import { create, domain, secret, text } from '../runtime/objects';
import { bind, flattenStyles, legible } from './widget';

const defaults = { container: {}, image: { width: 10, height: 10 } };

test.each([
  ['no classes', undefined, defaults],
  ['an absent entry', [undefined], defaults],
  [
    'unknown elements are dropped',
    [{ image: { width: 20 } }, { image: { height: 5 }, caption: { color: 'red' } }],
    { container: {}, image: { width: 20, height: 5 } },
  ],
  ['the later one wins', [{ image: { width: 1 } }, { image: { width: 2 } }], { container: {}, image: { width: 2, height: 10 } }],
])('style merge: %s', (_, style, merged) => {
  expect(flattenStyles(defaults, style)).toEqual(merged);
  expect(defaults.image).toEqual({ width: 10, height: 10 });
});

class Upload extends domain('Test.Upload') {
  Name = text;
  /**
   * The property name "code" gives nothing away to the trace, so only this mark on the field gets
   * the value hidden.
   */
  Code = secret(text);
}

test('a trace shows what happened, but no keys, tokens or contents of files', () => {
  const upload = create(Upload, { Name: 'garden.jpg', Code: 'c0de' });
  // The picture has 11 × 100 = 1100 characters, more than the 500 a trace shows, so only its
  // length appears. In the address just the key's value is replaced, up to the next "&".
  const trace = legible({
    name: bind(upload, 'Name'),
    code: bind(upload, 'Code'),
    serviceToken: 'Bearer t0ken',
    from: 'https://places.example/search?q=park&apikey=k3y&page=2',
    picture: 'iVBORw0KGgo'.repeat(100),
    error: new Error('no connection'),
  });
  for (const shown of ['garden.jpg', 'q=park', 'page=2', 'no connection']) expect(trace).toContain(shown);
  for (const secret of ['c0de', 't0ken', 'k3y', 'iVBOR']) expect(trace).not.toContain(secret);
});
