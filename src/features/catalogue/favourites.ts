import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { children, create } from '../../runtime';
import { ACT_LoadDashBoard_Modified } from '../dashboard/home/loading';
import { FavoriteMainService, type Dashboard, type FavouriteSubServices } from '../dashboard/model';
import { catalogue, serviceNumbered } from './entries';
import { Hide } from './model';
import { openService } from './opening';

/** Opens a favourite service; one that is no longer offered stays closed. */
export async function ACT_QZServices_Favourites({ Unique_Number }: FavouriteSubServices) {
  SUB_SetScreenName_Firebase('OpenFavService', 'Dashboard', 'Dashboard');
  if (!Unique_Number) return;
  await catalogue();
  const entry = serviceNumbered(Unique_Number);
  if (entry?.service_status) await openService(entry, create(Hide, { IsFav: true }));
}

/** A dashboard that has come without favourites, such as a guest's from the menu, is loaded once more with them. */
export const withFavourites = (dashboard: Dashboard) => (children(dashboard, FavoriteMainService).length ? dashboard : ACT_LoadDashBoard_Modified());
