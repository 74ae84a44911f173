/*
 * Reads the lists that hang below a dashboard object. Both lists of favourites report a screen
 * name to analytics each time they are read; the tickets don't.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { children } from '../../../runtime';
import { FavoriteMainService, FavouriteSubServices, ParvoloAppointments, type Dashboard } from '../model';

export const GET_ParvoloAppointments = (dashboard: Dashboard) => children(dashboard, ParvoloAppointments);

export function GET_Favourites(dashboard: Dashboard) {
  SUB_SetScreenName_Firebase('Favorite_Service', 'Dashboard', 'Dashboard');
  return children(dashboard, FavoriteMainService);
}
/** The favourite services, those of one main service together. */
export function GET_SubFavourites(dashboard: Dashboard) {
  SUB_SetScreenName_Firebase('SubFavorite_Services', 'Dashboard', 'Dashboard');
  // Main services with 2, 0 and 1 favourites give one list of 3, in that order.
  return children(dashboard, FavoriteMainService).flatMap(main =>
    children(main, FavouriteSubServices).filter(({ isFavourApp }) => isFavourApp),
  );
}
