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
import { shell } from './shell';
import { merge, type ClassSet } from './style';
import { themedPark } from './themedPark';

const shared = Object.keys(main).filter(name => name in core);

/** Every style class of the app by its name. A later set's class takes the place of an earlier one; only what the main set shares with the core is merged. */
export const AppTheme: ClassSet = {
  ...core, ...main, ...Object.fromEntries(shared.map(name => [name, merge(core[name]!, main[name]!)])),
  ...instalments, ...addressMap, ...plotMap, ...help, ...general, ...beachPark, ...themedPark, ...landmark, ...grid, ...shell,
};
