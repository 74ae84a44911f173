import { domain, flag, one, secret, serverAction, some, text } from '../../runtime/objects';

/** What is typed on the card hub. */
export class TolvarRequest extends domain('Tolvar.TolvarRequest') {
  TolvarNumber = text;
  HasValidationError = flag;
}

/** One page on which addresses are searched. */
export class TolvarSearch extends domain('Tolvar.TolvarSearch') {
  /** A geo-address number, a name or a written address. */
  TolvarNo = text;
  /** What was found is shown. */
  ShowDetails = flag;
  /** The search was started with nothing in it. */
  HasError = flag;
}

/** Of all requests to the address service; it shows that the app may ask. */
export const MF_Tolvar_REST_Token = serverAction('CommonModule.MF_Tolvar_REST_Token', {}, secret(text));
const request = { Request: secret(text) };

// What a search has found. Each answer of the address service has its things in sections.

export class SmartSearch_Root extends domain('Tolvar.SmartSearch_Root') {
  /** There is nothing in it. */
  IsExp = flag;
}
export class SmartSearch_LEVEL1 extends domain('Tolvar.SmartSearch_LEVEL1') {
  SmartSearch_LEVEL1_SmartSearch_Root = one(() => SmartSearch_Root);
}
export class SmartSearch_AUTOFILL extends domain('Tolvar.SmartSearch_AUTOFILL') {
  SmartSearch_AUTOFILL_SmartSearch_LEVEL1 = one(() => SmartSearch_LEVEL1);
}
export class SmartSearch_JsonObject extends domain('Tolvar.SmartSearch_JsonObject') {
  /** "5" is a plot, "6" a community, "3" a park; all others are buildings and places. */
  Featureclass_id = text;
  /** Names it among those of its class. */
  Dgis_id = text;
  Text = text;
  Category = text;
  Emirate = text;
  /** "AddedToFav" marks a favourite. */
  Rank = text;
  Hits = text;
  Score = text;
  /** In kilometres, from where the person was. */
  Distance = text;
  SmartSearch_JsonObject_SmartSearch_AUTOFILL = one(() => SmartSearch_AUTOFILL);
}
export const ACT_SmartSearch_REST = serverAction(
  'Tolvar.ACT_SmartSearch_REST',
  request,
  one(() => SmartSearch_Root),
);

// What people have opened before, and what they keep.

export class History_Copy extends domain('Tolvar.History_Copy') {
  Featureclass_id = text;
  Dgis_id = text;
  Text = text;
  Category = text;
  Emirates = text;
  Rank = text;
  Distance = text;
}
const opened = { Text: text, Category: text, Emirates: text, FeatureID: text, DgisID: text, Distance: text };
export const SaveTolvarSearch_Device = serverAction('Tolvar.SaveTolvarSearch_Device', { UniqueID: text, ...opened });
export const SaveSearchResults_PortalUser = serverAction('Tolvar.SaveSearchResults_PortalUser', opened);
const history = some(() => History_Copy);
export const GEDevicce_TolvarHistory = serverAction(
  'Tolvar.GEDevicce_TolvarHistory',
  { uniqueID: text, SearchHistoryList_NP: history },
  history,
);
export const PrepareSearchHistory = serverAction('Tolvar.PrepareSearchHistory', { SearchHistoryList_NP: history }, history);

/** The page of favourite places. */
export class Fav_Info extends domain('Tolvar.Fav_Info') {
  /** Falls while one of them is removed: the list comes anew. */
  ShowContent = flag;
}
export class Favorites_Copy extends domain('Tolvar.Favorites_Copy') {
  Featureclass_id = text;
  Dgis_id = text;
  UserName = text;
  Text = text;
  Category = text;
  Emirates = text;
}
export const GET_CurrentUSer = serverAction('Tolvar.GET_CurrentUSer', {}, text);
const hit = { SmartSearch_JsonObject: one(() => SmartSearch_JsonObject) };
export const ACT_IsAvailableInFav = serverAction('Tolvar.ACT_IsAvailableInFav', { ...hit, UserName: text }, flag);
/** Answers false where it was one already. */
export const ACT_AddToFav = serverAction('Tolvar.ACT_AddToFav', hit, flag);
export const DS_GetFavList = serverAction(
  'Tolvar.DS_GetFavList',
  {},
  some(() => Favorites_Copy),
);
export const ACT_RemoveFromFav_MF = serverAction('Tolvar.ACT_RemoveFromFav_MF', { Favorites_Copy: one(() => Favorites_Copy) });
/** Keeps for the device that its guest was on the way to the favourites. */
export const SUB_SaveDeviceStatusForTolvar = serverAction('Tolvar.SUB_SaveDeviceStatusForTolvar', { UniqueID: text });

/** What a plate says, whatever its code holds besides. */
export const ACT_GetTolvarFromURL = serverAction('Tolvar.ACT_GetTolvarFromURL', { ScannedURL: text }, text);
