/*
 * Checks which pets the English and Arabic filters find, and how ages are worded. Each case hangs
 * the same four pets on a new PetAdoptionMain object and compares the names that come back in
 * order. For Arabic, setTransport stands in for the server, so a test decides whether the
 * translated texts come at once, late or not at all.
 */
import dayjs from 'dayjs';
import { expect, test, vi } from 'vitest';
import { create, registerTypes } from '../../../runtime/objects';
import { setTransport } from '../../../runtime/objects/actions';
import { listeners } from '../../../runtime/objects/commit';
import * as dictionary from '../model';
import { ageInWords } from './age';
import { ACT_PetAdoption_Filter_Ar, ACT_PetAdoption_Filter_Eng } from './filter';
import * as model from './model';

registerTypes(model, dictionary);
/**
 * Counts back from today, so the ages hold whenever the tests run: 913 days are about 2.5 years,
 * 150 about 0.4 and 3690 about 10.1.
 */
const ago = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD');
// oxfmt-ignore
const pets = [
  { name: 'Pepper', species: 'Dog', gender: 'Male', breed: 'Golden Retriever', birthDate: ago(913) },
  { name: 'Simsim', species: 'Cat', gender: 'Male', breed: 'Arabian Mau', birthDate: ago(150) },
  { name: 'Rex', species: 'Dog', gender: 'Female', birthDate: ago(3650 + 40) },
  { name: 'Najma', species: 'Dog', gender: 'Female', breed: 'Saluki', birthDate: 'about 3 years' },
];
type Filter = Partial<Pick<model.PetAdoptionMain, 'StartAge' | 'EndAge' | 'Species' | 'Gender' | 'Breed'>>;
/**
 * Makes a new main object and new pets at each call, so what one case changes on them can't reach
 * the next.
 */
function visit(filter: Filter = {}) {
  const main = create(model.PetAdoptionMain, filter);
  for (const pet of pets) create(model.Pets_Entity, { ...pet, Pets_Entity_PetAdoptionMain: main });
  return main;
}
const names = (found: model.Pets_Entity[]) => found.map(({ name }) => name);

// Pepper, at about 2.5 years, fits 2 to 3 but not 0 to 2, and Rex, at about 10.1, is just past 10.
// Najma has a birth date that can't be read, so she is found only when nothing is chosen.
test.each<[Filter, string[], string]>([
  [{}, ['Pepper', 'Simsim', 'Rex', 'Najma'], 'all, also those whose age nobody knows'],
  [{ EndAge: 10 }, ['Pepper', 'Simsim'], 'up to ten years'],
  [{ StartAge: 2, EndAge: 3 }, ['Pepper'], 'an age isn’t cut to whole years'],
  [{ EndAge: 2 }, ['Simsim'], 'the same from the other side'],
  [{ EndAge: 0 }, [], 'no age at all'],
  [{ Species: 'Dog' }, ['Pepper', 'Rex'], 'one species'],
  [{ Species: 'Dog', Gender: 'Female' }, ['Rex'], 'two wishes'],
  [{ Breed: 'ret' }, ['Pepper'], 'a part of the breed'],
])('the filter %j finds %j: %s', async (filter, found) => expect(names(await ACT_PetAdoption_Filter_Eng(visit(filter)))).toEqual(found));

/**
 * Builds the server's answer from the root down, as each object points to its parent. The keys are
 * in small letters while the pet's breed is 'Arabian Mau', so the lookup has to bridge the
 * difference in case.
 */
function arabicTexts() {
  const root = create(dictionary.ArabicMappingRoot);
  const category = create(dictionary.CategoryAndKeysResponse, { CategoryAndKeysResponse_ArabicMappingRoot: root });
  const LookUpJsonObject_Lookup = create(dictionary.Lookup, { Lookup_CategoryAndKeysResponse: category });
  for (const [Key, ValueAr] of [
    ['arabian mau', 'ماو عربي'],
    ['cat', 'قطة'],
  ])
    create(dictionary.LookUpJsonObject, { Key, ValueAr, LookUpJsonObject_Lookup });
  return root;
}

test('a breed that is looked for before the Arabic texts have come is found with them', async () => {
  vi.useFakeTimers();
  // The texts take 6 seconds, longer than the 5 that pass before the listener is added, so the
  // first look ends without them and finds nothing.
  const late = () => new Promise(come => setTimeout(() => come(arabicTexts()), 6000));
  setTransport(async name => (name === 'Pimzo.MF_Arabic_Mapping_All' ? late() : ''));
  const main = visit({ Breed: 'ماو' });
  const found: string[][] = [];
  const look = async () => found.push(names(await ACT_PetAdoption_Filter_Ar(main)) as string[]);
  void look();
  await vi.advanceTimersByTimeAsync(5000);
  // Added only now, so that what was announced about main earlier starts no extra look.
  listeners.add(({ about }) => about.has(main) && void look()); // as the page does
  await vi.advanceTimersByTimeAsync(5000);
  // The exact list also shows that the second look doesn't set off a third, which would have the
  // page refresh in a circle.
  expect(found).toEqual([[], ['Simsim']]);
  vi.useRealTimers();
});

test('in Arabic the breed is found in both languages; the texts are asked for once, and stay English when that fails', async () => {
  const root = arabicTexts();
  const answer = vi.fn(async (name: string): Promise<unknown> => (name === 'Pimzo.MF_Arabic_Mapping_All' ? root : ''));
  setTransport(answer);

  const main = visit({ Breed: 'ماو' });
  expect(names(await ACT_PetAdoption_Filter_Ar(main))).toEqual(['Simsim']);
  // Capital letters and an English breed must still match when the Arabic filter is used.
  Object.assign(main, { Breed: 'MAU', Species: 'Cat' });
  expect(names(await ACT_PetAdoption_Filter_Ar(main))).toEqual(['Simsim']);
  // The count covers both looks together, so asking for the texts again at the second would raise
  // it.
  expect(answer).toHaveBeenCalledTimes(2);

  // A failed call must not fail the filter: with nothing chosen, all four pets are still found.
  setTransport(async () => Promise.reject(new Error('The server is away')));
  expect(names(await ACT_PetAdoption_Filter_Ar(visit()))).toHaveLength(4);
});

// 5 has no years, 12 has no months left over and 28 has both. 0 would leave both parts out, so it
// has words of its own.
test.each([
  [0, 'less than a month', 'أقل من شهر'],
  [5, '5 months', '5 أشهر'],
  [12, '1 year', 'سنة واحدة'],
  [28, '2 years 4 months', 'سنتان و4 أشهر'],
] as const)('%i months are read as "%s"', (months, ...words) => expect(ageInWords(months)).toEqual(words));
