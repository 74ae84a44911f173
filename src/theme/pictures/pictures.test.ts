/*
 * Parses each listed picture as SVG, gathering the failed names so that one run reports them all,
 * and checks that the static page contains the mark.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { pictures } from '.';
import { mark } from './mark';

test('every picture is sound, and may stand several times on one page', async () => {
  const wrong: string[] = [];
  for (const [name, file] of Object.entries(pictures)) {
    await file.load();
    const drawing = file.drawings?.[name] ?? '';
    const read = new DOMParser().parseFromString(drawing, 'image/svg+xml');
    // An id would occur twice once a picture is repeated; NaN or undefined betrays a value that
    // never reached its template.
    const sound =
      read.documentElement.nodeName === 'svg' && !read.querySelector('parsererror, [id], text') && !/NaN|undefined/.test(drawing);
    if (!sound) wrong.push(name);
  }
  expect(wrong).toEqual([]);
});

test('the page that stands there before the app carries the same mark', () =>
  expect(readFileSync('public/index.html', 'utf8')).toContain(mark));
