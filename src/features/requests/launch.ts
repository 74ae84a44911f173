import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { cityCentre, hereInCity } from '../../common/location';
import { create, message, open, say, withProgress } from '../../runtime';
import { deviceInformation } from '../../runtime/device/information';
import { headerOf } from '../catalogue/headers';
import { IsFavourite, type Hide, type QZservicesList } from '../catalogue/model';
import { ACT_GetServiceData, GApiCall, PreCheck_DeviceRegistered_QZ247, Root } from './model';
import { isNoiseReport, isNoiseReportOpen, noiseReportClosed } from './noise/hours';
import { prefill } from './sending/contact';
import { logStep } from './analytics';

/** What the catalogue tells of a service, headed as on the page where it was chosen. */
export function serviceIn(entry: QZservicesList, page?: Hide) {
  const [Service_Header_En, Service_Header_Ar] = headerOf(entry.category_id, page);
  return {
    ServiceUniqueID: entry.Unique_Number,
    ServiceId: entry.ServiceId,
    ServiceCategoryId: entry.category_id,
    Service_Name_En: entry.service_title_en,
    Service_Name_Ar: entry.service_title_ar,
    Service_Header_En,
    Service_Header_Ar,
    MainService_En: entry.organization_unit_en,
    MainService_Ar: entry.organization_unit_ar,
    MainServiceRegisterID: entry.category_id,
    Number_Working_Days: entry.sla,
  };
}
/** Begins a request for a service of the catalogue. */
export const startRequest = (entry: QZservicesList, page?: Hide) => Select_services(create(Root, serviceIn(entry, page)));

/** Gets together what the form needs, and opens it. */
export async function Select_services(request: Root) {
  logStep(`Service_UID_${request.ServiceUniqueID}`, request);
  const isNoise = isNoiseReport(request);
  if (isNoise) SUB_SetScreenName_Firebase('RptConstrtNoise', 'Services', 'Services');
  if (isNoise && !isNoiseReportOpen()) return message(noiseReportClosed);
  await withProgress(async () => {
    const [GApiKey] = await Promise.all([GApiCall(), findPlace(request), findAsker(request)]);
    request.GApiKey = GApiKey;
  });
  if (isNoise) open(say(['QZ_24_7_Main.Report_Construction_En_2', 'QZ_24_7_Main.Report_Construction_Ar_2']), request);
  else open(say(['QZ_24_7_Main.Services_QZ247_En_2', 'QZ_24_7_Main.Services_QZ247_Ar_2']), request);
}

/** Learns whether the person has asked before, and in whose name; and whether they keep the service as a favourite. */
export async function findAsker(request: Root) {
  const [service, isRegistered, isFavourite] = await Promise.all([
    ACT_GetServiceData({ serviceTitle: request.Service_Name_En }),
    deviceInformation().then(({ UniqueId }) => PreCheck_DeviceRegistered_QZ247({ UniqueID: UniqueId })),
    IsFavourite({ UniqueNumber: request.ServiceUniqueID }).catch(() => false),
  ]);
  Object.assign(request, {
    isAnonymousType: !!service?.isAnonymous,
    isRegistered: !!isRegistered,
    VerifyOTP: !!isRegistered,
    favouriteButton: !!isFavourite,
  });
  prefill(request, service);
}

const patience = 3000;
const minute = 60_000;

/** Where the person is, if that is known soon enough; else in the middle of the city, and the person says where. */
async function findPlace(request: Root) {
  const tooLate = new Promise<undefined>(passed => setTimeout(passed, patience));
  const found = await Promise.race([hereInCity(patience, minute).catch(() => undefined), tooLate]);
  const { Latitude, Longitude } = found?.here ?? cityCentre();
  Object.assign(request, {
    Location_X: Latitude!.toFixed(),
    Location_Y: Longitude!.toFixed(),
    Location: found?.address,
    IsPlaceKnown: !!found,
  });
}
