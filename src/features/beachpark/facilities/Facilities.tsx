import { Button, Image, part, Text, useSource } from '../../../kit';
import { Card, Cards, Entries, Entry } from '../../../layouts';
import { open, say, type Pair, type Role } from '../../../runtime';
import type { BookChalet, FacilityCategory } from '../model';
import type { PlaceDetails_JsonObject } from '../places/model';
import { loadCategories } from './categories';
import { FacilityPlace, pictureOf } from './FacilityPlace';
import {
  ACT_GetEventAreasPlaceDetails,
  ACT_GetGrillAreasPlaceDetails,
  ACT_GetSportAreasPlaceDetails,
  Go_To_FacilityCatgory,
} from './places';

/** The kinds of places in the park, and those that most people look for. */
export const Facilities = part(({ of }: { of: BookChalet }) => (
  <>
    <Card title={['What do you need?', 'ما الذي تحتاج إليه؟']}>
      <Entries of={useSource(loadCategories, of)} empty={null}>
        {category => <Category of={category} />}
      </Entries>
    </Card>
    <Places title={['Grill areas', 'مناطق الشواء']} type="2" of={useSource(ACT_GetGrillAreasPlaceDetails)} />
    <Places title={['Sports areas', 'مناطق الرياضة']} type="1" of={useSource(ACT_GetSportAreasPlaceDetails)} />
    <Places title={['Event areas', 'مناطق الفعاليات']} type="3" of={useSource(ACT_GetEventAreasPlaceDetails)} />
    <Button
      look="btnText"
      icon="globe"
      text={['The map on the park’s website', 'الخريطة على موقع الحديقة']}
      run={() => void open(say(['Al_Sorvel.BookFacilityMap_En', 'Al_Sorvel.BookFacilityMap_Ar']))}
    />
  </>
));

const visitors: Role[] = ['User', 'Anonymous', 'QuoravelAdmin'];

const Category = part(({ of }: { of: FacilityCategory }) => {
  const picture = pictureOf(of.categoryPlaceID);
  return (
    <Entry
      picture={picture && <Image name={picture} look="parkCategoryPicture" />}
      title={say([of.facilityCategoryName, of.facilityCategoryNameAr]) ?? ''}
      roles={visitors}
      run={() => Go_To_FacilityCatgory(of)}
    />
  );
});

interface Listed {
  title?: Pair;
  /** The number of their type. */
  type?: string;
  of: readonly PlaceDetails_JsonObject[] | undefined;
}
export const Places = part(({ title, type, of: places }: Listed) =>
  places?.length === 0 ? null : (
    <>
      {title && <Text role="heading" look="headline" text={title} />}
      <Cards of={places} empty={null}>
        {place => <FacilityPlace of={place} type={type} />}
      </Cards>
    </>
  ),
);
