import type { ClassSet } from '../style';
import { arrangement } from './arrangement';
import { cards } from './cards';
import { controls } from './controls';
import { frames } from './frames';
import { texts } from './texts';
import { kit } from '../kit';

/** The classes of the built-in widgets. */
export const core: ClassSet[] = [frames, texts, arrangement, controls, cards, kit];
