/*
 * Checks the payer's name, e-mail and mobile number on an inquiry before a payment. Each check
 * hands isFine either a pair of texts, English and Arabic, or false when there is nothing to
 * complain about.
 */
import { areAllFine, isFine } from '../../../common/forms';
import { isEmail } from '../../../common/patterns';
import type { Pair } from '../../../runtime';
import type { VoucherInQuiryyDetails } from '../model';

/**
 * Gives only the first complaint, so the order counts: 'abc' is told that it is too short, not
 * that it has letters.
 */
function wrongNumber(number = ''): Pair | false {
  if (!number) return ['Please Enter the Mobile Number', 'الرجاء إدخال رقم الهاتف المحمول'];
  if (number.length < 10) return ['Mobile Number should not be less than 10 numbers.', 'يجب ألا يقل رقم الجوال عن 10 أرقام.'];
  return !/^[\d+ ]*$/.test(number) && ['Mobile Number should have only numbers.', 'يجب أن يحتوي رقم الهاتف المحمول على أرقام فقط.'];
}

/** Each field of the payer that is wrong says so. */
export function ValidatePayeeDetails(inquiry: VoucherInQuiryyDetails) {
  const { PayeeName, PayeeEmail, PayeeMobile } = inquiry;
  // The array is built in full before areAllFine sees it, so all three fields get their message at
  // once. Joining the checks with && would stop at the first wrong one.
  return areAllFine([
    isFine(inquiry, 'PayeeName', !PayeeName && ['Please Enter the Payee Name', 'الرجاء إدخال اسم الدافع']),
    isFine(
      inquiry,
      'PayeeEmail',
      !PayeeEmail
        ? ['Please Enter the Payee Email', 'الرجاء إدخال البريد الإلكتروني للدافع']
        : !isEmail(PayeeEmail) && ['Please Enter the Valid Email ', 'الرجاء إدخال البريد الإلكتروني الصحيح'],
    ),
    isFine(inquiry, 'PayeeMobile', wrongNumber(PayeeMobile)),
  ]);
}
