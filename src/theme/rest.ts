import { addressMap } from './classes/addressMap';
import { arrangement } from './classes/arrangement';
import { attachments } from './classes/attachments';
import { cards } from './classes/cards';
import { chat } from './classes/chat';
import { dashboard } from './classes/dashboard';
import { fingerLock } from './classes/fingerLock';
import { frames } from './classes/frames';
import { grid } from './classes/grid';
import { help } from './classes/help';
import { iconButtons } from './classes/iconButtons';
import { instalmentFields } from './classes/instalmentFields';
import { instalments } from './classes/instalments';
import { lines } from './classes/lines';
import { parks } from './classes/parks';
import { pictureSizes } from './classes/pictureSizes';
import { plotMap } from './classes/plotMap';
import { tiles } from './classes/tiles';
import { walkthrough } from './classes/walkthrough';
import { writing } from './classes/writing';
import { AppTheme, lay } from './appTheme';

// What no part of the first screen wears: it comes with the kit. What a feature has laid out before stays.
const before = { ...AppTheme };
lay(arrangement, writing, cards, pictureSizes, frames);
lay(lines, iconButtons, grid, tiles, dashboard, walkthrough, fingerLock, attachments, chat);
lay(instalments, instalmentFields, addressMap, plotMap, help, parks);
Object.assign(AppTheme, before);
