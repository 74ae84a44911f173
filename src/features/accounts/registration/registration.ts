/*
 * Carries a registration from the empty form to the confirmation. ACT_CreatePublicUser builds a
 * root with its defaults and opens the screen; the step actions validate before showStep moves on;
 * ACT_SubmitPublicUser sends the whole root and, on success, swaps the form for the confirmation.
 * If no answer comes back, the person returns to the personal step to confirm their contact again.
 */
import { create, message, nextRender, open, say, setting, withProgress, type Screen } from '../../../runtime';
import { openAddress } from '../../../runtime/device/addresses';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { DSS_CreateLanguageContext } from '../../../common/language';
import {
  AddressDetails,
  IdentityDetails,
  PersonalDetails,
  Submit_PublicUserRequest,
  type CreateUserRequest,
  type CreateUserRoot,
} from '../details/model';
import { identityOf, newRequest, personOf } from '../details/newRequest';
import { showStep } from '../details/steps';
import { ACT_CheckUserAvailability } from '../details/userId';
import { forgetCode } from './code';
import { Validate_IdentityDetails } from './identityChecks';
import { Validate_PersonalDetails } from './personalChecks';

export const ACT_CreatePublicUser = () =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('RegisterUser', 'Dashboard', 'RegisterUser');
    const isEnglish = DSS_CreateLanguageContext().Name === 'English';
    // Resident starts as true, so the identity step opens with the card number. The country name
    // is stored as plain text, in the language that say picks at this moment.
    const root = await newRequest(
      create(IdentityDetails, { Resident: true, UserType: '3', EmiratesID1: '784' }),
      create(PersonalDetails, { Resident: true }),
      create(AddressDetails, { Country: '225', CountryName: say(['United Arab Emirates', 'الامارات العربية المتحدة']) }),
    );
    if (isEnglish) open('UserManagement.RegisterPublicUser', root, ['Register Public User', 'Register Public User']);
    else open('UserManagement.RegisterPublicUser_AR_C', root, ['Register Pubilc User', 'Register Pubilc User']);
  });

// From step to step

/** A name that somebody has taken is told here, where it can be changed: the submission only says that it failed. */
export const ACT_ShowPersonalDetails = (request: CreateUserRequest) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('ShowPersonalDetails', 'Dashboard', 'RegisterUser');
    // The order matters: the server is asked about the user ID only when the fields pass, and the
    // step changes only when both agree.
    if (Validate_IdentityDetails(request) && (await ACT_CheckUserAvailability(identityOf(request)))) showStep(request, 'IsPersonDetails');
  });

export function ACT_ShowAddressDetails(request: CreateUserRequest) {
  SUB_SetScreenName_Firebase('ShowAddressDetails', 'Dashboard', 'RegisterUser');
  // Validation includes Mobile_EmailVerified, so this action doesn't lead on with an unconfirmed
  // contact.
  if (Validate_PersonalDetails(request)) showStep(request, 'IsAddressDetails');
}

// Terms and submission

const openWebSite = (path: string) => openAddress(setting('UserManagement.Const_WebSite') + path);
/**
 * The path brings its own leading slash, because openWebSite joins it to the setting with nothing
 * between.
 */
export const ACT_ShowTermsCondition = () => openWebSite('/website-policies/terms-and-conditions/');
export const ACT_ShowPolicy = () => openWebSite('/website-policies/security-privacy/');

export async function ACT_SubmitPublicUser(request: CreateUserRequest, root: CreateUserRoot, here: Screen) {
  SUB_SetScreenName_Firebase('SubmitCreateRequest', 'Dashboard', 'RegisterUser');
  if (!request.TermsandConditions) return message(['Please Agree for the Terms and Conditions ', 'يرجى الموافقة على الشروط والأحكام\n']);
  const answer = await withProgress(() => Submit_PublicUserRequest({ CreateUserRoot: root }));
  // No answer leads back to the contact code. An answer whose IsSuccess is not the text 'true'
  // leaves the form open, and only 'true' goes on to the confirmation.
  if (!answer) return confirmAgain(request);
  if (answer.IsSuccess !== 'true') return;
  here.close();
  open('UserManagement.Show_UserConfirmation', undefined, ['User Confirmation ', 'User Confirmation ']);
}

/** The city has forgotten that the number and the address were confirmed, as after a restart. */
async function confirmAgain(request: CreateUserRequest) {
  // The confirmation is dropped first, so that the validation below finds the contact unconfirmed
  // and says so at the code field.
  forgetCode(personOf(request));
  showStep(request, 'IsPersonDetails');
  // The personal step has to be drawn before its fields are checked, since the errors belong to
  // fields that weren't on the screen until now.
  await nextRender();
  Validate_PersonalDetails(request);
}
