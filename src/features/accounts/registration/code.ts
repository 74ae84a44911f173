import { setting, showFieldError } from '../../../runtime';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { explain } from '../../../common/dialogs';
import { tellNotSent } from '../../../common/mobileCode';
import { isContactFine } from '../details/contactChecks';
import { SendOtP_Verify, VerifyOTP_User, type CreateUserRequest, type PersonalDetails } from '../details/model';
import { identityOf } from '../details/newRequest';

/** Sends a code to the number and the address that the person gave. */
export async function ACT_SendOTP(request: CreateUserRequest, personal: PersonalDetails) {
  SUB_SetScreenName_Firebase('SendOTP', 'Dashboard', 'RegisterUser');
  const { MobileNo: MobileNumber, EmailId: Email } = personal;
  if (!MobileNumber || !Email) {
    return void (await explain(['Please provide your Mobile number and Email ID ', 'يرجى كتابة رقم هاتفك المحمول و البريد الإلكتروني']));
  }
  if (!isContactFine(personal)) return;
  try {
    await SendOtP_Verify({ EmiratesID: identityOf(request).IdNumber, MobileNumber, Email });
  } catch {
    return void (await tellNotSent());
  }
  if (isChanged(personal, MobileNumber, Email)) return;
  personal.OTP = setting('UserManagement.Const_OTP'); // says that a code is out; the server never takes this one
}

export async function ValidateOTP(personal: PersonalDetails) {
  SUB_SetScreenName_Firebase('ValidateOTP', 'Dashboard', 'RegisterUser');
  const { EnteredOTP, MobileNo, EmailId } = personal;
  if (!EnteredOTP) return showFieldError(personal, 'EnteredOTP', ["'OTP Cannot be Empty'", "'الرجاء أدخل الرمز'\n\n\n\n"]);
  const isRight = await VerifyOTP_User({ EnteredOTP, MobileNumber: MobileNo });
  if (isChanged(personal, MobileNo, EmailId)) return;
  if (!isRight) return showFieldError(personal, 'EnteredOTP', ["'OTP doesn't match.'", "'الرمز  لا يتطابق'"]);
  personal.Mobile_EmailVerified = true;
}

/** Another number or address, also one typed while the server was asked, needs a code of its own. */
const isChanged = (personal: PersonalDetails, mobile?: string, email?: string) =>
  personal.MobileNo !== mobile || personal.EmailId !== email;
export function forgetCode(personal: PersonalDetails) {
  personal.Mobile_EmailVerified = false;
  personal.OTP = personal.EnteredOTP = undefined;
}
