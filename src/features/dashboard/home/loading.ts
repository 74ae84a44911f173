/*
 * Prepares a dashboard along one of two paths, chosen by the role check, and marks it with a flag
 * that the home screen reads later. The guest and the display settings are separate sources beside
 * it.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { Check_AnynmousRole } from '../../../common/model';
import { ACT_GetCurrentPortalUser } from '../../../common/user';
import { ACT_showNotificationErrorOccured, create, log, say, stored, withProgress } from '../../../runtime';
import { deviceInformation } from '../../../runtime/device/information';
import { Dashboard, Dashboard_Hide as Hide, PrepareAnynomous_Dashboard, PrepareDashBoard } from '../model';

/** A fresh dashboard: a guest's belongs to the device, anyone else's to the person. */
export const ACT_LoadDashBoard_Modified = () =>
  withProgress(async () => {
    const dashboard = create(Dashboard);
    SUB_SetScreenName_Firebase('Dashboard', 'Dashboard', 'Dashboard');
    // Only a plain false counts as signed in; an answer of undefined goes the guest's way.
    const isSignedIn = (await Check_AnynmousRole()) === false;
    if (isSignedIn) {
      await PrepareDashBoard({ Dashboard: dashboard });
      // The language picks the name of the flag: IsEnglishUser in English, IsArabicUser in Arabic.
      dashboard[say(['IsEnglishUser', 'IsArabicUser'])] = true;
      return dashboard;
    }
    // A failure becomes undefined here, so that it ends in the notification below and in no
    // dashboard, not in an error.
    const device = await deviceInformation().catch(() => undefined);
    if (!device) return void ACT_showNotificationErrorOccured();
    const isPrepared = await PrepareAnynomous_Dashboard({ UniquieID: device.UniqueId, Dashboard: dashboard });
    dashboard[isPrepared ? say(['IsAnynmousGuestEn', 'IsAnyGuestArabic']) : 'IsGuest'] = true;
    return dashboard;
  });

/** The guest behind the session; nobody for a signed-in person. */
export async function ACT_GetCurrentUser_Anonymous() {
  SUB_SetScreenName_Firebase('GetCurrentAnonUser', 'Dashboard', 'Dashboard');
  const user = ACT_GetCurrentPortalUser();
  // Without a user the role isn't asked for at all.
  if (!user || !(await Check_AnynmousRole())) return undefined;
  log.info(`Name En : ${user.Name}`);
  return user;
}

/** Notifications show only where the server has said so. */
export const Dashboard_Hide = () => stored(Hide)[0] ?? create(Hide, { Hide_Notifications: true });
