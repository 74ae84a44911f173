/*
 * Reports the visit to analytics, then opens the notifications screen if the dashboard has
 * IsNotify set, or else says that there are none.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { message, open } from '../../../runtime';
import type { Dashboard } from '../model';

export function NF_Notifications(dashboard: Dashboard) {
  SUB_SetScreenName_Firebase('Notifications', 'More_Menu', 'More_Menu');
  if (dashboard.IsNotify) return open('Main.Notification_Overview_Modified', dashboard, ['Page Title', 'Page Title']);
  return message(['No Notifications Available ', 'لا توجد إشعارات']);
}
