/*
 * Checks both contact fields; the array runs both checks before they are combined, so one wrong
 * field doesn't hide the other.
 */
import { areAllFine, isFine, wrongEmail, wrongMobile } from '../../../common/forms';
import type { PersonalDetails } from './model';

export const isContactFine = (personal: PersonalDetails) =>
  areAllFine([isFine(personal, 'MobileNo', wrongMobile(personal.MobileNo)), isFine(personal, 'EmailId', wrongEmail(personal.EmailId))]);
