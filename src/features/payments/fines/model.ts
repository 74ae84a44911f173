/*
 * Describes the search forms, the card that holds them, and the server's answers for the three
 * kinds of fines. Each answer is a tree of root, response, results and fines, in which the lower
 * object refers to the one above it. fines.ts therefore gets from a root to its fines with child
 * and children, one level at a time, and a level left out would break that walk.
 */
import { decimal, domain, flag, one, serverAction, text } from '../../../runtime/objects';

// What a person looks fines up by.

export class BuildingFines extends domain('QZFines_New.BuildingFines') {
  /**
   * This or ProjectNo must be filled for a search; both may be.
   */
  ParcelId = text;
  ProjectNo = text;
  /**
   * Set by each search in fines.ts and read by the form, which shows its messages only while this
   * is true.
   */
  HasValidationError = flag;
}
export class CompanyFines extends domain('QZFines_New.CompanyFines') {
  TradeLicenseNumber = text;
  HasValidationError = flag;
}
/** A choice about number plates; the choices come with the synchronisation. */
export class VeichleDropDown extends domain('QZFines_New.VeichleDropDown') {
  /** What it is a choice of: 'Source', 'Type' or 'Color'. */
  Kind = text;
  /**
   * The two names serve for display and also as search values, so changing how they are filled
   * changes what the server is asked.
   */
  ValueEn = text;
  ValueAr = text;
}
export class VeichleFines extends domain('QZFines_New.VeichleFines') {
  PlateNumber = text;
  HasValidationError = flag;
  /**
   * Refers to a choice whose Kind is 'Source'. The type itself doesn't enforce this; the form
   * does, by offering only that kind here, and likewise for the two below.
   */
  Veichle_Source = one(() => VeichleDropDown);
  Veichle_Type = one(() => VeichleDropDown);
  Veichle_Color = one(() => VeichleDropDown);
}
/** The card's three forms, of which one is shown. */
export class Visibility extends domain('QZFines_New.Visibility') {
  /**
   * At most one of the three flags is true, as the functions in card.ts set them together. When
   * neither this nor the company flag is set, the search takes the vehicle form.
   */
  BuildingVisibility = flag;
  CompanyVisibility = flag;
  VehicleVisibility = flag;
  Visibility_BuildingFines = one(() => BuildingFines);
  Visibility_CompanyFines = one(() => CompanyFines);
  Visibility_VeichleFines = one(() => VeichleFines);
}

// What the server finds. A response with a status has found nothing.

export class Building_Root extends domain('QZFines_New.Building_Root') {}
export class FetchBuildingFineResponse extends domain('QZFines_New.FetchBuildingFineResponse') {
  /**
   * Filled means nothing was found; empty lets the search open the page.
   */
  Status = text;
  FetchBuildingFineResponse_Building_Root = one(() => Building_Root);
}
export class Building_Results extends domain('QZFines_New.Building_Results') {
  /**
   * Points up to the response, which is how child finds these results from it.
   */
  Building_Results_FetchBuildingFineResponse = one(() => FetchBuildingFineResponse);
}
export class Building_JsonObject extends domain('QZFines_New.Building_JsonObject') {
  /**
   * The number a building fine is paid by; without it the person is told that it can't be paid.
   */
  EpayPvNumber = text;
  FineNumber = text;
  ServiceName = text;
  ServiceNameAR = text;
  FineIssueDate = text;
  /**
   * A decimal, for buildings and companies alike, so their pages format it with two places.
   */
  FineAmount = decimal;
  Building_JsonObject_Building_Results = one(() => Building_Results);
}
export const MF_Buidling_CallREST = serverAction(
  'QZFines_New.MF_Buidling_CallREST',
  { ParcelID: text, ProjectNo: text },
  one(() => Building_Root),
);

export class Comapny_Root extends domain('QZFines_New.Comapny_Root') {}
export class FetchCompanyFineResponse extends domain('QZFines_New.FetchCompanyFineResponse') {
  Status = text;
  FetchCompanyFineResponse_Comapny_Root = one(() => Comapny_Root);
}
export class Company_Results extends domain('QZFines_New.Company_Results') {
  Company_Results_FetchCompanyFineResponse = one(() => FetchCompanyFineResponse);
}
export class Company_JsonObject extends domain('QZFines_New.Company_JsonObject') {
  /**
   * The number a company fine is paid by. SourceSystemVoucherNumber below is the one its card
   * shows.
   */
  OVIKVoucherNo = text;
  FineNumber = text;
  SourceSystemVoucherNumber = text;
  SourceSystemAppRefNo = text;
  ServiceName = text;
  ServiceNameAR = text;
  FineIssueDate = text;
  FineIssueTime = text;
  TradeNameAR = text;
  TradeNameEN = text;
  FineAmount = decimal;
  Company_JsonObject_Company_Results = one(() => Company_Results);
}
export const MF_Company_CallREST = serverAction(
  'QZFines_New.MF_Company_CallREST',
  { License_Num: text },
  one(() => Comapny_Root),
);

export class VehicleRoot extends domain('QZFines_New.VehicleRoot') {}
export class FetchVehicleFineResponse extends domain('QZFines_New.FetchVehicleFineResponse') {
  Status = text;
  FetchVehicleFineResponse_VehicleRoot = one(() => VehicleRoot);
}
/**
 * The entity is called plain Results in the domain, unlike its class here, and the names of the
 * links to and from it follow the entity.
 */
export class VehicleResults extends domain('QZFines_New.Results') {
  Results_FetchVehicleFineResponse = one(() => FetchVehicleFineResponse);
}
export class VehicleResponse extends domain('QZFines_New.VehicleResponse') {
  OVIKVoucherNo = text;
  FineNumber = text;
  ServiceName = text;
  ServiceNameAR = text;
  FineIssueDate = text;
  FineIssueTime = text;
  TradeNameAR = text;
  TradeNameEN = text;
  /**
   * Text here, not a decimal as in the other two kinds, so it can't be passed to toFixed.
   */
  FineAmount = text;
  VehicleResponse_Results = one(() => VehicleResults);
}
/** The source goes by its Arabic name, type and colour by their English ones. */
export const MF_Vehicle_CallREST = serverAction(
  'QZFines_New.MF_Vehicle_CallREST',
  { PlateNumber: text, PlateSource: text, PlateType: text, PlateColor: text },
  one(() => VehicleRoot),
);
