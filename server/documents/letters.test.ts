/*
 * Compares whole strings from drawn, so a wrong joined form, a wrong order or a misplaced sign or
 * blank fails the test.
 */
import { expect, test } from 'vitest';
import { drawn } from './letters';

test('Arabic letters join their neighbours and run from the right; numbers and names among them don’t', () => {
  expect(drawn('Luna 1002')).toBe('Luna 1002');
  expect(drawn('بيت')).toBe('ﺖﻴﺑ');
  expect(drawn('دار')).toBe('راد');
  expect(drawn('سلام')).toBe('مﻼﺳ');
  expect(drawn('رقم DOC-1001 هنا')).toBe('ﺎﻨﻫ DOC-1001 ﻢﻗر');
  expect(drawn('دار C: زر')).toBe('رز :C راد');
  expect(drawn('فيلا 137 - فارنو')).toBe('ﻮﻧرﺎﻓ - 137 ﻼﻴﻓ');
});
