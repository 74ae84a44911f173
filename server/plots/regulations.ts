import { arabicPlurals } from '../../src/common/texts';
import { counted, type Pair } from '../../src/runtime/language';
import type { Kind } from '../maps/ground/districts';
import type { Plot } from '../maps/ground/plots';

/** What may be built on a plot. */
export interface Regulation {
  use: Pair;
  /** Above the ground floor. */
  floors: number;
  /** How much of the plot may be built on, in percent. */
  share: number;
  /** How far from the edges of the plot, in metres. */
  setback: number;
}
const shore = { floors: 3, share: 60, setback: 6 };

/** By the kind of community. */
export const regulations = {
  villas: { use: ['Villas', 'فلل'], floors: 1, share: 60, setback: 3 },
  flats: { use: ['Buildings with flats', 'مبانٍ سكنية'], floors: 5, share: 70, setback: 3 },
  centre: { use: ['Offices, shops and flats', 'مكاتب ومتاجر وشقق'], floors: 20, share: 80, setback: 5 },
  old: { use: ['Houses and small shops', 'منازل ومتاجر صغيرة'], floors: 1, share: 90, setback: 0 },
  works: { use: ['Workshops and warehouses', 'ورش ومستودعات'], floors: 1, share: 75, setback: 5 },
  harbour: { use: ['Trade by the water', 'أنشطة تجارية بحرية'], ...shore },
  beach: { use: ['Hotels and leisure', 'فنادق وترفيه'], ...shore },
} as const satisfies Partial<Record<Kind, Regulation>>;

/** Gardens, mosques and schools belong to the city, which builds there by itself. */
export const regulationFor = ({ block }: Plot): Regulation | undefined =>
  block.use === 'plots' ? (regulations as Partial<Record<Kind, Regulation>>)[block.kind] : undefined;

export const floorsInWords = ({ floors }: Regulation): Pair => [
  `Ground floor and ${floors} more`,
  `طابق أرضي و${counted(floors, arabicPlurals.floor)}`,
];
