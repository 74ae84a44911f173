/*
 * Compares the installed build with the one published for this phone's platform, and gathers the
 * version and store pages for display. Both functions need the build details and the device
 * information. Where either is missing, the person gets the error notification and the caller gets
 * undefined instead of an object.
 */
import { ACT_showNotificationErrorOccured, create, log, withProgress } from '../runtime';
import { openAddress } from '../runtime/device/addresses';
import { deviceInformation } from '../runtime/device/information';
import { SUB_SetScreenName_Firebase } from './analytics';
import { ACT_getBuildDetails, forceUpdateData, PlainString } from './model';

/** Whether this phone must have another build than the one that it has. */
export async function NF_CheckVersion() {
  const build = await ACT_getBuildDetails();
  const device = await deviceInformation().catch(() => undefined);
  if (!device || !build) return void ACT_showNotificationErrorOccured();
  const [storeUrl, isRequired, published] =
    device.Brand.toLowerCase() === 'apple'
      ? [build.IOSShareURL, build.IOSUpdateFlag, build.BuildVersionIos]
      : [build.AndroidShareURL, build.IsAndriodUpdate, build.BuildVersionAndroid];
  // Both conditions must hold, and any difference counts, not only a lower number: with the flag
  // set, published 2.1 against installed 2.0 gives true, equal versions give false.
  return create(forceUpdateData, { storeUrl, forceupdate: isRequired && published !== device.ReadableVersion });
}
export const ShowUpdate_2 = ({ storeUrl }: forceUpdateData) => openAddress(storeUrl);

/** The version with the device's id, and the app's pages in the two stores. */
export const ACT_Get_BuildDetails = () =>
  withProgress(async () => {
    try {
      const build = await ACT_getBuildDetails();
      SUB_SetScreenName_Firebase('About_QZ', 'More_Menu', 'More_Menu');
      const { ReadableVersion, UniqueId, Version } = await deviceInformation();
      // A missing build has no check of its own: reading its properties throws, and the catch
      // below turns that into the notification.
      const details = create(PlainString, {
        first: `${ReadableVersion} (${UniqueId}) `,
        second: build!.AndroidShareURL,
        third: build!.IOSShareURL,
        ReleaseDate: build!.ReleaseDate,
      });
      log.info(`${details.first}\n\n${Version}`);
      return details;
    } catch (error) {
      log.warning('There are no build details', error);
      void ACT_showNotificationErrorOccured();
    }
  });
