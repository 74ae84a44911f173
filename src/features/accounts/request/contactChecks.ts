/*
 * Checks a person's mobile number and e-mail address, and answers whether both will do.
 */
import { isEmail, isMobile } from '../rules';
import { areAllFine, isFine } from './checks';
import type { PersonalDetails } from './model';

/**
 * Both calls run while the array is built, so one wrong field doesn't hide the other.
 */
export const isContactFine = (personal: PersonalDetails) =>
  areAllFine([
    isFine(personal, 'MobileNo', !isMobile(personal.MobileNo) && ['Please enter 971 and nine digits.', 'يرجى إدخال الرقم 971 متبوعًا بتسعة أرقام.']),
    isFine(personal, 'EmailId', !isEmail(personal.EmailId) && ['Please enter a valid e-mail address.', 'يرجى إدخال بريد إلكتروني صحيح.']),
  ]);
