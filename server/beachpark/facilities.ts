/*
 * Fills a given BookChalet with a fixed list of facility categories, in the order of the table; it
 * returns nothing, as the links to that object are the result.
 */
import * as model from '../../src/features/beachpark/model';
import { FacilityCategory } from '../../src/features/beachpark/model';
import { children, create } from '../../src/runtime/objects';
import { answers } from '../serve';

const categories = [
  ['2', 'Grill areas', 'مناطق الشواء'],
  ['4', 'Playgrounds', 'ملاعب الأطفال'],
  ['3', 'Events', 'الفعاليات'],
  ['1', 'Sports', 'الرياضة'],
] as const;

export const actions = answers(model, {
  IVK_GETFacilityCategories({ BookChalet }) {
    // Categories that are there already stay as they are, so a second call adds no duplicates.
    if (!BookChalet || children(BookChalet, FacilityCategory).length) return;
    for (const [categoryPlaceID, facilityCategoryName, facilityCategoryNameAr] of categories)
      create(FacilityCategory, { categoryPlaceID, facilityCategoryName, facilityCategoryNameAr, FacilityCategory_BookChalet: BookChalet });
  },
});
