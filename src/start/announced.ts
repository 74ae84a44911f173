import { knowDoors } from '../features/catalogue/doors';
import type { ScreensOf } from '../runtime/screens/stack';
import type { Models } from '../runtime/server/models';
import * as features from './features';
import type * as Landing from './Landing';

// All that the features announce. Home does without it: it comes with the first other screen.

const all = Object.values<features.Feature>(features);
knowDoors(all.map(({ doors = {} }) => doors));

const common = () => import('../common/model');
const own = () => import('./model');
const shared: Models = {
  CommonModule: [common, own],
  Email: [common],
  Language: [common],
  Main: [common, own],
  ScannerModule: [common],
  UserManagement: [common],
};

/** Where the types of each module are declared: an object can come in before any screen of its feature was opened. */
export const models: Models = { ...shared };
for (const { models: announced = {} } of all) {
  for (const [module, load] of Object.entries(announced)) models[module] = [...(models[module] ?? []), ...load];
}

type All<Union> = (Union extends unknown ? (each: Union) => void : never) extends (all: infer Every) => void ? Every : never;
type Announced = All<Extract<(typeof features)[keyof typeof features], { screens: object }>['screens']>;

/** Each screen but home is loaded when it is first opened. */
export const screens: Announced = Object.assign({}, ...all.map(({ screens }) => screens));

declare module '../runtime/screens/stack' {
  interface Screens extends ScreensOf<{ 'Main.Landing_Page': typeof Landing } & Announced> {}
}
