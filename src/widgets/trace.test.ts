/*
 * Checks that a trace's text keeps ordinary values while secrets and long contents stay out of it.
 */
import { expect, test } from 'vitest';
import { create, domain, secret, text } from '../runtime/objects';
import { legible } from './trace';
import { bind } from './widget';

class Upload extends domain('Test.Upload') {
  Name = text;
  Code = secret(text);
}

test('a trace shows what happened, but no keys, tokens or contents of files', () => {
  const upload = create(Upload, { Name: 'garden.jpg', Code: 'c0de' });
  // The picture has 1100 characters, over the limit of 500, so its length stands instead. An
  // error's message must be copied, since JSON.stringify would skip it.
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
