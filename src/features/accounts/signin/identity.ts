import { ACT_showNotificationErrorOccured, create, log, open, setting, type Role, type Screen } from '../../../runtime';
import { openAddress } from '../../../runtime/device/addresses';
import { deviceInformation } from '../../../runtime/device/information';
import { stack } from '../../../runtime/screens/stack';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { ACT_GetUAEPassSettings_Web, GET_UAEPASSSettings, GluuConfiguration, RedirectAppURL } from './model';

/** For whom the ways on from the identity's page are. */
export const guests: Role[] = ['Anonymous', 'QuoravelAdmin'];

/** The scheme of the identity's own app. */
const identityApp = 'uaepass:';
const title = ['UAE Pass Login', 'UAE Pass Login'] as const;

/** Whoever has gone elsewhere before the address came, or back to the city's own sign-on, isn't called away from there. */
const isElsewhere = (here?: Screen) => !!here && (!here.isTop || (here.object instanceof GluuConfiguration && here.object.isQZLogin));

export async function NF_LoginUAEPASS(here?: Screen) {
  SUB_SetScreenName_Firebase('UAEPass_LoginRedirect', 'Dashboard', 'Login');
  const redirect = create(RedirectAppURL);
  await GET_UAEPASSSettings({ RedirectAppURL: redirect });
  if (!isElsewhere(here)) open('Main.RedirectAppURL_UAEPAss', redirect, title);
  return redirect;
}

/** The identity's page leads out of the app: to the identity's own, or to a call, a mail. */
export function leavePage(redirect: RedirectAppURL, address: string, here: Screen) {
  if (!address.startsWith(identityApp)) return openAddress(address);
  redirect.RedirectURL = address;
  return IVK_TriggerURL(redirect, here);
}

/** The identity's page has told what opens its app: goes there, or offers the ways on without it. */
export async function IVK_TriggerURL(redirect: RedirectAppURL, here: Screen) {
  SUB_SetScreenName_Firebase('OpenApp_UAEPass', 'Dashboard', 'Login');
  const { RedirectURL } = redirect;
  if (!RedirectURL) return;
  log.info(RedirectURL.split('?')[0]);
  const isOpened = RedirectURL.startsWith(identityApp) && (await openAddress(RedirectURL, [identityApp]));
  log.info(String(isOpened));
  here.close();
  if (!isOpened) open('UserManagement.PG_UAEPassInstallPage', undefined, ['UAE Pass', 'UAE Pass']);
}

export async function ACT_InstallUAEPAss() {
  SUB_SetScreenName_Firebase('Install_UAEPass', 'Dashboard', 'Login');
  const device = await deviceInformation().catch(() => undefined);
  if (!device) return ACT_showNotificationErrorOccured();
  const isApple = device.Brand.toLowerCase() === 'apple';
  await openAddress(setting(isApple ? 'UserManagement.Const_IOSUAEPass' : 'UserManagement.Const_AndroidUAEPass'));
}

export async function ACT_LoadUAEPassWeb(here: Screen) {
  SUB_SetScreenName_Firebase('UAEPass_WebRedirect', 'Dashboard', 'Login');
  here.close();
  const redirect = create(RedirectAppURL);
  const beneath = stack.at(-1);
  await ACT_GetUAEPassSettings_Web({ RedirectAppURL: redirect });
  if (!isElsewhere(beneath)) open('UserManagement.RedirectAppURL_UAEPassSuccess', redirect, title);
}

/** Goes on in the identity's web page, which its app has named. */
export const continueInWeb = (URL: string) => open('UserManagement.RedirectAppURL_UAEPassSuccess', create(RedirectAppURL, { URL }), title);
