/*
 * Looks up a registered pet by its two numbers and starts the owner's consent.
 * ACT_CHKRegisteredPet_CallMicroflow leads: isFilled checks the form, find logs in and asks for
 * the pet, tellOwner sends the mail, and the verify page takes the place of the form. What find
 * returns is either the pet or a pair of texts, and instanceof tells the two apart.
 */
import { ACT_Email_CallMicroflow } from '../../../common/email';
import { areAllFine, isFine, normalizeNumber, wrongDigits } from '../../../common/forms';
import { EmailRequest } from '../../../common/model';
import { create, log, message, open, say, SessionEnded, setting, withProgress, type Pair, type Screen } from '../../../runtime';
import { registerFirst } from '../account';
import { MF_Login_CallAPI } from '../model';
import { AddPet_Root, MF_CheckPet, RegisteredPet_Entity } from './model';

export const DSS_RegisteredPet = () => create(RegisteredPet_Entity);

function isFilled(form: RegisteredPet_Entity) {
  // Both isFine calls run before areAllFine gets the array, so a wrong microchip number doesn't
  // keep the tag number from being checked.
  const isComplete = areAllFine([
    isFine(form, 'Microchip_Number', wrongDigits(normalizeNumber(form.Microchip_Number))),
    isFine(form, 'Tag_Number', wrongDigits(normalizeNumber(form.Tag_Number))),
  ]);
  if (!isComplete) form.HasValidation = true;
  return isComplete;
}

/** The pet with these numbers, or what there is to say when nobody can add it. */
async function find(form: RegisteredPet_Entity): Promise<AddPet_Root | Pair> {
  // The same normalizing as in isFilled, so the numbers sent are the ones that passed the check.
  const [microchip, tag] = [normalizeNumber(form.Microchip_Number), normalizeNumber(form.Tag_Number)];
  log.info(`ABC= ${microchip}`);
  const login = await MF_Login_CallAPI();
  if (!login) return registerFirst;
  // JSON.stringify quotes and escapes the values, so a text such as 0012 goes out as "0012" and
  // keeps its leading zeros.
  const RequestBody = `{\n\t"tagNumber":${JSON.stringify(tag)},"microchipNumber":${JSON.stringify(microchip)}\n\n}`;
  const pet = await MF_CheckPet({ RequestBody, Token: login.Token });
  if (!pet) {
    return [
      'Could not find any pet with these details.Please check and try again.',
      'تعذر العثور على حيوان أليف بهذه البيانات. يرجى التحقق والمحاولة مرة أخرى.',
    ];
  }
  // An answer without an _id is a pet that was found but can't be added again; no answer at all
  // was dealt with above.
  if (!pet._id) return ["'Pet Already added'", 'هذا الحيوان الأليف مضاف من قبل.'];
  log.info('pet not added already');
  // The verify step sends this token again with MF_PetAssociated, and has only the pet to take it
  // from.
  pet.Token = login.Token;
  return pet;
}

const tellOwner = ({ Email: toEmail, MicrochipNumber }: AddPet_Root) =>
  ACT_Email_CallMicroflow(
    create(EmailRequest, {
      fromEmail: setting('CommonModule.From_InfoID'),
      toEmail,
      subject: 'Add Pet',
      message: `Add pet has been requested for Microchip Number${MicrochipNumber}`,
    }),
  );

/** The mail can go though its answer gets lost; the next page tells what to do when none comes. */
function mayHaveGone(error: unknown) {
  // An ended session must not pass for a lost mail: thrown again, it keeps the verify page from
  // opening.
  if (error instanceof SessionEnded) throw error;
  log.warning('Whether the owner has a mail remains open', error);
}

/** Finds the person's registered pet; its owner gets a mail and has to agree. */
export async function ACT_CHKRegisteredPet_CallMicroflow(form: RegisteredPet_Entity, here: Screen) {
  if (!isFilled(form)) return;
  // Holds the texts to show, or undefined once the verify page is open. The message waits until
  // withProgress is through.
  const refusal = await withProgress(async () => {
    const found = await find(form);
    if (!(found instanceof AddPet_Root)) return found;
    await tellOwner(found).catch(mayHaveGone);
    open(say(['Pimzo.VerifyOwner_Page_Eng', 'Pimzo.VerifyOwner_Page_Ar']), found);
    here.close();
  });
  if (refusal) await message(refusal);
}
