/*
 * Joins the housing modules into one set of actions, pages and settings; where two share a key,
 * the one spread later would win.
 */
import type { Feature } from '../serve';
import * as applying from './applying';
import * as map from './map';
import * as mine from './mine';
import * as nextSteps from './nextSteps';
import * as papers from './papers';
import * as reserving from './reserving';

export const actions: Feature['actions'] = { ...applying.actions, ...reserving.actions, ...mine.actions };
export const pages: Feature['pages'] = { ...map.pages, ...nextSteps.pages, ...papers.pages };
export const settings = { 'CommonModule.DOVRELA_Remark': reserving.remark };
