/*
 * Joins news and rumours into one feature; where two spread objects share a key, the later one
 * wins.
 */
import { numbers } from '../help/numbers';
import type { Feature } from '../serve';
import * as news from './news';
import * as rumours from './rumours';

export const actions: Feature['actions'] = { ...news.actions, ...rumours.actions };
export const { pages } = news;
export const settings = { ...news.settings, 'SmartCommunity.VERIFICATION_NUMBER': numbers.verification };
