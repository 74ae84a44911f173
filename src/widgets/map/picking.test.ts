/*
 * Checks that a point is written only when it differs, as numbers, from what the attributes hold.
 */
import { expect, test, vi } from 'vitest';
import type { Attribute } from '../widget';
import { decimal } from './destination';
import { store } from './picking';

const attribute = (value: string): Attribute => ({ status: 'available', value, displayValue: value, setValue: vi.fn() });

test('a report of the stored position writes nothing; another one writes both texts', () => {
  const into = { latitude: attribute('25.2000'), longitude: attribute('55.3') };
  // "25.2000" reads as 25.2, so nothing has changed.
  store({ latitude: 25.2, longitude: 55.3 }, into);
  expect(into.latitude.setValue).not.toHaveBeenCalled();

  // The mocked setters change no value; the new longitude alone makes both texts be written.
  store({ latitude: 25.2, longitude: 55.300001 }, into);
  expect(into.latitude.setValue).toHaveBeenCalledWith('25.2');
  expect(into.longitude.setValue).toHaveBeenCalledWith('55.300001');
});

test('a tiny coordinate is written as decimals too', () => expect(decimal(1.5e-7)).toBe('0.00000015'));
