/*
 * Sets, resets and applies the choices that narrow down the pets, all of them kept on one
 * PetAdoptionMain object. Changes are followed by a refresh of that object, on which the list asks
 * its source again. Both sources end in fitting, which reads the choices afresh at each call.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { children, clock, log, open, refresh, say } from '../../../runtime';
import { Act_GetArabicList } from '../translation';
import { dayOfBirth } from './age';
import { Pets_Entity, type PetAdoptionMain } from './model';

/**
 * The widest range also means that age doesn't matter, as fitting compares with it. The slider's
 * upper end has to stay equal to EndAge, or its full width would count as a choice.
 */
const allAges = { StartAge: 0, EndAge: 100 };

/** The list begins with pets of all ages; what else the person has chosen stays. */
export function Nav_AdoptPage(main: PetAdoptionMain) {
  Object.assign(main, allAges);
  open(say(['Pimzo.AdoptPet_Page', 'Pimzo.AdoptPet_Page_Ar']), main);
}

/** Unfolds the filter or folds it away; either way it begins anew. */
export function ACT_ShowFilter(main: PetAdoptionMain) {
  Object.assign(main, { Gender: undefined, Species: undefined, Breed: undefined, ...allAges, HideShow: !main.HideShow });
  refresh(main);
}
export const OCH_GenderPetFilter = (main: PetAdoptionMain) => refresh(main);

export async function ACT_PetAdoption_Filter_Eng(main: PetAdoptionMain) {
  SUB_SetScreenName_Firebase('ShowAllPets', 'Pimzo', 'Home');
  return fitting(main);
}
export async function ACT_PetAdoption_Filter_Ar(main: PetAdoptionMain) {
  await Act_GetArabicList(children(main, Pets_Entity)); // the breed is looked for in Arabic too
  return fitting(main);
}

function fitting(main: PetAdoptionMain) {
  const { StartAge, EndAge, Gender, Species, Breed } = main;
  const pets = children(main, Pets_Entity);
  const isAnyAge = StartAge === allAges.StartAge && EndAge === allAges.EndAge;
  // With nothing chosen the pets pass unchecked, including those without a readable birth date.
  // Any choice, even just a species, leads through Check_AgeRange, which drops them.
  return isAnyAge && !Gender && !Species && !Breed ? pets : Check_AgeRange(pets, main);
}

const day = 24 * 60 * 60_000;

/**
 * Ages are fractions of 365-day years: 913 days give about 2.5, which fits 2 to 3 but not 0 to 2.
 * Both ends count as inside, and an EndAge of 0 lets nobody through.
 */
function Check_AgeRange(pets: Pets_Entity[], { StartAge, EndAge, Gender, Species, Breed = '' }: PetAdoptionMain) {
  // A part of the breed is enough, in capitals or not: 'ret' finds 'Golden Retriever'. A pet
  // without a breed doesn't match.
  const names = (breed?: string) => !!breed?.toUpperCase().includes(Breed.toUpperCase());
  return pets.filter(pet => {
    const born = dayOfBirth(pet.birthDate);
    if (!born) return false;
    const age = (clock.now().getTime() - born.valueOf()) / day / 365;
    log.info(`years -- ${age}\t`);
    const fits =
      StartAge <= age &&
      age <= EndAge &&
      EndAge > 0 &&
      (!Species || pet.species === Species) &&
      (!Gender || pet.gender === Gender) &&
      (!Breed || names(pet.breed) || names(pet.breedAr));
    if (fits) log.info(`true -- ${age}\t`);
    return fits;
  });
}
