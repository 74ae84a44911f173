import { later, type Later } from './later';
import * as logo from './logo';

/** Says in which file each picture lies; the compiler checks that it does. */
const named = <Name extends string>(files: { [name in Name]: Later<{ [own in name]: string }> }) =>
  files as { [name in Name]: Later<Record<string, string>> };

// In the header of every screen, so loaded at the start.
const atHand = { drawings: logo, load: async () => {} };
const home = later(() => import('./home'));

export const pictures = named({
  QZLogo_2: atHand,
  Pay_instantly: home,
});

export type PictureName = keyof typeof pictures;
