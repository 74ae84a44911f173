import type { Pair } from '../../src/runtime/language';
import { applicationFee } from '../permits/fee';
import { services } from './services';

/** What the city charges for its services, in dirhams; all others are free. */
export const fees: readonly (readonly [service: Pair, fee: number])[] = [
  ...services.flatMap(({ name, fee }) => (fee ? [[name, fee] as const] : [])),
  [['Building application', 'طلب ترخيص بناء'], applicationFee],
];
