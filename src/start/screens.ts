import type { ScreensOf } from '../runtime/screens/stack';
import * as features from './features';
import * as Landing from './Landing';

type All<Union> = (Union extends unknown ? (each: Union) => void : never) extends (all: infer Every) => void ? Every : never;
type Built = { 'Main.Landing_Page': typeof Landing } & All<
  Extract<(typeof features)[keyof typeof features], { screens: object }>['screens']
>;

/** The style classes that home doesn't wear come with the first screen that does. */
const dressed = (load: () => Promise<object>) => () => Promise.all([load(), import('../theme/rest')]).then(([screen]) => screen);
const later = Object.entries<() => Promise<object>>(
  Object.assign({}, ...Object.values<features.Feature>(features).map(({ screens }) => screens)),
);

/** Each screen but home is loaded when it is first opened. */
export const screens = {
  'Main.Landing_Page': Landing,
  ...Object.fromEntries(later.map(([name, load]) => [name, dressed(load)])),
} as unknown as Built;

declare module '../runtime/screens/stack' {
  interface Screens extends ScreensOf<typeof screens> {}
}
