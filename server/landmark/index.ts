import type { Feature } from '../serve';
import * as tickets from './tickets';
import * as visit from './visit';

export const actions: Feature['actions'] = { ...visit.actions };
export const pages: Feature['pages'] = { ...tickets.pages };
export const settings: Feature['settings'] = { ...tickets.settings };
export const synchronised: Feature['synchronised'] = () => visit.everywhere;
