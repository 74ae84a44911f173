/*
 * Offers the places in the park in two ways: by category, as tiles that lead to a page of their
 * own, and directly, as rows of grill, sports and event areas. The categories and the three rows
 * each have a source of their own, so each shows as soon as it has loaded, without waiting for the
 * others. The number of the type travels with each row down to its cards, where it picks the
 * picture.
 */
import { Button, Carousel, Image, List, part, Text, useSource } from '../../../kit';
import { Card, Loading } from '../../../layouts';
import { Tile } from '../../../layouts/Tile';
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
      <Categories of={of} />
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

/**
 * Handed to each category tile as its roles.
 */
const visitors: Role[] = ['User', 'Anonymous', 'QuoravelAdmin'];

const Categories = part(({ of }: { of: BookChalet }) => {
  // Loaded for the context of the page, unlike the rows of places, whose sources take no argument.
  const categories = useSource(loadCategories, of);
  // Only a missing list counts as loading; an empty one is truthy and goes to List.
  return categories ? (
    <List of={categories} columns={3}>
      {category => <Category of={category} />}
    </List>
  ) : (
    <Loading />
  );
});
const Category = part(({ of }: { of: FacilityCategory }) => {
  // Undefined for a number without a picture; the tile then gets none, rather than an Image
  // without a name.
  const picture = pictureOf(of.categoryPlaceID);
  return (
    <Tile
      picture={picture && <Image name={picture} look="tilePicture" />}
      title={say([of.facilityCategoryName, of.facilityCategoryNameAr])}
      roles={visitors}
      run={() => Go_To_FacilityCatgory(of)}
    />
  );
});

/**
 * What a row needs. The type is written out by hand for each, and has to fit both the source and
 * the table of pictures: '2' goes with the grill areas.
 */
interface Listed {
  title: Pair;
  /** The number of their type. */
  type: string;
  /**
   * Undefined while loading, which shows the heading over a loading card. An empty list hides the
   * whole row, heading included.
   */
  of: readonly PlaceDetails_JsonObject[] | undefined;
}
/** Places of one kind, side by side. */
const Places = part(({ title, type, of: places }: Listed) =>
  places?.length === 0 ? null : (
    <>
      <Text role="heading" look="headline" text={title} />
      {places ? (
        <Carousel of={places} label={title}>
          {place => <FacilityPlace of={place} type={type} />}
        </Carousel>
      ) : (
        <Card>
          <Loading />
        </Card>
      )}
    </>
  ),
);
