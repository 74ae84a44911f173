/*
 * Turns a place that can be booked into a card with its picture, features and buttons. Name and
 * description come with the place and show at once; floor, access and the other details are
 * fetched for each card and fill in later. The type isn't read from the place but passed in by the
 * list around it.
 */
import { part, useSource } from '../../../kit';
import { say } from '../../../runtime';
import type { PictureName } from '../../../theme/pictures';
import { ACT_GetPlaceDetailsByPlaceDidByDetails } from '../places/details';
import { ACT_NavigateToPlace_ByDetails } from '../places/directions';
import type { PlaceDetails_JsonObject } from '../places/model';
import { ParkPlace, type parkWords } from '../places/ParkPlace';
import { ACT_BookFacilityNow } from './places';

/**
 * Typed after parkWords, so a label that is added there has to be given here too before this
 * compiles.
 */
const words: typeof parkWords = {
  capacity: ['Capacity:', 'القدرة الاستيعابية :'],
  area: ['Area/Size:', 'المساحة :'],
  floor: ['Floor Type:', 'نوع الأرضية:'],
  access: ['Access Type:', 'نوع الوصول:'],
  fare: ['Booking Fare:', 'أجرة الحجز:'],
};

/** By the number of the places' type. */
const pictures: { [type: string]: PictureName | undefined } = {
  '1': 'Sports',
  '2': 'Grill_area',
  '3': 'Events',
  '4': 'Play_ground',
  '5': 'Events',
};
/**
 * '2' gives 'Grill_area'; a missing or unlisted type gives undefined, and the card is passed no
 * picture.
 */
export const pictureOf = (type = '') => pictures[type];

interface Props {
  of: PlaceDetails_JsonObject;
  /** The number of its type. */
  type?: string;
}
/** A place that can be booked; it fetches its details itself. */
export const FacilityPlace = part(({ of: place, type }: Props) => {
  // Undefined at first, which is why floor and access fall back to empty texts below.
  const details = useSource(ACT_GetPlaceDetailsByPlaceDidByDetails, place);
  return (
    <ParkPlace
      picture={pictureOf(type)}
      name={say([place.PlaceDetailedName, place.PlaceDetailedNameAr])}
      description={say([place.PlaceDescription, place.PlaceDescriptionAr])}
      details={details}
      floor={[details?.FloorType ?? '', details?.FloorTypeAr ?? '']}
      access={[details?.AccessType ?? '', details?.AccessTypeAr ?? '']}
      words={words}
      navigate={() => ACT_NavigateToPlace_ByDetails(place)}
      text={['Book Facility', 'احجز الآن']}
      run={() => ACT_BookFacilityNow(place)}
    />
  );
});
