/*
 * Finds the app's page in the store that fits this phone, then opens it for a rating or shares it.
 * Both flows go through storePage, which needs the build details first and the device second, and
 * gives undefined when either is missing.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { share } from '../../../common/sharing';
import { ACT_Get_BuildDetails } from '../../../common/version';
import { ACT_showNotificationErrorOccured, log, type Pair } from '../../../runtime';
import { openAddress } from '../../../runtime/device/addresses';
import { deviceInformation } from '../../../runtime/device/information';
import { fullAddress } from '../../../runtime/server/connection';

/** This phone, and the app's page in its store. */
export async function storePage(screenName?: string) {
  const build = await ACT_Get_BuildDetails();
  // Reported before the build is checked, so a try that fails is counted too.
  if (screenName) SUB_SetScreenName_Firebase(screenName, 'More_Menu', 'More_Menu');
  if (!build) return undefined; // the person has been told
  const device = await deviceInformation().catch(() => undefined);
  if (!device) return void ACT_showNotificationErrorOccured();
  const isApple = device.Brand.toLowerCase() === 'apple';
  // On an Apple device the address comes from build.third, on any other brand from build.second.
  return { device, isApple, address: fullAddress((isApple ? build.third : build.second) ?? '') };
}

export async function ACT_RateTheApp() {
  const store = await storePage('RateApp');
  await openAddress(store?.address);
}

export const linkCopied: Pair = ['The link to the app has been copied.', 'تم نسخ رابط التطبيق.'];
const praise =
  'City Services by the City Administration is the one app that holds all the features and services of the City Administration. Download it now: ';

/** Answers whether the share sheet could be shown, whatever the person did with it. */
export async function ACT_ShareApp() {
  const store = await storePage('ShareApp');
  // False means that no share sheet came up, since there was no address to share.
  if (!store) return false;
  log.info(`Base OS : ${store.device.BaseOS}\nUniQue Number : ${store.device.UniqueId}`);
  log.info(store.isApple ? 'IOS' : 'Android');
  return share(`${praise}\n${store.address}`, linkCopied);
}
