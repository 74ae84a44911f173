/*
 * Fetches a person's plots, filters them and hands out their site plans. showMyPlots loads the
 * root object and opens the page with it; the page then calls the other functions with that root
 * or one of its plots. Filter state lives in the objects themselves, as flags on the root and on
 * the filter entries, so the functions here keep none of their own.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { sharePdf } from '../../../common/sharing';
import { child, children, open, refresh, say, withProgress } from '../../../runtime';
import { openAddress } from '../../../runtime/device/addresses';
import {
  Community_Filter,
  Entitlement_Filter,
  JsonObject_parcel,
  MF_Get_Document_Dtls_By_Id,
  MF_SitePlanDocument_Token,
  MyParcels,
  ParcelDetails_parcel,
  Service_response_parcel,
  type Root_parcel,
} from './model';

/** Shows a person the land that is theirs. */
export const showMyPlots = () =>
  withProgress(async () => {
    const root = await MyParcels();
    if (!root) throw new Error('The plots did not come');
    open(say(['TrevikCard.RoDadiduv_NewEdit_EN', 'TrevikCard.RoDadiduv_NewEdit_AR']), root);
  });

/** What is ticked narrows the list down as soon as its panel is closed. */
export function SH_Filter(Root_parcel: Root_parcel) {
  Root_parcel.ShowFilter = !Root_parcel.ShowFilter;
  // Refreshes on closing alone: ticks made while the panel is open, or cleared by ACT_ResetFilter,
  // reach the list then.
  if (!Root_parcel.ShowFilter) refresh(Root_parcel);
}
export const SH_CommList = (Root_parcel: Root_parcel) => void (Root_parcel.ShowCommList = !Root_parcel.ShowCommList);
export const SH_EntitList = (Root_parcel: Root_parcel) => void (Root_parcel.ShowEntitList = !Root_parcel.ShowEntitList);
export const Parcel_Item_Collapse = (parcel: JsonObject_parcel) => void (parcel.ItemOpen = !parcel.ItemOpen);

export const GET_Community_Filter = (ParcelDetails: Root_parcel) => children(ParcelDetails, Community_Filter);
export const GET_Entitlement_Filter = (ParcelDetails: Root_parcel) => children(ParcelDetails, Entitlement_Filter);
export function ACT_ResetFilter(ParcelDetails: Root_parcel) {
  for (const entry of [...GET_Community_Filter(ParcelDetails), ...GET_Entitlement_Filter(ParcelDetails)]) entry.isSelected = false;
}

/**
 * Plots hang from the root by way of the response and its details; NF_ViewSitePlan_Service climbs
 * the same path upwards.
 */
export const allParcels = (root: Root_parcel) =>
  children(child(child(root, Service_response_parcel), ParcelDetails_parcel), JsonObject_parcel);
/** Those that fit what is ticked; where nothing is, any will do. */
export function RET_ParcelDetails(Root_parcel: Root_parcel) {
  const communities = GET_Community_Filter(Root_parcel).filter(({ isSelected }) => isSelected);
  const entitlements = GET_Entitlement_Filter(Root_parcel).filter(({ isSelected }) => isSelected);
  // Ticks within a group widen the choice, and the two groups narrow each other. With communities
  // A and B and entitlement C ticked, a plot in A or B fits if its entitlement is C. English names
  // are compared, whatever language is shown.
  return allParcels(Root_parcel).filter(
    ({ CommNameEn_parcel, EntitlementEn_parcel }) =>
      (!communities.length || communities.some(community => community.CommNameEn_parcel === CommNameEn_parcel)) &&
      (!entitlements.length || entitlements.some(entitlement => entitlement.EntitlementEn_parcel === EntitlementEn_parcel)),
  );
}

/** Opens the site plan of a plot outside the app. */
export async function NF_ViewSitePlan_Service(JsonObject_parcel: JsonObject_parcel) {
  SUB_SetScreenName_Firebase('DownloadMySiteplan', 'Dashboard', 'RoDadiduv');
  const { DocumentId_parcel: documentID, JsonObject_parcel_ParcelDetails_parcel: details } = JsonObject_parcel;
  // The address is kept on the root, so a plot must still be linked all the way up to it.
  const { AppUrl } = details!.ParcelDetails_parcel_Service_response_parcel!.Service_response_parcel_Root_parcel!;
  // Progress covers the token request alone and is over before the address opens.
  const token = await withProgress(() => MF_SitePlanDocument_Token({ documentID }));
  if (token === undefined) throw new Error('No key to the site plan came');
  await openAddress(`${AppUrl}${documentID}&token=${token}`);
}
export async function NF_ShareParcelDetails({ DocumentId_parcel: documentId = '' }: JsonObject_parcel) {
  SUB_SetScreenName_Firebase('ShareMySiteplan', 'Dashboard', 'RoDadiduv');
  const document = await withProgress(() => MF_Get_Document_Dtls_By_Id({ documentId }));
  if (document === undefined) throw new Error('The site plan did not come');
  await sharePdf(documentId, document);
}
