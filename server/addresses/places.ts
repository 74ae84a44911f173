/*
 * Answers what the app asks about one place: its outline, its door and its address, for a search
 * result, a plot, a community or a tap on the map, and the point to drive to. The first three read
 * the request through askedFor, which checks the token and finds the place by class and id. Each
 * then builds a tree of objects that point to their parents, and returns the root. Outlines leave
 * as text, and the two drive actions turn such text back into a position.
 */
import * as model from '../../src/features/addresses/places/model';
import { create } from '../../src/runtime/objects';
import { geoAddressAt } from '../maps/geoAddresses';
import { housesOn } from '../maps/ground/houses';
import { plotNumbered } from '../maps/ground/plots';
import { parsePosition, type Position } from '../maps/ground/sheet';
import { places } from '../maps/places';
import { answers } from '../serve';
import { speaksArabic, type Session } from '../sessions';
import { located, place, withGeoAddress } from './located';
import { inputOf } from './requests';

/** Points as a text, the longitude first. */
const text = (...points: Position[]) => points.map(({ lat, lng }) => `${lng},${lat}`).join(',');

/**
 * Gives the place with its address in the session's language added, or undefined if class and id
 * lead nowhere. A bad request or a wrong token throws in inputOf before that.
 */
function askedFor(request: string | undefined, session: Session) {
  const { featureclass_id, dgis_id } = inputOf(request, session);
  const found = located(featureclass_id, dgis_id);
  return found && { ...found, Address: found.name[speaksArabic(session) ? 1 : 0] };
}

/** Nobody drives into the middle of a park. */
const gates = new Map(places.filter(({ kind }) => kind === 'park').map(each => [text(...place(each).outline()), each.position]));
/**
 * The middle of the box round all points, not their average, so many points on one side don't pull
 * it over. Corners at 55.1,25.1 and 55.3,25.5 give latitude 25.3 and longitude 55.2. A single
 * point is its own middle.
 */
function middleOf(shape: string): Position | undefined {
  const numbers = shape.split(/[,;]/);
  // Numbers are taken in twos, longitude first, and turned round for parsePosition. Odd indexes
  // yield nothing, as they were used with the one before.
  const points = numbers.flatMap((lng, i) => (i % 2 ? [] : parsePosition(`${numbers[i + 1]},${lng}`)));
  // One unreadable point spoils the whole shape; otherwise the middle would be reckoned from NaN
  // or fail on undefined.
  if (points.includes(undefined)) return;
  const middle = (axis: 'lat' | 'lng') => {
    const values = points.map(point => point![axis]);
    return (Math.min(...values) + Math.max(...values)) / 2;
  };
  return { lat: middle('lat'), lng: middle('lng') };
}
const toDriveTo = (position: Position | undefined) =>
  position && create(model.TolvarNavigation, { Lat: String(position.lat), Longi: String(position.lng) });

