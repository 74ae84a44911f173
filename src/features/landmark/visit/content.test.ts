import { expect, test } from 'vitest';
import { timeInCity } from './content';

test.each([
  ['09:00:00', '13:00:00'],
  ['21:30:05.120Z', '01:30:05'],
  ['20:15:00', '24:15:00'], // the hour after midnight is the 24th
  ['9:00', undefined],
  ['soon, perhaps', undefined],
  [undefined, undefined],
])('%s at Greenwich is %s in the city', (greenwich, inCity) => expect(timeInCity(greenwich)).toBe(inCity));
