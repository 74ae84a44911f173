/*
 * Joins the park to the server: the places of its plan as synchronised objects, the actions that
 * the app calls, and the pages and settings for its outside links. The content is built anew for
 * each request in the language asked for, while a parked car is kept for each device until it is
 * deleted or replaced.
 */
import * as model from '../../src/features/themedpark/model';
import { Location, Map_items } from '../../src/features/themedpark/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { createWithId, schemaOf } from '../../src/runtime/objects/objects';
import { areasWith } from '../../src/widgets/QzLumericParkNavigator/areas';
import { answers, HttpError, type Feature } from '../serve';
import { belongings } from '../sessions';
import { areWithin } from '../writing';
import { contentIn } from './content';
import { pages as outside, settings as links } from './outside';

/** Whoever looks for one place of a group may want another: by their areas. */
const groups: readonly (readonly [name: Pair, ...areas: string[]])[] = [
  [['Sights', 'المعالم'], '1', '2', '3', '8'],
  [['Orchards', 'البساتين'], '4', '5', '6', '7', '9', '10', '11', '12', '13', '14', '17', '18'],
  [['Play areas', 'مناطق الألعاب'], '15', '16'],
  [['Restrooms', 'دورات المياه'], '19', '20', '21', '22', '23', '24'],
  [['Gates', 'البوابات'], '26', '27', '28'],
  [['Parking', 'المواقف'], '29', '30'],
];

/** Each place of the plan is the same one on every device. */
export const synchronised: Feature['synchronised'] = () =>
  areasWith().map(({ id, name: [english, arabic] }) => {
    // Area 2 finds Sights, and its ids become '1,2,3,8', itself included. The café, area 25, is in
    // no group and gets empty names and ids.
    const [group, ...areas] = groups.find(([, ...areas]) => areas.includes(id)) ?? [['', '']];
    return createWithId(schemaOf(Map_items), `lumeric-${id}`, {
      Mapid: id,
      Title: english,
      Title_ar: arabic,
      Name: english,
      Name_arabic: arabic,
      GroupIds: areas.join(),
      GroupName: group[0],
      GroupName_ar: group[1],
    }) as Map_items;
  });

/** Where the car of each device stands: nobody asks for that of another. */
const parked = belongings(
  () => ({}) as { spot?: { Lat: string; Lgn: string } },
  ({ device }) => device,
);
/**
 * Blank text has to be refused first, since Number(' ') is 0 and would pass. Text that is no
 * number gives NaN, which fails the comparison; '91' fails as a latitude but passes as a
 * longitude.
 */
const isOnEarth = (degrees: string | undefined, most: number): degrees is string =>
  !!degrees?.trim() && areWithin(30, degrees) && Math.abs(Number(degrees)) <= most;

export const actions = answers(model, {
  // Any language but 'ar' gets English.
  ACT_GetLumericParkData: ({ lang }) => contentIn(lang === 'ar' ? 1 : 0),
  ACT_MF_getLocation({ deviceID, uniqueID }, session) {
    // The session's device decides which spot is found; the ids in the request are only handed
    // back with it.
    const { spot } = parked(session);
    return spot && create(Location, { ...spot, deviceId: deviceID, uniqueId: uniqueID });
  },
  Create_LocationParking({ latitude, longitude }, session) {
    if (!isOnEarth(latitude, 90) || !isOnEarth(longitude, 180)) throw new HttpError(400);
    parked(session).spot = { Lat: latitude, Lgn: longitude };
  },
  Del_LocationParking: (_, session) => void delete parked(session).spot,
});
export const pages = outside;
export const settings = links;
