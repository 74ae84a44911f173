/*
 * Leads from a hit's APP_ID to its page through doorTo. Where there is no door, an id that starts
 * with HPG or MOM ends in silence, and another one brings the message about a newer version.
 */
import { log, message } from '../../runtime';
import { doorTo } from '../catalogue/doors';
import type { Search_Global } from './model';

/** Opens a page that a search has found. */
export async function ACT_ShowSearchResult({ APP_ID = '' }: Search_Global) {
  log.info(`cat is ${APP_ID.slice(0, 3)}`);
  const door = doorTo(APP_ID);
  if (door) await door();
  else if (!/^(HPG|MOM)/.test(APP_ID))
    await message(['This page needs a newer version of the app.', 'تتطلب هذه الصفحة إصدارًا أحدث من التطبيق.']);
}
