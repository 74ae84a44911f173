import { DSS_CreateLanguageContext } from '../../../common/language';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { isFine } from '../../../common/forms';
import { ACT_showNotificationErrorOccured, create, log, message, withProgress } from '../../../runtime';
import { deviceInformation } from '../../../runtime/device/information';
import type { Root } from '../model';
import { logStep } from '../analytics';
import { gettoldd, GetTolvarDetails, MF_GetNearestTolvarArrayFromXY, MF_TolvarValidation, NewTolvarDropdown_copy } from './model';

/** Has the city find the geo-addresses nearest to the place of a request. */
export async function GetNearestTolvarFromXY({ Location_X, Location_Y }: Root) {
  SUB_SetScreenName_Firebase('GetNearestTolvar', 'Services', 'Services');
  const Language = DSS_CreateLanguageContext();
  const { UniqueId } = await deviceInformation();
  await MF_GetNearestTolvarArrayFromXY({
    coordinateX: Location_X,
    coordinateY: Location_Y,
    lang: Language.Name,
    Language,
    Unique_ID: UniqueId,
  });
}

const others = ['Other', 'أخرى'] as const;
export const isOther = ({ TolvarNo }: NewTolvarDropdown_copy) => others.includes(TolvarNo as 'Other');

/** The geo-addresses that the city has found, and after them any other: a person can always type a number. */
export async function Get_TolvarDropDown(request: Root): Promise<NewTolvarDropdown_copy[]> {
  logStep('Service_TolvarDropdown', request);
  const other = create(NewTolvarDropdown_copy, { TolvarNo: others[DSS_CreateLanguageContext().Name === 'English' ? 0 : 1] });
  try {
    await GetNearestTolvarFromXY(request); // another form may have asked for another place since
    const { UniqueId } = await deviceInformation();
    const near = (await gettoldd({ Unique_ID: UniqueId })) ?? [];
    return [...near.sort((a, b) => (a.TolvarNo! < b.TolvarNo! ? -1 : 1)), other];
  } catch (error) {
    log.warning('The geo-addresses nearby did not come', error);
    return [other];
  }
}

/** No geo-address outlives the place for which it was chosen. */
export const without = {
  Tolvar: '',
  AreaId: 0,
  Building: '',
  Street: '',
  Emirate_E: '',
  Emirate_A: '',
  IsOther: false,
  ShowLabelValue: '',
};

/** The request is about this place now, and no longer asks for one. */
export function takePlace(request: Root, place: Partial<Record<keyof typeof without | 'Location' | 'Location_X' | 'Location_Y', unknown>>) {
  Object.assign(request, without, place, { IsPlaceKnown: true });
  for (const at of ['Location', 'Tolvar'] as const) isFine(request, at, false);
}

/** Takes a geo-address from the list, or lets the person type one. */
export async function SelectTolvarFromArray(row: NewTolvarDropdown_copy, request: Root) {
  if (isOther(row)) Object.assign(request, without, { IsOther: true });
  else await withProgress(() => takeGeoAddress(row.TolvarNo, request));
}

/** The request's place becomes that of the geo-address; when nothing is known of it, the place stays what it was. */
async function takeGeoAddress(Tolvarnum: string | undefined, request: Root, IsOther = false) {
  const details = await GetTolvarDetails({ Tolvarnum });
  if (!details) return void ACT_showNotificationErrorOccured();
  const {
    Tolvarnum: Tolvar,
    Buidling: Building,
    Street,
    areaID: AreaId,
    Emirate_E,
    Emirate_A,
    Location,
    coord_X: Location_X,
    coord_Y: Location_Y,
  } = details;
  takePlace(request, { Tolvar, Building, Street, AreaId, Emirate_E, Emirate_A, IsOther, Location, Location_X, Location_Y });
}

/** Checks the geo-address that a person has typed: only those inside the emirate, in one of its communities, can be served. */
export async function NF_TolvarValidation(request: Root) {
  logStep('Service_TolvarChange', request);
  const Tolvar = request.Tolvar?.replace(/\D/g, ''); // copied, it may bring blanks and invisible signs along
  Object.assign(request, without, { Tolvar, IsOther: true });
  if (!Tolvar) return;
  await withProgress(async () => {
    const found = await MF_TolvarValidation({ TolvarNum: Tolvar });
    if (!found) return void message(['Invalid Tolvar Number!!', 'رقم العنوان الجغرافي غير صحيح']);
    const { COMMUNITY_NUM = '0', EMIRATE_E, EMIRATE_A } = found;
    if (!isServed({ AreaId: Number(COMMUNITY_NUM), Emirate_E: EMIRATE_E, Emirate_A: EMIRATE_A }))
      void message(['Restricted Area', 'هذا العنوان خارج حدود فارنو']);
    else await takeGeoAddress(Tolvar, request, true);
  });
}
export const isServed = ({ Emirate_E, Emirate_A, AreaId }: Pick<Root, 'Emirate_E' | 'Emirate_A' | 'AreaId'>) =>
  (Emirate_E === 'VARNO' || Emirate_A === 'فارنو') && AreaId !== 0;
