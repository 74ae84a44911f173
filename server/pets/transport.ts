/*
 * Answers the app's request for firms that carry animals from a fixed table. The table gives a
 * plot number in place of coordinates, and the position is worked out from the map at each call,
 * so the two agree.
 */
import * as model from '../../src/features/pets/transport/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { cityName } from '../maps/ground/districts';
import { centreOf, plotNumbered } from '../maps/ground/plots';
import { positionOf } from '../maps/ground/sheet';
import { answers } from '../serve';

// oxfmt-ignore
const organizations: [name: Pair, phone: string, mail: string, plot: number][] = [
  [['Paws on Wheels', 'مشوار الأليف'], '+971 4 000 3101', 'hello@paws-on-wheels.example', 3740158],
  [['Gentle Ride Pet Taxi', 'الرحلة المريحة للحيوانات'], '+971 4 000 3102', 'hello@gentle-ride.example', 4662120],
  [['Blue Dhow Animal Travel', 'المحمل الأزرق لسفر الحيوانات'], '+971 4 000 3103', 'hello@blue-dhow-animals.example', 3460131],
  [['Oasis Animal Ambulance', 'إسعاف الواحة للحيوانات'], '+971 4 000 3104', 'hello@oasis-ambulance.example', 2661941],
];

export const actions = answers(model, {
  MF_PetTransport_APICall() {
    const root = create(model.PetTransport_Root);
    const all = create(model.Organizations_2, { Organizations_2_PetTransport_Root: root });
    for (const [[EnglishName, ArabicName], PhoneNumber, Email, plot] of organizations) {
      // The ! relies on the plots in the table being on the map, so a change to either has to keep
      // them in step.
      const { lat, lng } = positionOf(centreOf(plotNumbered(plot)!));
      create(model.JsonObject_PetTransport, {
        EnglishName,
        ArabicName,
        City: cityName[0],
        PhoneNumber,
        Email,
        Xcoordinate: String(lat),
        Ycoordinate: String(lng),
        JsonObject_PetTransport_Organizations_2: all,
      });
    }
    // The firms are not set as fields of the root: they hang on it through the associations made
    // above.
    return root;
  },
});
