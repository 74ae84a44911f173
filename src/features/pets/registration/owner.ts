/*
 * Asks the server whether the owner has agreed to the pet being added, and tells the person the
 * result. ACT_SendMail_PetOwner sends no mail itself: it checks the contact's address, sends the
 * pet's numbers and token, and looks the returned status up in a table of texts.
 */
import { isEmail } from '../../../common/patterns';
import { child, log, message, withProgress, type Pair, type Screen } from '../../../runtime';
import { Contact_AddPet, MF_PetAssociated, type AddPet_Root } from './model';

const down: Pair = ['Service is down, please try again', 'الخدمة غير متوفرة. الرجاء المحاولة مرة أخرى'];
const answers: Record<number, Pair> = {
  200: ['Pet is already added', 'تمت إضافة الحيوان الأليف'],
  400: [
    "Seems like you haven't clicked the link yet. Please double check your inbox, or spam folder. If you don't see the email, please re-add the pet, and try again",
    'يبدو أنك لم تفتح الرابط بعد. يرجى التحقق من صندوق الوارد أو مجلد الرسائل غير المرغوب فيها. إذا لم تجد الرسالة، يرجى إضافة الحيوان الأليف من جديد والمحاولة مرة أخرى',
  ],
};

/** Asks whether the owner has agreed by the link in the mail. */
export async function ACT_SendMail_PetOwner(pet: AddPet_Root, here: Screen) {
  // A pet without a contact gives an empty text here, so the check and the message below never
  // meet undefined.
  const Email = child(pet, Contact_AddPet)?.Email ?? '';
  log.info(`Email ID =${Email}`);
  if (!isEmail(Email)) {
    return message([
      `${Email} is not correct Email ID. Mail can't be sent`,
      `معرف البريد الإلكتروني غير صحيح. تعذر إرسال البريد الإلكتروني ${Email}`,
    ]);
  }
  const { TagNumber: Tag, Token: Parameter, MicrochipNumber: Microchip } = pet;
  // No answer counts as 0, which has no entry in the table and so ends in the text that the
  // service is down, as a 500 would.
  const status = (await withProgress(() => MF_PetAssociated({ Tag, Parameter, Microchip }))) ?? 0;
  await message(answers[status] ?? down);
  // With any other status the screen stays, so that the person can open the link and ask again.
  if (status === 200) here.close();
}
