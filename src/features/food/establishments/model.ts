import { choice, day, domain, one, secret, serverAction, text } from '../../../runtime/objects';
import { grades } from '../grades';

/** The map of the establishments around a person. */
export class CulsterMap extends domain('Main.CulsterMap') {
  Latitude = text;
  Longitude = text;
  /** The establishment that was tapped. */
  SelectedMarker = text;
  /** Of the service that knows where they are. */
  APIUrl = text;
  APIKey = secret(text);
}
export const WidgetURL = serverAction('FoodServices.WidgetURL', {}, text);
export const WidgetKey = serverAction('FoodServices.WidgetKey', {}, text);

export class Import_FEINew extends domain('FoodServices.Import_FEINew') {
  BusinessName = text;
  BusinessName_Ar = text;
  Grade = choice(grades);
  InspectionDate = day;
  /** Its address. */
  LocationDetails = text;
  LocationDetails_Ar = text;
}
export const RET_BusinessName = serverAction(
  'FoodServices.RET_BusinessName',
  { ClusterMap: text },
  one(() => Import_FEINew),
);
