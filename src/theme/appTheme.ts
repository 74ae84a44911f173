import { addressMap } from './addressMap';
import { beachPark } from './beachPark';
import { core } from './core';
import { general } from './general';
import { grid } from './grid';
import { help } from './help';
import { instalments } from './instalments';
import { landmark } from './landmark';
import { main } from './main';
import { plotMap } from './plotMap';
import { personal } from './personal';
import { shell } from './shell';
import { made, merge, type ClassSet } from './style';
import { themedPark } from './themedPark';

/** Every style class of the app by its name. */
export const AppTheme: { [name: string]: ClassSet[string] } = Object.create(null);

type Joined = (earlier: ClassSet[string], later: ClassSet[string]) => ClassSet[string];
function lay(sets: readonly ClassSet[], joined: Joined = (_, later) => later) {
  for (const set of sets)
    for (const [names, look] of Object.entries(set)) for (const name of names.split(' ')) AppTheme[name] = name in AppTheme ? joined(AppTheme[name]!, look) : look;
}

// A later class takes the place of an earlier one; only what the main set shares with the core is merged.
lay(core);
lay(main, (earlier, later) => () => merge(made(earlier), made(later)));
lay([instalments, addressMap, plotMap, help, ...general, beachPark, themedPark, landmark, grid, shell, personal]);

/** What one feature alone wears comes with its screens: a file that they import calls this. */
export const addClasses = (set: ClassSet) => lay([set]);
