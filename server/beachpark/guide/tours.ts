/*
 * Turns the name of a tour into the records of its stops. The numbers listed for the tour are
 * looked up among the park's places, and each place is copied into one record, in walking order.
 * Pairs are split into English and Arabic, and the picture follows the kind of place, with palms
 * for kinds that have none.
 */
import { TourData_2 } from '../../../src/features/beachpark/guide/model';
import { create } from '../../../src/runtime/objects';
import { drawingUrl } from '../../drawings';
import { placeNumbered, type Place } from '../places';

/** The stops of each tour, in the order in which one walks. */
const tours: Record<string, number[] | undefined> = {
  GeneralTour: [181, 131, 191, 161, 141, 122],
  BeachTour: [191, 101, 112, 182, 192],
  KidsTour: [131, 181, 191, 161, 182],
  SmartTour: [241, 283, 284, 161],
  FamilyTour: [121, 131, 191, 141, 261],
  SpecialTour: [251, 231, 261, 271],
};
// oxfmt-ignore
const pictures: Partial<Record<Place['kind'], string>> = {
  chalet: 'chalet', grill: 'grill', playground: 'play', lawn: 'palms', sport: 'sport', stage: 'stage', café: 'café', beach: 'beach', 'smart place': 'smart', seats: 'seats', track: 'track', picnic: 'picnic', 'prayer room': 'mosque', bicycles: 'bicycles', wheelchairs: 'wheelchair',
};
/** A tour has two cafés, so this one shows what else it has. */
const kiosk = 182;

/**
 * An unknown or missing tour gives an empty list: the own-property check keeps a name like
 * "constructor" from reaching the prototype.
 */
export const stopsOf = (tour = '') =>
  (Object.hasOwn(tours, tour) ? tours[tour]! : []).map(number => {
    // Each number in tours must exist among the places, or this line throws.
    const { name, description, position, kind } = placeNumbered(number)!;
    return create(TourData_2, {
      PlaceName: name[0],
      PlaceName_AR: name[1],
      PlaceDescription_EN: description[0],
      PlaceDescription_AR: description[1],
      PlacePriviewURL: drawingUrl(number === kiosk ? 'juice' : (pictures[kind] ?? 'palms')),
      PlaceLatitude: position.lat.toFixed(6),
      PlaceLongitude: position.lng.toFixed(6),
    });
  });
