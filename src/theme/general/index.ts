import type { ClassSet } from '../style';
import { bottomBar } from './bottomBar';
import { controls } from './controls';
import { homeCards } from './homeCards';
import { payments } from './payments';
import { places } from './places';
import { plain } from './plain';
import { services } from './services';

/** The bottom bar, and what screens of several features share. */
export const general: ClassSet[] = [plain, homeCards, services, controls, payments, places, bottomBar];
