import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { Check_AnynmousRole, type Language } from '../../../common/model';
import { create, log, open, session, withProgress } from '../../../runtime';
import { Dashboard, MoreMenu_Favourites_Notifications } from '../model';
import { NF_Notifications } from '../requests/notifications';

async function filled() {
  const dashboard = create(Dashboard);
  const isSignedIn = session.user && (await Check_AnynmousRole()) === false;
  if (isSignedIn) await MoreMenu_Favourites_Notifications({ Dashboard: dashboard });
  return dashboard;
}
/** The menu's own dashboard; it stays empty for a guest, and when the server can't fill it. */
export const ACT_LoadMoreMenu_BackUp = () =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('More_Menu', 'More_Menu', 'More_Menu');
    try {
      return await filled();
    } catch (error) {
      log.warning('The menu knows of no notifications', error);
      return create(Dashboard);
    }
  });

/** The menu may have got no answer: nobody is told that there are none before the server has said so. */
export const showNotifications = async (dashboard: Dashboard) =>
  NF_Notifications(dashboard.IsNotify ? dashboard : await withProgress(filled));

export function NF_GetFavourite_Details_Modified({ Name }: Language, dashboard: Dashboard) {
  SUB_SetScreenName_Firebase('Fav_Services', 'More_Menu', 'More_Menu');
  if (Name === 'English') open('QZ_24_7_Main.More_Menu_FavApps', dashboard);
  else if (Name === 'Arabic') open('QZ_24_7_Main.More_Menu_FavApps_Arabic', dashboard);
}
