/*
 * Judges photos of garbage and lists the pets and pests from which people choose. What seenOn
 * recognises on a photo picks a fixed verdict from a table, worded in the language that the call
 * names. The verdict and its suggestion are two objects, the second of which refers to the first.
 */
import * as model from '../../src/features/requests/problem/model';
import { AI_suggestion_, InsectType_DD, PetType_DD, Root_BulkWaste } from '../../src/features/requests/problem/model';
import type { Pair } from '../../src/runtime/language';
import { create } from '../../src/runtime/objects';
import { seenOn, type Seen } from '../sight';
import { answers } from '../serve';

/** What the city says about a photo that shall show garbage; about a cup it says nothing. */
const said: { [what in Seen]?: { accepted: string; garbage?: Pair; other?: Pair } } = {
  bin: { accepted: 'Y', garbage: ['full waste container (92%)', 'حاوية نفايات ممتلئة (92%)'] },
  cat: { accepted: 'N', other: ['cat (88%)', 'قطة (88%)'] },
};

/**
 * The place in the list makes the id, from '1' for the cat to '6' for another animal; the insects
 * work alike. New entries in the middle would shift the ids behind them.
 */
const pets: Pair[] = [
  ['Cat', 'قطة'],
  ['Dog', 'كلب'],
  ['Bird', 'طائر'],
  ['Rabbit', 'أرنب'],
  ['Horse', 'حصان'],
  ['Another animal', 'حيوان آخر'],
];
const insects: Pair[] = [
  ['Ants', 'نمل'],
  ['Cockroaches', 'صراصير'],
  ['Mosquitoes', 'بعوض'],
  ['Flies', 'ذباب'],
  ['Bees or wasps', 'نحل أو دبابير'],
  ['Bed bugs', 'بق الفراش'],
  ['Termites', 'نمل أبيض'],
  ['Rats or mice', 'جرذان أو فئران'],
  ['Another pest', 'آفة أخرى'],
];

export const actions = answers(model, {
  ACT_CheckImageCriteria: ({ Base64, lang }) => {
    // A photo on which nothing is recognised counts as a cup, which has no entry, so the action
    // returns nothing.
    const answer = said[seenOn(Base64) ?? 'cup'];
    if (!answer) return;
    const half = lang === 'ar' ? 1 : 0;
    const photo = create(Root_BulkWaste, { Accepted_Criteria: answer.accepted });
    // Only the photo is returned; the suggestion is tied to it by the reference in its last field.
    create(AI_suggestion_, { Garbage: answer.garbage?.[half], Non_Garbage: answer.other?.[half], AI_suggestion__Root_BulkWaste: photo });
    return photo;
  },
  PetList: () =>
    pets.map(([Pet_type_en_PT, Pet_type_ar_PT], i) =>
      create(PetType_DD, { Pet_type_id_PT: String(i + 1), Pet_type_en_PT, Pet_type_ar_PT }),
    ),
  InsectList: () =>
    insects.map(([Insect_type_en_IT, Insect_type_ar_IT], i) =>
      create(InsectType_DD, { Insect_type_id_IT: String(i + 1), Insect_type_en_IT, Insect_type_ar_IT }),
    ),
});
