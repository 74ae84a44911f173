import { addressMap } from './classes/addressMap';
import { arrangement } from './classes/arrangement';
import { attachments } from './classes/attachments';
import { basics } from './classes/basics';
import { bottomBar } from './classes/bottomBar';
import { buttons } from './classes/buttons';
import { cards } from './classes/cards';
import { chat } from './classes/chat';
import { dashboard } from './classes/dashboard';
import { fields } from './classes/fields';
import { fingerLock } from './classes/fingerLock';
import { frames } from './classes/frames';
import { grid } from './classes/grid';
import { help } from './classes/help';
import { homeCards } from './classes/homeCards';
import { iconButtons } from './classes/iconButtons';
import { instalmentFields } from './classes/instalmentFields';
import { instalments } from './classes/instalments';
import { kit } from './classes/kit';
import { lines } from './classes/lines';
import { parks } from './classes/parks';
import { pictureSizes } from './classes/pictureSizes';
import { plotMap } from './classes/plotMap';
import { shell } from './classes/shell';
import { tiles } from './classes/tiles';
import { walkthrough } from './classes/walkthrough';
import { writing } from './classes/writing';
import type { ClassSet } from './style';

type Classes = ClassSet | readonly ClassSet[];

/** The style classes by their names: those that home wears, and all of them once `wholeTheme` was asked for. */
export const AppTheme: { [name: string]: ClassSet[string] } = Object.create(null);

function lay(...classes: readonly Classes[]) {
  for (const set of classes.flat() as readonly ClassSet[])
    for (const names in set) for (const name of names.split(' ')) AppTheme[name] = set[names]!;
}

lay(basics, kit, shell, homeCards, bottomBar);

let isWhole = false;
/** Most classes are laid out when the first of them is asked for: the app starts sooner. */
export function wholeTheme() {
  if (isWhole) return AppTheme;
  isWhole = true;
  lay(arrangement, writing, cards, pictureSizes, frames);
  lay(lines, buttons, iconButtons, fields, grid, tiles, dashboard, walkthrough, fingerLock, attachments, chat);
  lay(instalments, instalmentFields, addressMap, plotMap, help, parks);
  return AppTheme;
}

/** What one feature alone wears comes with its screens: a file that they import calls this. */
export function addClasses(set: ClassSet) {
  wholeTheme();
  lay(set);
}
