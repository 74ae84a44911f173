import { rounded } from '../../../common/addresses';
import { explain } from '../../../common/dialogs';
import { ACT_showNotificationErrorOccured, create, log, withProgress, type Screen } from '../../../runtime';
import { reverseGeocode } from '../../../runtime/device/geocoding';
import { Root } from '../model';
import { logStep } from '../analytics';
import { GetNearestTolvarFromXY, takePlace } from './geoAddress';

/** The map moves a copy of the place: whoever turns back leaves the request as it was. */
export const pointOf = ({ Location_X, Location_Y, Service_Header_En, GApiKey }: Root) =>
  create(Root, { Location_X, Location_Y, Service_Header_En, GApiKey });

/** Takes over the point that the person has chosen, with its address, once the geo-addresses near it are known. */
export async function Update_Maps_Location(point: Root, request: Root, here: Screen) {
  logStep('Service_UpdateLocation', request);
  const [Location_X, Location_Y] = [rounded(point.Location_X), rounded(point.Location_Y)];
  const Location = await withProgress(() =>
    reverseGeocode(Number(Location_X), Number(Location_Y)).catch(error => log.warning('The point has no address', error)),
  );
  if (!Location)
    return explain([
      'There is no address here. Please move the map to a street or a building.',
      'لا يوجد عنوان هنا. يرجى تحريك الخريطة إلى شارع أو مبنى.',
    ]);
  await explain([`Selected address is ${Location}`, `العنوان المحدد هو ${Location}`], ['OK', 'حفظ']);
  const place = { Location_X, Location_Y, Location };
  const isFound = await withProgress(() =>
    GetNearestTolvarFromXY(Object.assign(point, place)).then(
      () => true,
      () => false,
    ),
  );
  if (!isFound) return ACT_showNotificationErrorOccured();
  takePlace(request, place);
  here.close();
}
