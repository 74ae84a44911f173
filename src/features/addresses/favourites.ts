/*
 * Adds, marks, lists and removes favourites, and sends guests to sign in first. The mark lives in
 * the Rank of a row: markFavourite sets it from the server's answer, and add sets it as soon as a
 * place is kept. Changes end in refresh, so that sources which show the same places elsewhere are
 * asked again.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { memoizePerUser } from '../../common/memoizePerUser';
import { Act_IsAnonymus } from '../../common/model';
import { create, log, message, open, refresh, withProgress, type Pair } from '../../runtime';
import { deviceInformation } from '../../runtime/device/information';
import { ResponseError } from '../../runtime/server/connection';
import { DSS_CreateGluuLoginContext } from '../accounts/signin/entry';
import { ACT_GetHistory } from './history';
import {
  ACT_AddToFav,
  ACT_IsAvailableInFav,
  ACT_RemoveFromFav_MF,
  DS_GetFavList,
  Fav_Info,
  GET_CurrentUSer,
  SmartSearch_JsonObject,
  SUB_SaveDeviceStatusForTolvar,
  type Favorites_Copy,
  type History_Copy,
} from './model';
import { openPlace, searching } from './places/opening';

export const isKept = ({ Rank }: { Rank?: string }) => Rank === 'AddedToFav';

/**
 * Kept per user, so that marking many hits needn't ask for the name each time.
 */
const userName = memoizePerUser(GET_CurrentUSer);
/** The hits are there at once; which of them are favourites follows, and is no matter if it doesn't. */
export async function markFavourite(hit: SmartSearch_JsonObject) {
  try {
    const isFavourite = await ACT_IsAvailableInFav({ SmartSearch_JsonObject: hit, UserName: await userName() });
    // Rank is cleared only where it holds the favourite mark. Another value that came with the hit
    // stays as it is.
    if (isFavourite) hit.Rank = 'AddedToFav';
    else if (isKept(hit)) hit.Rank = undefined;
  } catch (error) {
    log.warning('Whether this is a favourite remains open', error);
  }
}

const full: Pair = [
  'You can’t keep any more favourites. Please remove one first.',
  'لا يمكن إضافة المزيد من الأماكن المفضلة. يرجى إزالة أحدها أولًا.',
];
/**
 * Here place is what the server gets and row is what the screen shows. For a hit they are one
 * object, but for a history entry they are two, and the star needs the mark on the row.
 */
async function add(place: SmartSearch_JsonObject, row: { Rank?: string }, isOneAlready: Pair) {
  let isNew: boolean | undefined;
  try {
    isNew = await ACT_AddToFav({ SmartSearch_JsonObject: place });
  } catch (error) {
    // Status 429 is taken to mean that the list is full: the person is told, and the row stays
    // unmarked. Any other error goes on to the caller.
    if (error instanceof ResponseError && error.status === 429) return message(full);
    throw error;
  }
  // The test is for undefined and not for a falsy value, because false is a proper answer: the
  // place was a favourite already. It is marked all the same, with the other message.
  if (isNew === undefined) throw new Error('Whether it is a favourite now remains open');
  row.Rank = 'AddedToFav';
  refresh(markFavourite, ACT_GetHistory, ACT_GetFavorites);
  await message(isNew ? ['Added to Favorites', 'أضيفت إلى المفضلة'] : isOneAlready);
}
export const ACT_AddToFavorites = (hit: SmartSearch_JsonObject) => add(hit, hit, ['Already available', 'تمت الاضافة مسبقاً']);
export function ACT_AddToFavoritesFromSearchHistory(before: History_Copy) {
  SUB_SetScreenName_Firebase('Tolvar_Favourite', 'Tolvar', 'Home');
  // History rows say Emirates where a hit says Emirate, so the field is renamed on the way into
  // the new object.
  const { Emirates: Emirate, Featureclass_id, Dgis_id, Text, Category, Rank, Distance } = before;
  const place = create(SmartSearch_JsonObject, { Featureclass_id, Dgis_id, Text, Category, Emirate, Rank, Distance });
  return add(place, before, ['Already available', 'تمت اضافتها مسبقأ']);
}

/** A guest is sent to sign in, and comes back to the favourites by itself. */
export const ACT_CheckLoginForAddToFavorites = () =>
  withProgress(async () => {
    // Only a plain false counts as signed in. With any other answer the person is taken for a
    // guest.
    if ((await Act_IsAnonymus()) === false) return openFavourites();
    const { UniqueId: UniqueID } = await deviceInformation();
    await DSS_CreateGluuLoginContext(() => SUB_SaveDeviceStatusForTolvar({ UniqueID }));
  });
/**
 * ShowContent has to be set here, since the page draws no list while it is unset.
 */
export const openFavourites = () => open('Tolvar.FavoritePlaces', create(Fav_Info, { ShowContent: true }));

/** Without an answer nobody is told that there are none. */
export async function ACT_GetFavorites() {
  const favourites = await DS_GetFavList();
  if (!favourites) throw new Error('The favourite places did not come');
  return favourites;
}
export const ACT_SearchFromFavorites = (favourite: Favorites_Copy) =>
  withProgress(() => openPlace(favourite, { areas: ['6', '3'] }), searching);

/** The list is made anew, as the city keeps it then. */
export const ACT_RemoveFromFav = (Favorites_Copy: Favorites_Copy, info: Fav_Info) =>
  withProgress(async () => {
    info.ShowContent = false;
    try {
      await ACT_RemoveFromFav_MF({ Favorites_Copy });
    } finally {
      // Raised in finally, because after a failed removal the list would otherwise stay hidden.
      // The error still goes on from here.
      info.ShowContent = true;
      refresh(markFavourite, ACT_GetHistory);
    }
  });
