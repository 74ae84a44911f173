/*
 * Joins the parts of the landmark into one feature. Where two parts use the same key, the one
 * spread later wins; synchronised comes from visit alone.
 */
import type { Feature } from '../serve';
import * as media from './media';
import * as tickets from './tickets';
import * as visit from './visit';
import * as visitors from './visitors';

export const actions: Feature['actions'] = { ...visit.actions, ...visitors.actions, ...media.actions };
export const pages: Feature['pages'] = { ...tickets.pages, ...visitors.pages, ...media.pages };
export const settings: Feature['settings'] = { ...tickets.settings, ...visitors.settings, ...media.settings };
export const synchronised: Feature['synchronised'] = visit.everywhere;
