import { child, children, create, language, log, refresh } from '../../runtime';
import type { Pets_Entity } from './adoption/model';
import {
  ArabicMappingRoot,
  CategoryAndKeysResponse,
  Keys,
  Lookup,
  LookUpJsonObject,
  MF_Arabic_mapping,
  MF_Arabic_Mapping_All,
  RootArabic,
  Sub_Arabic,
  Sub_ExportJsonArabic,
  Wrapper,
} from './model';
import type { JsonObject_PetTransport } from './transport/model';

const translated = ['name', 'color', 'species', 'gender', 'spayed', 'breed'] as const;
type Translated = (typeof translated)[number];

/** A text of a pet in the language of the app; where there is no Arabic for it, as the pet services have it. */
export const textOf = (pet: Pets_Entity, at: Translated) => (language.code === 'ar' && pet[`${at}Ar`]) || pet[at];

/** Whose texts have been asked for: once in a visit is enough. */
const asked = new WeakSet<Pets_Entity>();
/** Nobody waits for the pets longer than this, and not at all where that has failed before: what comes later shows up by itself. */
const usual = 3000;
let patience = usual;

const translate = (...given: Parameters<typeof askFor>) =>
  Promise.race([askFor(...given), new Promise<void>(passed => setTimeout(passed, patience))]);

async function askFor(pets: readonly Pets_Entity[], write: (pets: readonly Pets_Entity[]) => Promise<string | undefined>) {
  const missing = pets.filter(pet => !asked.has(pet));
  if (!missing.length) return;
  missing.forEach(pet => asked.add(pet));
  try {
    const answer = await MF_Arabic_Mapping_All({ RequestBody: await write(missing) });
    for (const pet of missing) Sub_ChangeArabicTextForPet(pet, answer);
    refresh(missing[0]!.Pets_Entity_PetAdoptionMain); // a breed may be looked for in Arabic already
    patience = usual;
  } catch (error) {
    log.warning('The pets are in English until they are asked for again', error);
    missing.forEach(pet => asked.delete(pet));
    patience = 0;
  }
}

export const Sub_GetArabicTextPerEntity = (pet: Pets_Entity) =>
  translate([pet], () =>
    Sub_Arabic({ Name: pet.name, Breed: pet.breed, Color: pet.color, Species: pet.species, Gender: pet.gender, Spayed: pet.spayed }),
  );

/** All texts of a list are one question. */
export const Act_GetArabicList = (pets: readonly Pets_Entity[]) =>
  translate(pets, missing => {
    const root = create(RootArabic, { Category: 'Pimzo' });
    const Wrapper_Keys = create(Keys, { Keys_RootArabic: root });
    for (const pet of missing) for (const at of translated) create(Wrapper, { Value: pet[at], Wrapper_Keys });
    return Sub_ExportJsonArabic({ RootArabic: root });
  });

function Sub_ChangeArabicTextForPet(pet: Pets_Entity, answer?: ArabicMappingRoot) {
  const entries = children(child(child(answer, CategoryAndKeysResponse), Lookup), LookUpJsonObject);
  for (const at of translated) pet[`${at}Ar`] = entries.find(({ Key }) => Key === pet[at]?.toLowerCase())?.ValueAr;
}

/** The Arabic name of an organisation's city. */
export const Act_GetTextInArabic = ({ City }: JsonObject_PetTransport) =>
  MF_Arabic_mapping({ Name: City }).catch(error => void log.warning('The city stays in English', error));
