import type { Models } from '../runtime/server/models';
import * as features from './features';

const common = () => import('../common/model');
const own = () => import('./model');
const shared: Models = { CommonModule: [common, own], Email: [common], Language: [common], Main: [common, own], ScannerModule: [common] };

/** Where the types of each module are declared: an object can come in before any screen of its feature was opened. */
export const models: Models = { ...shared };
for (const { models: announced = {} } of Object.values<features.Feature>(features)) {
  for (const [module, load] of Object.entries(announced)) models[module] = [...(models[module] ?? []), ...load];
}
