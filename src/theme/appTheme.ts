import { core } from './core';
import type { ClassSet } from './style';

/** Every style class of the app by its name, a later set's class taking the place of an earlier one. */
export const AppTheme: ClassSet = { ...core };
