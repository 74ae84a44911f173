import { parkHours } from '../../src/features/beachpark/booking/stay';
import type { Pair } from '../../src/runtime/language';
import type { Position } from '../maps/ground/sheet';

// What a visit to the beach park needs to know; its places and their prices stand in places.ts.

export const parkName: Pair = ['Al Sorvel Beach Park', 'حديقة شاطئ السورفيل'];
export const gate: Position = { lat: 25.318255, lng: 55.347574 };
export const phone = '+97140001020';

/** From and to. */
export const hours = {
  park: parkHours,
  lifeguards: ['08:00', '18:00'],
  pool: ['09:00', '20:00'],
  office: ['07:30', '21:30'],
} as const;
/** In dirhams. */
export const entry: readonly (readonly [who: Pair, price: number])[] = [
  [['Each visitor', 'لكل زائر'], 5],
  [['Children under 6', 'الأطفال دون 6 سنوات'], 0],
  [['Each car', 'لكل سيارة'], 20],
];
export const pool: readonly (readonly [who: Pair, price: number])[] = [
  [['Adult', 'بالغ'], 25],
  [['Child', 'طفل'], 15],
];
