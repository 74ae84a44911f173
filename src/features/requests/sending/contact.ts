import { isFine, areAllFine, wrongMobile, wrongName } from '../../../common/forms';
import { changeMobile, sendCode, verifyCode } from '../../../common/mobileCode';
import { ACT_GetCurrentPortalUser, nameOf } from '../../../common/user';
import type { Root } from '../model';
import { logStep } from '../steps';

/** Whoever has signed in has told their name and number before. */
export function prefill(request: Root) {
  const user = ACT_GetCurrentPortalUser();
  if (user && !user.IsAnonymous) Object.assign(request, { ContactFullName: nameOf(user), ContactMobileNumber: user.MobileNo });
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
  logStep('Service_ValidateOtp', request);
  await verifyCode(request, 'ContactMobileNumber');
}
