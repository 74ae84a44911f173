import { areAllFine, isFine, required, wrongEmail, wrongMobile } from '../../common/forms';
import { ACT_GetCurrentPortalUser, nameOf } from '../../common/user';
import type { feedback, Support } from './model';

/** What the city already knows of a signed-in person, who needn't type it again. */
export function senderDetails() {
  const user = ACT_GetCurrentPortalUser();
  return user && !user.IsAnonymous ? { name: nameOf(user), email: user.EmailID, mobile: user.MobileNo } : {};
}

/** Whether the city can answer whoever writes. */
export function isSenderFine<Form extends feedback | Support>(form: Form, nameAt: keyof Form & string) {
  const name = (form[nameAt] as string | undefined) ?? '';
  return areAllFine([
    isFine(form, nameAt, !name.trim() ? required : /^[0-9]+$/.test(name) && ['Please enter the name in letters.', 'يرجى كتابة الاسم بالأحرف.']),
    isFine<feedback | Support>(form, 'Email', wrongEmail(form.Email)),
    isFine<feedback | Support>(form, 'Mobile', wrongMobile(form.Mobile)),
  ]);
}
