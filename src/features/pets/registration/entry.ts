import { Act_IsAnonymus } from '../../../common/model';
import { open, withProgress } from '../../../runtime';
import { DSS_CreateGluuLoginContext, forgetRoute, keepRoute } from '../../accounts/signin/entry';

/** Pets are added to an account: a guest signs in first, and comes back by themselves. */
export const Act_CheckLoginForAddPet = () =>
  withProgress(async () => {
    if ((await Act_IsAnonymus()) === false) return void open('Pimzo.AddPet_Page');
    await DSS_CreateGluuLoginContext(() => keepRoute('AddPet'));
  });

/** The pet has a microchip and a tag. */
export const RetrivePets = () =>
  withProgress(async () => {
    await forgetRoute();
    open('Pimzo.Retrieve_PetInfo_Page');
  });
