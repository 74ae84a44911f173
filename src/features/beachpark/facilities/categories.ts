import { children, withProgress } from '../../../runtime';
import { FacilityCategory, IVK_GETFacilityCategories, type BookChalet } from '../model';

export const GET_FacilityCategories = (BookChalet: BookChalet) => children(BookChalet, FacilityCategory);
/** Has the server hang the categories on the context, if they don't yet. */
export async function loadCategories(BookChalet: BookChalet) {
  if (!GET_FacilityCategories(BookChalet).length)
    await withProgress(() => IVK_GETFacilityCategories({ FacilityCategoryList: [], BookChalet }));
  return GET_FacilityCategories(BookChalet);
}
