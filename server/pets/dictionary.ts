/*
 * Translates the English texts of the pet services into Arabic. The two Sub actions pack texts
 * into a JSON question; MF_Arabic_Mapping_All unpacks such a question and returns the translations
 * it knows. Lookups go by lower case, on the map's side and on the asker's, and unknown texts are
 * left out.
 */
import { genders, species } from '../../src/features/pets/adoption/model';
import * as model from '../../src/features/pets/model';
import type { Pair } from '../../src/runtime/language';
import { child, children, create } from '../../src/runtime/objects';
import { cityName } from '../maps/ground/districts';
import { answers } from '../serve';
import { pets, yesOrNo } from './shelter';

/** The pet services are kept in English: what they call things in Arabic, by the English text in lower case. */
const arabic = new Map(
  [
    ...pets.flatMap(({ name, breed, colour }): readonly Pair[] => [name, breed.name, colour.name]),
    ...Object.values(species),
    ...Object.values(genders),
    ...Object.values(yesOrNo),
    cityName,
  ].map(([en, ar]) => [en.toLowerCase(), ar]),
);

/**
 * JSON turns a missing text into null within the list, which textsIn later reads as the word null.
 */
const question = (category: string | undefined, texts: readonly (string | undefined)[]) => JSON.stringify({ category, keys: texts });
/**
 * Broken JSON, an empty request and a bare null all throw inside the try and end as no texts.
 */
function textsIn(asked = ''): string[] {
  try {
    const { keys } = JSON.parse(asked);
    return Array.isArray(keys) ? keys.map(String) : [];
  } catch {
    return [];
  }
}

export const actions = answers(model, {
  Sub_Arabic: ({ Name, Breed, Color, Species, Gender, Spayed }) => question('Pimzo', [Name, Breed, Color, Species, Gender, Spayed]),
  Sub_ExportJsonArabic({ RootArabic: root }) {
    const texts = children(child(root, model.Keys), model.Wrapper).map(({ Value }) => Value);
    return question(root?.Category, texts);
  },

  MF_Arabic_Mapping_All({ RequestBody }) {
    const root = create(model.ArabicMappingRoot);
    const category = create(model.CategoryAndKeysResponse, { CategoryAndKeysResponse_ArabicMappingRoot: root });
    const found = create(model.Lookup, { Lookup_CategoryAndKeysResponse: category });
    // Lower case comes before the Set, so Brown and brown are answered once, with the key brown.
    for (const Key of new Set(textsIn(RequestBody).map(text => text.toLowerCase()))) {
      const ValueAr = arabic.get(Key);
      if (ValueAr) create(model.LookUpJsonObject, { Key, ValueAr, LookUpJsonObject_Lookup: found });
    }
    return root;
  },
  // Unlike above, the key goes back as it was typed.
  MF_Arabic_mapping({ Name: Key = '' }) {
    const ValueAr = arabic.get(Key.toLowerCase());
    return ValueAr ? create(model.LookUpJsonObject, { Key, ValueAr }) : undefined;
  },
});
