/*
 * Turns the list of parks into the object graphs that the app's calls expect, one for each
 * language. Each graph grows from its root downwards: a park's entry points to the root, its
 * details to the entry and its fee lines to the details. So a parent must exist before its
 * children are created.
 */
import * as model from '../../src/features/parks/model';
import { Acf, Acf_En, JsonObject, JsonObject_2, JsonObject_2_En, JsonObject_En, Root, Root_En } from '../../src/features/parks/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { answers } from '../serve';
import { feeInWords, parks, type Park } from './parks';

/** What both editions tell of a park, each in its language. */
const parkDetails = ({ name, picture, open, about, has, phone, entrance }: Park, half: 0 | 1) => ({
  Attraction_name: name[half],
  Main_image: picture,
  Opening_hours: open[half],
  Services: about[half],
  Attractions_facilities: has.map(one => one[half]).join('\n'),
  Emergency_contact: phone,
  Latitude: String(entrance.lat),
  Longitude: String(entrance.lng),
});

/** One line for each kind of visitor; an empty one where nobody pays. */
const feesOf = ({ fees }: Park): (Pair | undefined)[] => (fees.length ? fees.map(feeInWords) : [undefined]);

function inEnglish() {
  const feed = create(Root_En);
  for (const park of parks) {
    const entry = create(JsonObject_En, { _id: park.id, ParkType: park.kind, JsonObject_En_Root_En: feed });
    const details = create(Acf_En, { ...parkDetails(park, 0), Landing_page_order: park.page, Acf_En_JsonObject_En_2: entry });
    // A free park still gets one fee object, with Fees_list undefined, because feesOf then gives a
    // single undefined.
    for (const fee of feesOf(park)) create(JsonObject_2_En, { Fees_list: fee?.[0], JsonObject_2_En_Acf_En: details });
  }
  // Only the root is returned; the entries hang on it by the associations set above.
  return feed;
}
/**
 * Same steps with the Arabic classes and half 1; the page goes into Landing_page_number here, not
 * Landing_page_order.
 */
function inArabic() {
  const feed = create(Root);
  for (const park of parks) {
    const entry = create(JsonObject, { _id: park.id, ParkType: park.kind, JsonObject_Root: feed });
    const details = create(Acf, { ...parkDetails(park, 1), Landing_page_number: park.page, Acf_JsonObject: entry });
    for (const fee of feesOf(park)) create(JsonObject_2, { Fees_list: fee?.[1], JsonObject_2_Acf: details });
  }
  return feed;
}

export const actions = answers(model, {
  Call_Rest_En_NEW: inEnglish,
  Call_Rest_En: inEnglish,
  Call_Rest_Ar_NEW: inArabic,
  Call_Rest_Ar: inArabic,
});
