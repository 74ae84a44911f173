/*
 * Handles a wish to delete the account, which is carried out by support staff and not by the app.
 * ACT_isDelete opens the question on the profile; after a yes, ACT_Delete_Signout_User mails the
 * saved details and signs the person out if the mail was sent. If it wasn't, the person stays
 * signed in and is told to try again.
 */
import { create, log, message, setting, withProgress, type Screen } from '../../../runtime';
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { EmailRequest, MF_SendEmail_Belvori } from '../../../common/model';
import { asHtml } from '../../../common/texts';
import { ACT_SignoutGluu } from '../signin/signOut';
import type { UserSaved_Details } from './model';
import { partsOf } from './profile';

export const ACT_isDelete = (saved: UserSaved_Details) => void (saved.isDelete = true);

/** Asks the support staff by mail to delete the account, and signs the person out. */
export async function ACT_Delete_Signout_User(saved: UserSaved_Details, here: Screen) {
  // A false answer and a thrown error both come out as not sent, so a dropped line leads to the
  // message below instead of a sign-out without a request.
  const isSent = await withProgress(async () => {
    SUB_SetScreenName_Firebase('Delete_User', 'Profile', 'More_Menu');
    try {
      return await MF_SendEmail_Belvori({ EmailRequest: deletionMail(saved) });
    } catch (error) {
      log.error(error);
      return false;
    }
  });
  // Closed on success and on failure alike, before the sign-out or the message begins.
  here.close();
  if (isSent) return ACT_SignoutGluu();
  await message(['Deletion failed, try again later.', 'فشل الحذف ، حاول مرة أخرى في وقت لاحق.'], 'warning');
}

/**
 * Builds the mail from the saved account, not from fields being edited. It is in English whatever
 * language the app shows.
 */
function deletionMail(saved: UserSaved_Details) {
  const { identity, personal } = partsOf(saved);
  // The ?? '' keeps a missing value from appearing as the word "undefined" or "null"; its line
  // stays, with nothing after the colon.
  const lines = [
    'Dear City Administration support team,',
    '',
    'Please delete the user account with the following details, and confirm.',
    'Please use the mail address or mobile number below for any pending actions or payments.',
    '',
    '**** Account Information ****',
    '',
    `Username: ${identity.UserId ?? ''}`,
    `Mobile Number: ${personal.MobileNo ?? ''}`,
    `Email Address: ${personal.EmailId ?? ''}`,
    `First Name: ${personal.FirstName ?? ''}`,
    `Last Name: ${personal.LastName ?? ''}`,
    '',
    '****** This mail was generated from the City Services app at the request of the user ******',
    'Account deletion is carried out carefully, after a review of pending requests, incidents, actions, payments or subscription expiry.',
  ];
  // The lines are joined with line breaks first, as asHtml is given the whole text in one piece.
  return create(EmailRequest, {
    toEmail: setting('CommonModule.Support_ID'),
    fromEmail: personal.EmailId,
    subject: `User Account Deletion Request: ${identity.UserId ?? ''}`,
    message: asHtml(lines.join('\n')),
  });
}
