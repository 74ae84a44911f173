/*
 * Answers three questions about places: those of a guide type, those of a booking type, and one by
 * its number. Each action takes places from the shared list and copies them into new objects,
 * which are tied to their answer from the child's side, so only the answer is returned.
 */
import Big from 'big.js';
import * as model from '../../src/features/beachpark/places/model';
import {
  ByLocation_JsonObject,
  ByLocation_Response,
  PlaceByD_ID_PlaceDetail,
  PlaceByD_ID_Response,
  PlaceByD_ID_Root,
  PlaceDetails_JsonObject,
  PlaceDetails_Response,
} from '../../src/features/beachpark/places/model';
import { create } from '../../src/runtime/objects';
import { answers } from '../serve';
import { placeNumbered, placesInGuide, placesToBook, type Details, type Place } from './places';

export const about = ({ id, name, description, position }: Place) => ({
  PlaceDetailId: id,
  PlaceDetailedName: name[0],
  PlaceDetailedNameAr: name[1],
  PlaceDescription: description[0],
  PlaceDescriptionAr: description[1],
  PlaceLatitude: Big(position.lat),
  PlaceLongitude: Big(position.lng),
});
/**
 * Numbers become text, but the fare becomes a Big, so "99.50" stays exact. A place without a fare
 * gets no price rather than zero.
 */
export const detailsFor = ({ people, squareMetres, floor, access, fare }: Details) => ({
  PlaceCapacity: String(people),
  PlaceArea: String(squareMetres),
  FloorType: floor[0],
  FloorTypeAr: floor[1],
  AccessType: access[0],
  AccessTypeAr: access[1],
  Price: fare ? Big(fare) : undefined,
});

export const actions = answers(model, {
  GetPlaceByLocationREST({ PlaceID }) {
    // Made before the places, as each of them points to it; an unknown type leaves it without any.
    const answer = create(ByLocation_Response);
    for (const place of placesInGuide(PlaceID))
      create(ByLocation_JsonObject, { ...about(place), ByLocation_JsonObject_ByLocation_Response: answer });
    return answer;
  },
  // The type is numbered as in the bookings: "3" means lawns and stages here, but playgrounds in
  // the guide.
  GetPlaceDetails({ PlaceID }) {
    const answer = create(PlaceDetails_Response);
    for (const place of placesToBook(PlaceID))
      create(PlaceDetails_JsonObject, { ...about(place), PlaceDetails_JsonObject_PlaceDetails_Response: answer });
    return answer;
  },
  ACT_GetPlaceDetailsByPlaceD_id({ PlaceDetailId }) {
    const place = placeNumbered(PlaceDetailId);
    // An unknown number still gets a root, with IsSuccess false and no response below it.
    const root = create(PlaceByD_ID_Root, { IsSuccess: !!place });
    if (!place) return root;
    const response = create(PlaceByD_ID_Response, { PlaceByD_ID_Response_PlaceByD_ID_Root: root });
    const { PlaceLatitude, PlaceLongitude } = about(place);
    create(PlaceByD_ID_PlaceDetail, {
      ...detailsFor(place.details),
      PlaceLatitude,
      PlaceLongitude,
      PlaceByD_ID_PlaceDetail_PlaceByD_ID_Response: response,
    });
    return root;
  },
});
