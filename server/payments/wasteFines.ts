import type { Pair } from '../../src/runtime/language';

/** In dirhams. */
export const wasteFines = {
  besideContainer: [['Waste beside the container', 'نفايات بجانب الحاوية'], 180],
  fromVehicle: [['Waste thrown from a vehicle', 'رمي نفايات من مركبة'], 500],
} as const satisfies Record<string, readonly [offence: Pair, fine: number]>;
