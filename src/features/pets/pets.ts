import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { child, children, create, language, log, message, open, withProgress } from '../../runtime';
import { Call_Pets, PetAdoptionMain, Pets_Entity, Pets_Main, type PetAdoption_Entity } from './adoption/model';
import { Sub_GetArabicTextPerEntity } from './translation';

/** Loads the pets that look for a home, and opens the page that leads to them; where none came, there is no page. */
export async function ShowPimzo() {
  const home = await withProgress(async () => {
    const answer = await Call_Pets();
    if (!answer) return undefined;
    const main = create(PetAdoptionMain);
    NF_PreparePets(answer, main);
    return open('Pimzo.Pimzo_Home_Page', main);
  });
  if (!home) {
    await message([
      'Service unavailable.Please try again after some time',
      'الخدمة غير متوفرة. الرجاء المحاولة مرة أخرى بعد مرور بعض الوقت.',
    ]);
  }
  return home;
}

function NF_PreparePets(answer: PetAdoption_Entity, main: PetAdoptionMain) {
  for (const pet of children(child(answer, Pets_Main), Pets_Entity)) pet.Pets_Entity_PetAdoptionMain = main;
}

/** The pet that everybody meets first. */
export async function ACT_PetAdoption_Head(main: PetAdoptionMain) {
  SUB_SetScreenName_Firebase('Pet_Head', 'Pimzo', 'Home');
  const pet = child(main, Pets_Entity);
  log.info(`Name ${pet?.name}\nBreed ${pet?.breed}\ngender ${pet?.gender}`);
  if (pet && language.code === 'ar') await Sub_GetArabicTextPerEntity(pet);
  return pet;
}
