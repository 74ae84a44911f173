import { ACT_showNotificationErrorOccured, create, log, open, signOut, withProgress, type Screen } from '../../../runtime';
import { deviceInformation } from '../../../runtime/device/information';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { NF_ClearStorage_BeforeSignIn } from '../../../common/synchronisation';
import { signOnContext } from './entry';
import { CHK_IsUAEPAssUser, GET_Logout_URI, GETSessionID, GluLogout, LogoutHelper, SUB_RemoveDeviceStatus } from './model';

const title = ['Logout', 'Logout'] as const;

let underWay: Promise<void> | undefined;
/** The app's one way to sign out; asked again meanwhile, it goes on with what is under way. */
export const ACT_SignoutGluu = () => (underWay ??= leave().finally(() => (underWay = undefined)));

const leave = () =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('Logout', 'More_Menu', 'More_Menu');
    if (await CHK_IsUAEPAssUser()) return ACT_Logout_UAEPASS();

    const page = await ShowLogout();
    const device = await deviceInformation().catch(() => undefined);
    if (!device) return void ACT_showNotificationErrorOccured();
    try {
      await SUB_RemoveDeviceStatus({ UniqueID: device.UniqueId });
      await GluLogout();
      await NF_ClearStorage_BeforeSignIn();
      await signOut();
    } catch (error) {
      page.close(); // it says that the person is out, and they aren't
      throw error;
    }
  });

/** The session ends when the identity's own logout page is done. */
export async function ACT_Logout_UAEPASS() {
  open('NativeMobile.GluuLogout_new', create(LogoutHelper, { LogoutUrl: await GET_Logout_URI() }), title);
}

export async function ShowLogout() {
  const { ClientID, EndSessionEndpoint, LogoutUrl } = await signOnContext();
  const id = (await GETSessionID()) ?? '';
  const address = `${EndSessionEndpoint}?post_logout_redirect_uri=${LogoutUrl}&session_id=${id}`;
  return open('NativeMobile.GluuLogout_new', create(LogoutHelper, { ClientId: ClientID, LogoutUrl: address }), title);
}

/** The logout page couldn't load: the person is signed out all the same. */
export function NF_OnError_Logout(here: Screen, reason: string) {
  log.info(reason);
  return finishLogout(here);
}
export async function finishLogout(here: Screen) {
  await underWay?.catch(() => {});
  if (!here.isOpen) return; // the session has ended already
  here.close();
  await withProgress(async () => {
    await NF_ClearStorage_BeforeSignIn();
    await signOut();
  });
}