export const actions = answers(model, {
  ACT_SmartSearchResult_REST({ Request }, session) {
    const found = askedFor(Request, session);
    if (!found) return;
    const root = create(model.SmartSearchResult_Root);
    // The first object carries the outline, the second one below the door, the number and the
    // address. They hang on different branches of the same root.
    create(model.SmartSearchResult_JsonObject, {
      SHAPE: text(...found.outline()),
      SmartSearchResult_JsonObject_SmartSearchResult_BUILDING: create(model.SmartSearchResult_BUILDING, {
        SmartSearchResult_BUILDING_SmartSearchResult_Root: root,
      }),
    });
    create(model.SmartSearchResult_JsonObject_2, {
      SHAPE: text(found.position),
      Tolvar: found.geoAddress,
      Address: found.Address,
      SmartSearchResult_JsonObject_2_SmartSearchResult_TOLVAR: create(model.SmartSearchResult_TOLVAR, {
        SmartSearchResult_TOLVAR_SmartSearchResult_Root: root,
      }),
    });
    return root;
  },

  ACT_SmartSearchResultParcel_REST({ Request }, session) {
    const found = askedFor(Request, session);
    // Only a place of class 5 goes on; its id is the plot's number as text, so the plot itself can
    // be fetched again.
    const plot = found?.featureClass === '5' && plotNumbered(Number(found.id));
    if (!plot) return;
    const root = create(model.SSR_Parcel_Root);
    create(model.Parcel_JsonObject, {
      SHAPE: text(...found.outline()),
      Address: found.Address,
      Parcel_JsonObject_Parcel_PARCEL: create(model.Parcel_PARCEL, { Parcel_PARCEL_SSR_Parcel_Root: root }),
    });
    // An empty plot gives 0 here and the answer ends with the plot alone. Otherwise the number at
    // the plot's middle leads to the building, or to the known place that stands there.
    const building = housesOn(plot).length && withGeoAddress(geoAddressAt(found.position));
    if (!building) return root;
    create(model.Parcel_JsonObject_2, {
      SHAPE: text(...building.outline()),
      Parcel_JsonObject_2_Parcel_BUILDINGS: create(model.Parcel_BUILDINGS, { Parcel_BUILDINGS_SSR_Parcel_Root: root }),
    });
    create(model.Parcel_JsonObject_3, {
      SHAPE: text(building.position),
      Tolvar: building.geoAddress,
      Parcel_JsonObject_3_Parcel_TOLVAR: create(model.Parcel_TOLVAR, { Parcel_TOLVAR_SSR_Parcel_Root: root }),
    });
    return root;
  },

  ACT_SmartSearchResultCommunity_REST({ Request }, session) {
    const found = askedFor(Request, session);
    if (!found) return;
    const root = create(model.SSR_Community_Root);
    // A community has an outline and an address but no door, so there is no second object.
    create(model.SSR_Community_JsonObject, {
      SHAPE: text(...found.outline()),
      Address: found.Address,
      SSR_Community_JsonObject_SSR_Community_COMMUNITY: create(model.SSR_Community_COMMUNITY, {
        SSR_Community_COMMUNITY_SSR_Community_Root: root,
      }),
    });
    return root;
  },

  ACT_MapTap_REST({ DrawPlot: tapped }, session) {
    const position = parsePosition(`${tapped?.OnTapLat},${tapped?.OnTapLong}`);
    const found = position && withGeoAddress(geoAddressAt(position));
    // Where nothing is built, withGeoAddress gives the plot, class 5. A tap there is answered like
    // a tap on nowhere, with a root that holds only the message.
    if (!found || found.featureClass === '5') return create(model.MapTap_Root, { ExpMessage: 'No data found' });
    const root = create(model.MapTap_Root);
    const about = create(model.MapTap_BuildingInfo, { MapTap_BuildingInfo_MapTap_Root: root });
    create(model.MapTap_JsonObject, {
      Tolvar: found.geoAddress,
      LatLng: `${found.position.lat},${found.position.lng}`,
      Address: found.name[speaksArabic(session) ? 1 : 0],
      MapTap_JsonObject_MapTap_Enterance: create(model.MapTap_Enterance, { MapTap_Enterance_MapTap_BuildingInfo: about }),
    });
    const entrance = create(model.MapTap_EntranceInfo, { MapTap_EntranceInfo_MapTap_Root: root });
    // Here the latitude comes first and semicolons part the points, unlike SHAPE in the other
    // answers.
    create(model.MapTap_JsonObject_2, {
      Coord: found
        .outline()
        .map(({ lat, lng }) => `${lat},${lng}`)
        .join(';'),
      MapTap_JsonObject_2_MapTap_Building: create(model.MapTap_Building, { MapTap_Building_MapTap_EntranceInfo: entrance }),
    });
    return root;
  },

  // A shape that equals a park's outline, character for character as text writes it, leads to the
  // park's own position. Any other leads to the middle of its box.
  ACT_GetCoordinatesForDrive_Barcode: ({ Shape = '' }) => toDriveTo(gates.get(Shape) ?? middleOf(Shape)),
  // This shape is a point with the latitude first, so the two are swapped for middleOf:
  // “25.2,55.3” is passed on as “55.3,25.2”.
  ACT_GetCoordinatesForDrive({ Shape = '' }) {
    const [lat, lng] = Shape.split(',');
    return toDriveTo(middleOf(`${lng},${lat}`));
  },
});
