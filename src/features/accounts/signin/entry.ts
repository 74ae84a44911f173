import { log, message, open, synchronised, withProgress } from '../../../runtime';
import { deviceInformation } from '../../../runtime/device/information';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { DSS_CreateLanguageContext } from '../../../common/language';
import { Check_AnynmousRole, SUB_SaveDeviceStatus } from '../../../common/model';
import { getdoRouteUrl, GluuConfiguration, SUB_RemoveDeviceStatus } from './model';

/** Sends a guest to sign in. A feature that calls keeps where they are heading; nobody goes on where a sign-in led that they left before. */
export async function DSS_CreateGluuLoginContext(keep: () => Promise<unknown> = forgetRoute) {
  SUB_SetScreenName_Firebase('Login', 'Dashboard', 'Login');
  const context = await withProgress(async () => {
    const [address] = await Promise.all([getdoRouteUrl(), keep()]);
    return prepared(address);
  });
  open('NativeMobile.GluuLogin', context);
}
/** The same for services whose sign-on has an address of its own. */
async function DSS_CreateGluuLoginContext_2() {
  SUB_SetScreenName_Firebase('Login', 'Dashboard', 'Login');
  open('Reserve_Public_Park.GluuLogin_UAEPAss_2', await prepared());
}

/** Keeps where a guest is heading: who has signed in goes on there by themselves. */
export async function keepRoute(route: string) {
  const { UniqueId } = await deviceInformation();
  await SUB_SaveDeviceStatus({ UniqueID: UniqueId, Enum_CurrentStatus: route });
}
/** They have arrived: the next start stays at home. */
export async function forgetRoute() {
  const { UniqueId } = await deviceInformation();
  await SUB_RemoveDeviceStatus({ UniqueID: UniqueId });
}

/** Answers whether the person is a guest, who has been sent to sign in; they come back by themselves to where the route leads. */
export async function isSentToSignIn(route: string) {
  const isSent = await withProgress(async () => {
    if ((await Check_AnynmousRole()) === false) return false;
    await keepRoute(route);
    await DSS_CreateGluuLoginContext_2();
    return true;
  });
  if (isSent) await message(['Please Login to use this service.\n', 'الرجاء تسجيل الدخول لاستخدام هذه الخدمة.']);
  return isSent;
}

async function prepared(route = '') {
  const context = await signOnContext();
  context.RemoteURL = route + context.SSOUrl;
  context.language = DSS_CreateLanguageContext().Name === 'Arabic' ? 'ar' : 'en';
  context.Locale = 'qz_external';
  context.isQZLogin = true;
  log.info(`Remote URL ${context.RemoteURL}\nCallback : ${context.CallbackUrl}\n\n${signInAddress(context)}${route && `\n\n${route}`}`);
  return context;
}

export async function signOnContext() {
  const [context] = await synchronised(GluuConfiguration);
  if (!context) throw new Error('The sign-on is not known to this device yet');
  return context;
}
export const signInAddress = ({ RemoteURL, Locale, language }: GluuConfiguration) =>
  `${RemoteURL}?usertype=${Locale}&locale=${language}&page=tkm`;

export function ACT_QZLOoginShift(context: GluuConfiguration) {
  SUB_SetScreenName_Firebase('QZID_Login', 'Dashboard', 'Login');
  context.isQZLogin = true;
}
export function ACT_ShiftUAEPASS(context: GluuConfiguration) {
  SUB_SetScreenName_Firebase('UAEPass_Login', 'Dashboard', 'Login');
  context.isQZLogin = false;
}
