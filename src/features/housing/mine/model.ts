import { domain, flag, number, one, secret, serverAction, text } from '../../../runtime/objects';

/** All plots of a person, and what the page about them shows. */
export class Root_parcel extends domain('Main.Root_parcel') {
  ShowFilter = flag;
  ShowCommList = flag;
  ShowEntitList = flag;
  /** Begins the address of every site plan. */
  AppUrl = text;
}
export class Service_response_parcel extends domain('Main.Service_response_parcel') {
  Service_response_parcel_Root_parcel = one(() => Root_parcel);
}
export class ParcelDetails_parcel extends domain('Main.ParcelDetails_parcel') {
  ParcelDetails_parcel_Service_response_parcel = one(() => Service_response_parcel);
}
export class JsonObject_parcel extends domain('Main.JsonObject_parcel') {
  ItemOpen = flag;
  ParcelNumber = number;
  /** In square metres. */
  Area = number;
  CommNameEn_parcel = text;
  CommNameAr_parcel = text;
  EntitlementEn_parcel = text;
  EntitlementAr_parcel = text;
  /** The plot among its neighbours. */
  Picture = text;
  /** Its site plan; a plot whose plan was never issued has none. */
  DocumentId_parcel = text;
  JsonObject_parcel_ParcelDetails_parcel = one(() => ParcelDetails_parcel);
}

export class Community_Filter extends domain('Main.Community_Filter') {
  isSelected = flag;
  CommNameEn_parcel = text;
  CommNameAr_parcel = text;
  Community_Filter_Root_parcel = one(() => Root_parcel);
}
/** Why a plot is somebody's. */
export class Entitlement_Filter extends domain('Main.Entitlement_Filter') {
  isSelected = flag;
  EntitlementEn_parcel = text;
  EntitlementAr_parcel = text;
  Entitlement_Filter_Root_parcel = one(() => Root_parcel);
}

export const MyParcels = serverAction(
  'Main.MyParcels',
  {},
  one(() => Root_parcel),
);
export const MF_SitePlanDocument_Token = serverAction('Main.MF_SitePlanDocument_Token', { documentID: text }, secret(text));
/** The site plan as base64 text. */
export const MF_Get_Document_Dtls_By_Id = serverAction('Main.MF_Get_Document_Dtls_By_Id', { documentId: text }, secret(text));
