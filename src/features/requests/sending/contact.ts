/*
 * Fills in, checks and proves the contact details of a request. A code is sent only once name and
 * number both pass, and ValidateOTP then compares what was typed through the shared mobile code
 * functions.
 */
import { isFine, areAllFine, wrongMobile, wrongName } from '../../../common/forms';
import { changeMobile, sendCode, verifyCode } from '../../../common/mobileCode';
import { personalDetails } from '../../../common/user';
import type { Root, ServiceData } from '../model';
import { logStep } from '../analytics';

/** Whoever has asked before does so in the same name again; whoever has signed in has told their name and number then. */
export function prefill(request: Root, { ContactFullName, ContactMobileNumber }: Partial<ServiceData> = {}) {
  const { name, mobile } = personalDetails();
  // Falls back to the personal details field by field, and only for null or undefined: an empty
  // text from before is kept.
  Object.assign(request, { ContactFullName: ContactFullName ?? name, ContactMobileNumber: ContactMobileNumber ?? mobile });
}

export const isContactFine = (request: Root) =>
  areAllFine([
    isFine(request, 'ContactFullName', wrongName(request.ContactFullName)),
    isFine(request, 'ContactMobileNumber', wrongMobile(request.ContactMobileNumber)),
  ]);

export const changeNumber = (request: Root) => changeMobile(request, 'ContactMobileNumber');

export async function Send_OTP(request: Root) {
  if (!isContactFine(request)) return;
  logStep('Service_GetOTP', request);
  await sendCode(request, 'ContactMobileNumber');
}
export async function ValidateOTP(request: Root) {
  // Only a typed code is logged as a step; verifyCode runs either way and deals with an empty one.
  if (request.EnteredOTP) logStep('Service_ValidateOtp', request);
  await verifyCode(request, 'ContactMobileNumber');
}
