/*
 * Checks the name, e-mail and mobile number for the feedback and support forms, whose name
 * attributes differ.
 */
import { areAllFine, isFine, required, wrongEmail, wrongMobile } from '../../common/forms';
import type { feedback, Support } from './model';

/** Whether the city can answer whoever writes. */
export function isSenderFine<Form extends feedback | Support>(form: Form, nameAt: keyof Form & string) {
  const name = (form[nameAt] as string | undefined) ?? '';
  // A name fails when it is blank or made up of the digits 0 to 9 alone: `12345` is turned away,
  // `Unit 7` passes.
  return areAllFine([
    isFine(
      form,
      nameAt,
      !name.trim() ? required : /^[0-9]+$/.test(name) && ['Please enter the name in letters.', 'يرجى كتابة الاسم بالأحرف.'],
    ),
    isFine<feedback | Support>(form, 'Email', wrongEmail(form.Email)),
    isFine<feedback | Support>(form, 'Mobile', wrongMobile(form.Mobile)),
  ]);
}
