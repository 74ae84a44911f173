/*
 * Checks the address search, the reading of plates, the history, the favourites and the token of
 * the address service. The actions are called directly with a session, as the server would do
 * after finding out who asks. The tests share the module's state, so each uses devices of its own.
 */
import { expect, test } from 'vitest';
import { SmartSearch_JsonObject } from '../../src/features/addresses/model';
import { create } from '../../src/runtime/objects';
import { guestOf, personNamed } from '../people';
import { HttpError } from '../serve';
import { beginSession, type Session } from '../sessions';
import { actions } from './index';
import { favouritesOf } from './kept';
import { geoAddressIn, searchFor } from './search';

/**
 * Where the search is made from. It decides which hit comes first when several places fit the
 * words, as for “hospital”.
 */
const cityHall = { lat: 25.264511, lng: 55.311829 };
// Only the first hit counts, by its English name even where the words are Arabic. Undefined stands
// for no hit at all.
test.each([
  ['2229640810', 'Acacia Street - Building 33 - Al Marsa'],
  ['Flat 12, 22296 40810', 'Acacia Street - Building 33 - Al Marsa'],
  ['acacia street 33 marsa', 'Acacia Street - Building 33 - Al Marsa'],
  ['شارع الاكاسيا مبنى ٣٣ المرسى', 'Acacia Street - Building 33 - Al Marsa'],
  ['Street 9 - Building 34 - Al Marsa - Varno', 'Street 9 - Building 34 - Al Marsa'],
  ['3012345678', 'Varno Frame'], // stands on no plot
  ['4014142342', 'Al Baladiya Service Centre'],
  ['3450123', 'Plot 3460123 - Al Tijara 1'], // its former number
  ['Plot 3460123', 'Plot 3460123 - Al Tijara 1'],
  ['ش. 9 المرسى 34', 'Street 9 - Building 34 - Al Marsa'],
  ['118', 'Al Marsa'],
  ['hospital', 'Varno General Hospital'], // the nearest
  ['al rawda', 'Al Rawda'],
  ['الاكاسيا', 'Acacia Street - Building 89 - Al Burj 2'], // the nearest of that name
  ['1000000000', undefined],
  ['6810045000', undefined], // another emirate
  ['xyzzy', undefined],
  ['  ', undefined],
])('"%s" is %s', (words, name) => expect(searchFor(words, cityHall)[0]?.name[0]).toBe(name));

// A run of digits alone is not enough: the telephone number has more than ten and gives nothing.
test.each([
  ['https://tolvar.example/?no=2229640810&v=2', '2229640810'],
  ['tel:+97150001234567', undefined],
  ['Hello', undefined],
])('the code "%s" says %s', (code, number) => expect(geoAddressIn(code)).toBe(number));

const call = (name: string, given: object, session: Session): any => actions[`Tolvar.${name}`]!(given, session);

test('what somebody opens and keeps is theirs, stands there once, and is told in their language', () => {
  const [lina, guest] = [personNamed('lina.noor')!, guestOf('a-phone-in-a-car')];
  const [hers, his] = [beginSession('a-phone-of-lina', lina), beginSession('a-phone-in-a-car', guest, 'ar_AE')];
  // The text sent along is not what the history shows: only class, id and distance are kept, and
  // the name is looked up when the list is read.
  const park = { FeatureID: '3', DgisID: 'place-4', Text: 'Something else', Distance: '4.1' };
  const house = { FeatureID: '1', DgisID: '2229640810' };
  // Opening the park again moves it to the front instead of adding a row: park; house, park; park,
  // house.
  for (const opened of [park, house, park]) call('SaveTolvarSearch_Device', opened, his);
  const history = (session: Session) => call('PrepareSearchHistory', {}, session).map(({ Text }: { Text: string }) => Text);
  expect([history(his), history(hers)]).toEqual([['حديقة الروضة', 'شارع الأكاسيا - مبنى 33 - المرسى'], []]);
  // No class “9” is known, so there is nothing to keep and the action refuses.
  expect(() => call('SaveTolvarSearch_Device', { FeatureID: '9', DgisID: 'nowhere' }, his)).toThrow(HttpError);

  const hit = { SmartSearch_JsonObject: create(SmartSearch_JsonObject, { Featureclass_id: '3', Dgis_id: 'place-4' }) };
  // Adding the same place twice answers false the second time and leaves the list as it is.
  expect([call('ACT_AddToFav', hit, hers), call('ACT_AddToFav', hit, hers)]).toEqual([true, false]);
  // A guest is refused before the place is even looked up.
  expect(() => call('ACT_AddToFav', hit, his)).toThrow(HttpError);

  const favourites = favouritesOf(hers);
  // Fills the list directly, since the action would refuse ids that belong to no place. This
  // relies on favouritesOf giving the same list that the actions use.
  for (let i = 0; !favourites.isFull; i++) favourites.add({ featureClass: '3', id: `another ${i}` });
  const oneMore = { SmartSearch_JsonObject: create(SmartSearch_JsonObject, { Featureclass_id: '1', Dgis_id: '2229640810' }) };
  // A full list refuses a new place instead of dropping the oldest. The park is the oldest here,
  // so the next line would fail if one had been dropped.
  expect(() => call('ACT_AddToFav', oneMore, hers)).toThrow(HttpError);
  expect(call('ACT_IsAvailableInFav', hit, hers)).toBe(true);
});

test('the address service answers whoever shows a token of their own', () => {
  const [session, other] = [beginSession('a-phone-that-asks'), beginSession('a-phone-that-listens')];
  const InputJson = { searchtext: 'Pearl Gallery', lang: 'E', currentlocation: '25.2646,55.3116' };
  // The token is bound to the session that fetched it; the same text sent from another session is
  // refused.
  const Request = JSON.stringify({ InputJson, Token: actions['CommonModule.MF_Tolvar_REST_Token']!({}, session) });
  expect(call('ACT_SmartSearch_REST', { Request }, session)).toBeDefined();
  expect(() => call('ACT_SmartSearch_REST', { Request }, other)).toThrow(HttpError);
  // Nine characters a thousand times make 9000, far beyond the 2000 that a request may have, so it
  // is refused before it is parsed.
  const endless = Request.replace('Gallery', 'street 1 '.repeat(1000));
  expect(() => call('ACT_SmartSearch_REST', { Request: endless }, session)).toThrow(HttpError);
});
