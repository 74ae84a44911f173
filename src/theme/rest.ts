import { arrangement } from './classes/arrangement';
import { attachments } from './classes/attachments';
import { cards } from './classes/cards';
import { frames } from './classes/frames';
import { instalments } from './classes/instalments';
import { pictureSizes } from './classes/pictureSizes';
import { plotMap } from './classes/plotMap';
import { tiles } from './classes/tiles';
import { writing } from './classes/writing';
import { AppTheme, lay } from './appTheme';

// What no part of the first screen wears: it comes with the kit. What a feature has laid out before stays.
const before = { ...AppTheme };
lay(arrangement, writing, cards, pictureSizes, frames);
lay(tiles, attachments, instalments, plotMap);
Object.assign(AppTheme, before);
