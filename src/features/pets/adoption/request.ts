/*
 * Asks the server for a pet's age and files adoption requests. Both request functions are built by
 * request: it sends guests to the sign-in, has file do the work under a progress display, and then
 * shows the text that came back. Filed requests are kept on the device as RequestInfo, where file
 * looks before it asks the server.
 */
import { Act_IsAnonymus } from '../../../common/model';
import { commit, create, log, message, stored, withProgress, type Pair, type Screen } from '../../../runtime';
import { DSS_CreateGluuLoginContext, keepRoute } from '../../accounts/signin/entry';
import { registerFirst } from '../account';
import { MF_Login_CallAPI } from '../model';
import { Age_Entity, MF_AgeCalculation, MF_ReqAdoption_CallAPI, Pets_Entity, RequestInfo } from './model';

/**
 * A failed call is logged and leaves the age undefined instead of throwing, so the details page
 * can fall back on its own count.
 */
export async function ACT_CalculateAge_CallMicroflow({ birthDate }: Pets_Entity) {
  log.info(`DOB NF=${birthDate}`);
  const Age = await MF_AgeCalculation({ Pets_Entity: create(Pets_Entity, { birthDate }) }).catch(
    error => void log.warning('The phone has to work out the age', error),
  );
  log.info(`Age NF=${Age}`);
  return create(Age_Entity, { Age });
}

/** Asks for a pet in the person's name: whether that was filed, and what there is to say about it. */
async function file({ _id: PetId, altId }: Pets_Entity): Promise<[isFiled: boolean, text: Pair]> {
  const login = await MF_Login_CallAPI();
  if (!login) return [false, registerFirst];
  const { AppUserName: UserName, Token: LoginToken } = login;
  // User and pet must both match, so somebody else who signs in on this device can still ask for
  // the same pet.
  if (stored(RequestInfo, request => request.UserName === UserName && request.PetId === PetId).length)
    return [false, [`'You have already requested for ${PetId}`, `لقد طلبت بالفعل تبني ${PetId}`]];
  const answer = await MF_ReqAdoption_CallAPI({ PetID: PetId, Pet_AltID: altId, LoginToken });
  if (!answer) return [false, ['Not able to process the request, please try again', 'غير قادر على معالجة الطلب ، يرجى المحاولة مرة أخرى']];
  const { PzId } = answer;
  // Stored only once the server has answered, so a request that failed leaves no record that would
  // block the next try.
  commit(create(RequestInfo, { RequestId: PzId, UserName, PetId }));
  return [
    true,
    [
      `Adoption request has been successfully created. Request reference ID is ${PzId}`,
      `تم إنشاء طلب التبني بنجاح. معرف مرجع الطلب هو ${PzId}`,
    ],
  ];
}

/** A guest signs in first. */
const request = (signIn: () => Promise<unknown>) => async (pet: Pets_Entity, here: Screen) => {
  // Only a plain false counts as signed in; any other answer leads to the sign-in. That branch
  // gives undefined, so no message follows and the person has to press again afterwards.
  const told = await withProgress(async () => ((await Act_IsAnonymus()) === false ? file(pet) : void (await signIn())));
  if (!told) return;
  const [isFiled, text] = told;
  await message(text);
  // After a refusal the page stays open, so the person can read on or try again.
  if (isFiled) here.close();
};
export const ACT_RequestAdoption_CallMicroflow = request(() => DSS_CreateGluuLoginContext(() => keepRoute('AdoptPet')));
export const ACT_RequestAdoption_CallMicroflow_Ar = request(DSS_CreateGluuLoginContext);
