/*
 * Checks each step of changing an account, moves on to the next, and submits the result. The
 * checks do more than answer yes or no: they set or clear the error at the field and write the
 * chosen dates into the text fields of the request. A step is left only when its checks pass, so
 * those texts are filled by the time ACT_ModifyUser_Submit sends the root.
 */
import { child, message, nextRender, showFieldError, withProgress, type Pair, type Screen } from '../../../runtime';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { areAllFine, isFine, required, today } from '../../../common/forms';
import { reverseDate } from '../../../common/days';
import { hasDocument } from '../registration/identityChecks';
import { CreateUserRequest, Submit_PublicUserRequest_Modify, type CreateUserRoot } from '../details/model';
import { isContactFine } from '../details/contactChecks';
import { showStep } from '../details/steps';
import { identityOf, personOf } from '../details/newRequest';
import { ACT_CheckUserAvailability } from '../details/userId';

// What the server would refuse is told on its own step: the submission only says that it failed.

export const ACT_ShowPersonalDetails_Edit = (request: CreateUserRequest) =>
  withProgress(async () => {
    SUB_SetScreenName_Firebase('ModifyPersonalDetail', 'More_Menu', 'More_Menu');
    const identity = identityOf(request);
    // Both checks stand in an array and so both run, which shows the errors of the two together;
    // joined with && the second would wait for the first. An identity card, '1', needs no
    // hasDocument.
    const isValid = areAllFine([validate_ExpiryDate(request), identity.IdType === '1' || hasDocument(identity)]);
    // The server is asked about the user ID last, and not at all while something on the step is
    // wrong.
    if (isValid && (await ACT_CheckUserAvailability(identity))) showStep(request, 'IsPersonDetails');
  });
export function validate_ExpiryDate(request: CreateUserRequest) {
  const identity = identityOf(request);
  const { ExpiryDate } = identity;
  if (!ExpiryDate) return isFine(identity, 'ExpiryDate', required);
  // A document that expires today still passes; one that expired yesterday doesn't.
  if (ExpiryDate < today()) {
    return isFine(identity, 'ExpiryDate', ['Expiry date cannot be past date.', 'لا يمكن أن يكون تاريخ انتهاء الصلاحية في الماضي']);
  }
  // Written after the checks, so a refused date doesn't replace the earlier text. The call below,
  // without a message, clears an error from a previous try.
  identity.IdExpiryDate = reverseDate(ExpiryDate);
  return isFine(identity, 'ExpiryDate', undefined);
}

export function ACT_ShowAddressDetails_Edit(request: CreateUserRequest) {
  SUB_SetScreenName_Firebase('ModifyAddressDetail', 'More_Menu', 'More_Menu');
  if (areAllFine([Validate_personalDetails_Modiy(request), isContactFine(personOf(request))])) showStep(request, 'IsAddressDetails');
}
export function Validate_personalDetails_Modiy(request: CreateUserRequest) {
  const personal = personOf(request);
  const { DOB } = personal;
  if (!DOB) return isFine(personal, 'DOB', ['Please Select the Date of Birth', 'يرجى اختيار تاريخ الميلاد.']);
  // Today is refused too, unlike for the expiry date: a date of birth must be yesterday or
  // earlier.
  if (DOB >= today()) return isFine(personal, 'DOB', ['Date of birth cannot be future date.', 'لا يمكن أن يكون تاريخ الميلاد في المستقبل.']);
  personal.DateOfBirth = reverseDate(DOB);
  return isFine(personal, 'DOB', undefined);
}

export async function ACT_ModifyUser_Submit(root: CreateUserRoot, here: Screen) {
  SUB_SetScreenName_Firebase('SubmitModifiedProfile', 'More_Menu', 'More_Menu');
  const answer = await withProgress(() => Submit_PublicUserRequest_Modify({ CreateUserRoot: root }));
  // Looked at before IsSuccess, because a taken number or address can be corrected by the person,
  // while other failures end in the error below and leave the screen open with what was typed.
  if (answer?.Taken) return tellTaken(child(root, CreateUserRequest)!, answer.Taken);
  if (answer?.IsSuccess !== 'true') throw new Error('The profile was not changed');
  here.close();
  await message(['Modified User Successfully', 'تم تعديل البيانات بنجاح']);
}

/**
 * The order matters: the last step is on screen when the answer comes, so the personal step is
 * shown first and rendered before the error is put on its field. 'MobileNo' marks the mobile
 * number; any other value marks the e-mail address.
 */
async function tellTaken(request: CreateUserRequest, taken: string) {
  showStep(request, 'IsPersonDetails');
  await nextRender();
  const text: Pair = ['This belongs to another account. Please check it.', 'هذه البيانات مسجلة لحساب آخر. يرجى التحقق منها.'];
  await showFieldError(personOf(request), taken === 'MobileNo' ? 'MobileNo' : 'EmailId', text);
}
