/*
 * Searches for fines, loads them for their pages and starts their payment. A search asks the
 * server once just to learn whether there is something to show, then opens the page with the form;
 * the page asks again through its ACT_…_CallMF function and takes the fines from that second
 * answer. Both go through the same askFor function, so a change to a request reaches search and
 * list alike.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { ACT_showNotificationErrorOccured, child, children, create, message, open, setting, withProgress } from '../../../runtime';
import { search } from '../model';
import { ACT_SearchAndPay, tellUnpayable } from '../search/search';
import {
  Building_JsonObject,
  Building_Results,
  Company_JsonObject,
  Company_Results,
  FetchBuildingFineResponse,
  FetchCompanyFineResponse,
  FetchVehicleFineResponse,
  MF_Buidling_CallREST,
  MF_Company_CallREST,
  MF_Vehicle_CallREST,
  VehicleResponse,
  VehicleResults,
  type BuildingFines,
  type CompanyFines,
  type VeichleFines,
} from './model';

const askForBuilding = ({ ParcelId, ProjectNo }: BuildingFines) => MF_Buidling_CallREST({ ParcelID: ParcelId, ProjectNo });
const askForCompany = ({ TradeLicenseNumber }: CompanyFines) => MF_Company_CallREST({ License_Num: TradeLicenseNumber });
/**
 * Sends names, not the chosen objects. The find call below has made sure that all four are filled
 * before it asks.
 */
const askForVehicle = ({ PlateNumber, Veichle_Source, Veichle_Type, Veichle_Color }: VeichleFines) =>
  MF_Vehicle_CallREST({
    PlateNumber,
    PlateSource: Veichle_Source?.ValueAr,
    PlateType: Veichle_Type?.ValueEn,
    PlateColor: Veichle_Color?.ValueEn,
  });

/** Leads to the fines, or says that there are none, or what the form lacks. */
async function find(
  screen: string,
  form: { HasValidationError: boolean },
  isComplete: boolean,
  ask: () => Promise<{ Status?: string } | undefined>,
  show: () => void,
) {
  SUB_SetScreenName_Firebase(screen, 'QZFines', 'Home');
  // Set on each search, so a completed form loses its messages again. An incomplete one stops here
  // without asking the server.
  form.HasValidationError = !isComplete;
  if (!isComplete) return;
  const response = await withProgress(ask);
  // No response at all is a failure and is told as such; only a response with a Status means that
  // there are no fines.
  if (!response) return ACT_showNotificationErrorOccured();
  if (response.Status) return message(['Fines records not found', 'لم يتم العثور على سجلات الغرامات']);
  // The response is dropped here: the page gets the form and loads the fines itself.
  show();
}

/**
 * One of the two numbers makes the form complete; the other is then sent empty.
 */
export const Nav_BuildingFines = (form: BuildingFines) =>
  find(
    'Building_Fines',
    form,
    !!(form.ParcelId || form.ProjectNo),
    async () => child(await askForBuilding(form), FetchBuildingFineResponse),
    () => open('QZFines_New.Building_Page', form),
  );
export const Nav_CompanyFines = (form: CompanyFines) =>
  find(
    'Company_Fines',
    form,
    !!form.TradeLicenseNumber,
    async () => child(await askForCompany(form), FetchCompanyFineResponse),
    () => open('QZFines_New.Company_Page', form),
  );
/**
 * All four are needed: a plate number without its colour, say, is not searched for.
 */
export const Nav_VehicleFines = (form: VeichleFines) =>
  find(
    'Vehicle_Fines',
    form,
    !!(form.PlateNumber && form.Veichle_Source && form.Veichle_Type && form.Veichle_Color),
    async () => child(await askForVehicle(form), FetchVehicleFineResponse),
    () => open('QZFines_New.Vehicle_Page', form),
  );

/** A list that gets no answer hasn't loaded: it doesn't say that there is no fine. */
function answered<Root>(root: Root | undefined): Root {
  if (!root) throw new Error('The fines did not come');
  return root;
}
/**
 * Walks down the answer, from root to response to results, and returns the fines under it. A
 * missing root throws, so the page does not take it for an empty list.
 */
export async function ACT_BuildingFines_CallMF(form: BuildingFines) {
  SUB_SetScreenName_Firebase('BuildingFine_Details', 'QZFines', 'Home');
  return children(child(child(answered(await askForBuilding(form)), FetchBuildingFineResponse), Building_Results), Building_JsonObject);
}
export async function ACT_CompanyFines_CallMF(form: CompanyFines) {
  SUB_SetScreenName_Firebase('Company_FineDetails', 'QZFines', 'Home');
  return children(child(child(answered(await askForCompany(form)), FetchCompanyFineResponse), Company_Results), Company_JsonObject);
}
export async function ACT_VFines_CallMF(form: VeichleFines) {
  SUB_SetScreenName_Firebase('Vehicle_FineDetails', 'QZFines', 'Home');
  return children(child(child(answered(await askForVehicle(form)), FetchVehicleFineResponse), VehicleResults), VehicleResponse);
}

/**
 * A fine without a voucher number can't be looked up for payment, so the person is told instead.
 * Otherwise the number becomes the value of a new search, as if it had been typed in there.
 */
async function payFine(value: string | undefined) {
  if (!value) return tellUnpayable();
  await ACT_SearchAndPay(create(search, { value }), setting('CommonModule.QZFinespayment_EN'), setting('CommonModule.QZFinespayment_AR'));
}
/**
 * Buildings pay by EpayPvNumber, the other two kinds by OVIKVoucherNo.
 */
export const ACT_PayBuildingFine = ({ EpayPvNumber }: Building_JsonObject) => payFine(EpayPvNumber);
export const ACT_PayCoompanyFine = ({ OVIKVoucherNo }: Company_JsonObject) => payFine(OVIKVoucherNo);
export const ACT_PayVehicleFine = ({ OVIKVoucherNo }: VehicleResponse) => payFine(OVIKVoucherNo);
