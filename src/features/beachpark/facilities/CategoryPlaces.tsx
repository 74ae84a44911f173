/*
 * Shows the places of the category it is opened with, as cards that each fetch their own details.
 * The category gives the title in the visitor's language, and its number goes along to each card
 * to choose the picture. A category without places gets a hint to go back.
 */
import { screen, useSource } from '../../../kit';
import { Cards, EmptyState, Page } from '../../../layouts';
import { say } from '../../../runtime';
import type { FacilityCategory } from '../model';
import { FacilityPlace } from './FacilityPlace';
import { ACT_GetGrillAreasPlaceDetails_Generic } from './places';

/** The places of one kind. */
export default screen(function CategoryPlaces(category: FacilityCategory) {
  return (
    <Page title={say([category.facilityCategoryName, category.facilityCategoryNameAr]) ?? ''}>
      <Cards
        of={useSource(ACT_GetGrillAreasPlaceDetails_Generic, category)}
        empty={
          <EmptyState
            picture="Nothing_here"
            title={['No places here', 'لا توجد أماكن']}
            text={['Please go back and choose another kind.', 'يرجى العودة واختيار نوع آخر.']}
          />
        }
      >
        {place => <FacilityPlace of={place} type={category.categoryPlaceID} />}
      </Cards>
    </Page>
  );
});
