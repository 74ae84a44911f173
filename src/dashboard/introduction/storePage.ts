/*
 * Finds the app's page in the store that belongs to this phone, then opens or shares it. Both
 * actions go through storePage, which has already told the person when it gives undefined for want
 * of build or device details.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { ACT_Get_BuildDetails } from '../../common/version';
import { ACT_showNotificationErrorOccured, log, message } from '../../runtime';
import { openAddress } from '../../runtime/device/addresses';
import { deviceInformation } from '../../runtime/device/information';
import { shareText } from '../../runtime/device/sharing';
import { fullAddress } from '../../runtime/server/connection';

/** The app's page in this phone's store. */
async function storePage(screenName: string) {
  const build = await ACT_Get_BuildDetails();
  // Comes after the build details because fetching them sets the screen name 'About_QZ'; the other
  // way round, that name would replace this one.
  SUB_SetScreenName_Firebase(screenName, 'More_Menu', 'More_Menu');
  if (!build) return undefined; // the person has been told
  const device = await deviceInformation().catch(() => undefined);
  if (!device) return void ACT_showNotificationErrorOccured();
  const isApple = device.Brand.toLowerCase() === 'apple';
  log.info(isApple ? 'IOS' : 'Android');
  return fullAddress((isApple ? build.third : build.second) ?? '');
}

export async function ACT_RateTheApp() {
  await openAddress(await storePage('RateApp'));
}

const praise =
  'City Services by the City Administration is the one app that holds all the features and services of the City Administration. Download it now: ';

/** Answers whether the share sheet could be shown, whatever the person did with it. */
export async function ACT_ShareApp() {
  const address = await storePage('ShareApp');
  // Without an address the praise would be shared with no link behind it.
  if (!address) return false;
  try {
    const outcome = await shareText(`${praise}\n${address}`);
    // Only copying gets a message; any other outcome that doesn't throw counts as shown too.
    if (outcome === 'copied') await message(['The link to the app has been copied.', 'تم نسخ رابط التطبيق.']);
    return true;
  } catch {
    return false;
  }
}
