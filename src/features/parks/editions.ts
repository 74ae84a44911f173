import { child, children } from '../../runtime';
import { Acf, Acf_En, JsonObject, JsonObject_2, JsonObject_2_En, JsonObject_En } from './model';

// What the pages read of a park, whichever edition it comes from.

export type Park = JsonObject_En | JsonObject;
export type Details = Acf_En | Acf;

export const ACF = (park: JsonObject_En) => child(park, Acf_En);
export const ACF_Ar = (park: JsonObject) => child(park, Acf);
export const editionOf = (park: Park): Details | undefined => (park instanceof JsonObject_En ? ACF(park) : ACF_Ar(park));

export const feesOf = (details: Details) =>
  details instanceof Acf_En ? children(details, JsonObject_2_En) : children(details, JsonObject_2);
/** Which further pages the app has for the park. */
export const landingPlace = (details: Details) => (details instanceof Acf_En ? details.Landing_page_order : details.Landing_page_number);
/** Whether its attractions and facilities are unfolded. */
export const showsAttractions = (details: Details) => (details instanceof Acf_En ? details.isAttractionsFacility : details.IsAttraction);
