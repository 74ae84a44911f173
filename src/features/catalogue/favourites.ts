import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import type { FavouriteSubServices } from '../dashboard/model';
import { open, say } from '../../runtime';

/** Opens a favourite service. */
export function ACT_QZServices_Favourites({ Unique_Number }: FavouriteSubServices) {
  SUB_SetScreenName_Firebase('OpenFavService', 'Dashboard', 'Dashboard');
  if (Unique_Number) open(say(['QZ_24_7_Main.Services_QZ247_En_2', 'QZ_24_7_Main.Services_QZ247_Ar_2']));
}
