/*
 * Opens one favourite by its number, and the screen that lists the favourites.
 */
import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { create, open } from '../../runtime';
import { Dashboard, type FavouriteSubServices } from '../dashboard/model';
import { catalogue, serviceNumbered } from './entries';
import { Hide } from './model';
import { openService } from './opening';

/** Opens a favourite service; one that is no longer offered stays closed. */
export async function ACT_QZServices_Favourites({ Unique_Number }: FavouriteSubServices) {
  SUB_SetScreenName_Firebase('OpenFavService', 'Dashboard', 'Dashboard');
  if (!Unique_Number) return;
  // The lookup below does not wait for anything, so the catalogue has to be there first.
  await catalogue();
  const entry = serviceNumbered(Unique_Number);
  // Checked here although openService checks it too: that one would answer with a message.
  if (entry?.service_status) await openService(entry, create(Hide, { IsFav: true }));
}

export const showFavourites = () => open('QZ_24_7_Main.More_Menu_FavApps', create(Dashboard));
