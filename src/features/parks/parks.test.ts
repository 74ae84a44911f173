/*
 * Checks the short English row, the number taken from a contact and the key for the statistics, on
 * objects made in memory. The row's feed is built through the links between the objects, the same
 * ones that landing.ts follows to find parks and details.
 */
import { expect, test } from 'vitest';
import { create } from '../../runtime';
import { LandingPage_PlacestoVisit } from './landing';
import { keyOf } from './list';
import { Acf_En, JsonObject_En, Root_En } from './model';
import { numberIn } from './visit';

test('a short row shows the parks that have more in the app, then the way to all others', () => {
  const feed = create(Root_En);
  // " 4" with its blank matches no card, as the landing place is compared exactly, and the pond
  // has none at all. The other three stay in the order of the feed, not of their numbers.
  for (const [Attraction_name, Landing_page_order] of [
    ['Frame', '5'],
    ['Pond', undefined],
    ['Beach', '2'],
    ['Gardens', ' 4'],
    ['Themed', '4'],
  ] as const) {
    // The links run upwards, from details to park and from park to feed, so nothing is added to
    // the feed itself.
    create(Acf_En, { Attraction_name, Landing_page_order, Acf_En_JsonObject_En_2: create(JsonObject_En, { JsonObject_En_Root_En: feed }) });
  }
  create(JsonObject_En, { JsonObject_En_Root_En: feed }); // without details
  expect(LandingPage_PlacestoVisit(feed).map(card => card.LandingPageCardType)).toEqual(['VarnoFrame', 'AlSorvel', 'LumericPark', 'More']);
  expect(LandingPage_PlacestoVisit(create(Root_En)).map(card => card.LandingPageCardType)).toEqual(['More']);
});

test.each([
  [' +97140006101 (Ext: 12)', '+97140006101'],
  ['+97140006101', '+97140006101'],
  ['(Ext: 12)', ''],
  [undefined, ''],
])('of the contact %j the number %j is dialled', (contact, number) => expect(numberIn(contact)).toBe(number));

test('a park’s key has no blanks and no apostrophes, and 30 letters at most', () => {
  expect(keyOf(" The Ladies' Garden ")).toBe('The_Ladies_Garden');
  // "Friends_" takes 8 letters, which leaves room for 22 of the 40 x.
  expect(keyOf(`Friend's ${'x'.repeat(40)}`)).toHaveLength(30);
});
