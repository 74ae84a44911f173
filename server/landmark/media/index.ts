/*
 * Joins what the media modules offer into one set each of actions, pages and settings; where two
 * share a key, the later spread wins.
 */
import type { Feature } from '../../serve';
import * as events from './events';
import * as feed from './feed';
import * as gallery from './gallery';
import * as news from './news';
import * as photos from './photos';

export const actions: Feature['actions'] = { ...news.actions, ...gallery.actions, ...events.actions };
export const pages: Feature['pages'] = { ...photos.pages, ...feed.pages };
export const settings: Feature['settings'] = { ...feed.settings };
