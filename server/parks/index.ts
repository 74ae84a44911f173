/*
 * Joins the actions and pages of the park modules; where two share a key, the one spread last
 * wins.
 */
import type { Feature } from '../serve';
import * as centres from './centres';
import * as feed from './feed';
import * as playground from './playground';
import * as reservations from './reservations';

export const actions: Feature['actions'] = { ...feed.actions, ...centres.actions, ...playground.actions, ...reservations.actions };
export const pages: Feature['pages'] = { ...centres.pages, ...playground.pages };
