import { screen, useSource } from '../../../kit';
import { Card, Nothing, Page } from '../../../layouts';
import { say } from '../../../runtime';
import type { FacilityCategory } from '../model';
import { Places } from './Facilities';
import { ACT_GetGrillAreasPlaceDetails_Generic } from './places';

/** The places of one kind. */
export default screen(function CategoryPlaces(category: FacilityCategory) {
  const places = useSource(ACT_GetGrillAreasPlaceDetails_Generic, category);
  return (
    <Page title={say([category.facilityCategoryName, category.facilityCategoryNameAr]) ?? ''}>
      <Places type={category.categoryPlaceID} of={places} />
      {places?.length === 0 && (
        <Card>
          <Nothing
            picture="Nothing_here"
            title={['No places here', 'لا توجد أماكن']}
            text={['Please go back and choose another kind.', 'يرجى العودة واختيار نوع آخر.']}
          />
        </Card>
      )}
    </Page>
  );
});
