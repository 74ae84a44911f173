import { basics } from './classes/basics';
import { bottomBar } from './classes/bottomBar';
import { buttons } from './classes/buttons';
import { fields } from './classes/fields';
import { homeCards } from './classes/homeCards';
import { kit } from './classes/kit';
import { shell } from './classes/shell';
import { walkthrough } from './classes/walkthrough';
import { kindsOfText } from './scale';
import { texts, type ClassSet } from './style';

type Classes = ClassSet | readonly ClassSet[];

/** The style classes by their names: those that home wears, and all others once a screen has come that is made of the kit; see rest.ts. */
export const AppTheme: { [name: string]: ClassSet[string] } = Object.create(null);

export function lay(...classes: readonly Classes[]) {
  for (const set of classes.flat() as readonly ClassSet[])
    for (const names in set) for (const name of names.split(' ')) AppTheme[name] = set[names]!;
}

// The app's lock and the consent can open before any other screen: they need buttons and fields.
// Who is new here sees the walkthrough right after home.
lay(basics, kit, shell, homeCards, bottomBar, buttons, fields, texts(kindsOfText), walkthrough);

/** What one feature alone wears comes with its screens: a file that they import calls this. */
export function addClasses(set: ClassSet) {
  lay(set);
}
