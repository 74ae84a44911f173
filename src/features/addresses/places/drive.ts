/*
 * Works out a destination and opens directions to it from the person's position. The exported
 * drive actions differ only in how they find the point; the shared drive function checks it and
 * opens the route. The file also gives the movable map its starting point.
 */
import Big from 'big.js';
import { cityCentre, GetCurrentLocation_QZ, hereInCity, locationSettingsAlert } from '../../../common/location';
import { create, message, withProgress } from '../../../runtime';
import { openDirections } from '../../beachpark/places/directions';
import { ByLocation_JsonObject } from '../../beachpark/places/model';
import {
  ACT_GetCoordinatesForDrive,
  ACT_GetCoordinatesForDrive_Barcode,
  type DrawPlot,
  TolvarNavigation,
  type SmartSearchResult_Root,
} from './model';
import { ACT_GetPlaceCordinatesFromSmartResults, noData } from './opening';

/**
 * A failure becomes undefined, so callers test the result and need no catch.
 */
export const positionNow = () => GetCurrentLocation_QZ(8000, false, 8000).catch(() => undefined);

/**
 * Takes plain decimals only: “25.2” and “-3” pass, while an empty text, “25.” and “1e-7” don't.
 */
const isDegrees = (text: string) => /^-?\d+(\.\d+)?$/.test(text);

/** Shows the way from where the person is by now. */
const drive = (find: () => Promise<TolvarNavigation | undefined>) =>
  withProgress(async () => {
    const here = await positionNow();
    if (!here) return locationSettingsAlert();
    // A missing answer or field becomes an empty text, which isDegrees refuses. The person then
    // sees the message, and Big, which throws on such a text, is never reached.
    const { Lat = '', Longi = '' } = (await find()) ?? {};
    if (!isDegrees(Lat) || !isDegrees(Longi)) return message(noData);
    openDirections(
      create(ByLocation_JsonObject, {
        GateLat: here.Latitude,
        GateLong: here.Longitude,
        PlaceLatitude: Big(Lat),
        PlaceLongitude: Big(Longi),
      }),
    );
  });

export const ACT_TolvarDriveFromMap = (place: SmartSearchResult_Root) =>
  drive(() => ACT_GetCoordinatesForDrive_Barcode({ Shape: ACT_GetPlaceCordinatesFromSmartResults(place)?.SHAPE }));
export const ACT_NavigateFromCommunityPage = ({ PlaceLongLat }: DrawPlot) =>
  drive(() => ACT_GetCoordinatesForDrive_Barcode({ Shape: PlaceLongLat }));
/**
 * This text begins with the latitude, hence another server action than for a plot, whose text
 * begins with the longitude.
 */
export const ACT_TolvarDriveTapFromMap = ({ PlaceLongLat }: DrawPlot) => drive(() => ACT_GetCoordinatesForDrive({ Shape: PlaceLongLat }));
/**
 * The point is already in degrees, so no server is asked, but it passes the same check.
 */
export const ACT_NavigateFromDraggedLocation = (point: TolvarNavigation) => drive(async () => point);

/** The pin begins where the person is, or in the middle of the city. */
export const DS_SearchFromMaplocationContext = () =>
  withProgress(async () => {
    // cityCentre is the second argument of then, so it steps in only when hereInCity fails.
    const { Latitude, Longitude } = await hereInCity(8000, 8000).then(({ here }) => here, cityCentre);
    return create(TolvarNavigation, { Lat: Latitude?.toFixed(), Longi: Longitude?.toFixed() });
  });
