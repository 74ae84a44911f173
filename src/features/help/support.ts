/*
 * Makes, checks and mails the report of a technical problem. Two exports, one per language, share
 * the check and the sending and differ in the wording of the mail. Once the mail went, the help
 * centre opens anew on its support section and the old screen closes.
 */
import { ACT_Email_CallMicroflow_Support } from '../../common/email';
import { areAllFine, isFine, required } from '../../common/forms';
import { EmailRequest } from '../../common/model';
import { personalDetails } from '../../common/user';
import { child, create, setting, withProgress, type Screen } from '../../runtime';
import { DS_Support_More_Menu } from './centre';
import { Support, type Help } from './model';
import { isSenderFine } from './sender';

/** The form of this visit to the help centre, as the person has left it; else a new one. */
export function DS_Support(help: Help) {
  const { name, email, mobile } = personalDetails();
  return child(help, Support) ?? create(Support, { Name_User: name, Email: email, Mobile: mobile, Support_Help: help });
}

function isFilled(of: Support) {
  // The sender, subject and issue are checked in one go, so one missing field doesn't hide
  // another.
  const isComplete = areAllFine([
    isSenderFine(of, 'Name_User'),
    isFine(of, 'Subject', !of.Subject && required),
    isFine(of, 'Issue', !of.Issue && required),
  ]);
  of.HasValidationError = !isComplete;
  return isComplete;
}

/**
 * The check runs before `withProgress` starts, so an incomplete form shows no progress and sends
 * nothing.
 */
export async function ACT_Support_SaveSendMailMenu_en(Support: Support, here: Screen) {
  if (isFilled(Support))
    await ACT_Support_SaveSendMailMenu(
      Support,
      `${Support.Name_User} is facing some Technical issue and the issue is ${Support.Issue} \\n`,
      here,
    );
}
export async function ACT_Support_SaveSendMailMenu_ar(Support: Support, here: Screen) {
  if (isFilled(Support)) await ACT_Support_SaveSendMailMenu(Support, `لدى ${Support.Name_User} مشكلة فنية، وهي: ${Support.Issue}`, here);
}

/** Sends the report, and gives the form's place to a new one; the form stays as it is when the mail didn't go. */
const ACT_Support_SaveSendMailMenu = (Support: Support, message: string, here: Screen) =>
  withProgress(async () => {
    Support.IsDisable = true;
    // The subject is sent as the person typed it, whereas feedback makes one from the area.
    const { Email: fromEmail, Subject: subject, ContentType, EmailAttachment, FileName } = Support;
    let went = false;
    try {
      went = await ACT_Email_CallMicroflow_Support(
        create(EmailRequest, {
          toEmail: setting('CommonModule.To_InfoID'),
          fromEmail,
          message,
          subject,
          ContentType,
          EmailAttachment,
          FileName,
        }),
      );
    } finally {
      // Also runs when the call throws; `went` is then false, and the flag comes down so that the
      // report can be sent again.
      Support.IsDisable = went;
    }
    if (!went) return;
    // Starts a new `Help`, which has no report yet, so `DS_Support` makes a fresh one with the
    // personal details filled in. It opens before the old screen closes.
    DS_Support_More_Menu();
    here.close();
  });
