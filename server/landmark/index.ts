import type { Feature } from '../serve';
import * as tickets from './tickets';
import * as visit from './visit';
import * as visitors from './visitors';

export const actions: Feature['actions'] = { ...visit.actions, ...visitors.actions };
export const pages: Feature['pages'] = { ...tickets.pages, ...visitors.pages };
export const settings: Feature['settings'] = { ...tickets.settings, ...visitors.settings };
export const synchronised: Feature['synchronised'] = visit.everywhere;
