/*
 * Keeps, checks and mails the feedback form of a visit to the help centre. `DSS_Feedback` finds or
 * makes the form; two actions, one per language, check it with `isFilled`, word the mail and pass
 * it to a shared sender. The sender raises `IsDisable` while the mail is under way, and closes the
 * screen once it went.
 */
import { ACT_Email_CallMicroflow_Feedback } from '../../common/email';
import { captchaRandNumber } from '../../common/captcha';
import { areAllFine, chooseOne, isFine, required, wrongSlide } from '../../common/forms';
import { EmailRequest } from '../../common/model';
import { personalDetails } from '../../common/user';
import { child, create, log, setting, withProgress, type Screen } from '../../runtime';
import { feedback, type Help } from './model';
import { isSenderFine } from './sender';

/** The form of this visit to the help centre, as the person has left it; else a new one. */
export function DSS_Feedback(help: Help) {
  // These details go into a new form alone; a form that is found keeps what was typed into it.
  const { name, email, mobile } = personalDetails();
  return (
    child(help, feedback) ??
    create(feedback, {
      RandomNumber: captchaRandNumber(),
      Others: 'Others',
      Name_user: name,
      Email: email,
      Mobile: mobile,
      feedback_Help: help,
    })
  );
}

/** The attribute that holds the sub-category of each area. */
export const subCategories = {
  Search_and_Enquire: 'SearchAndEnquire',
  Check_and_Pay: 'CheckAndPay',
  Start_your_day: 'StartYourDay',
  Find_Your_Way: 'FindYourWay',
  Happiness: 'Happiness',
  Plan_your_Visit: 'PlanYourVisit',
  Services: 'Services',
  Media: 'Media',
  Personalization: 'Personalization',
  Others: 'Others',
} as const satisfies Record<NonNullable<feedback['SelectApp']>, keyof feedback>;

function isFilled(of: feedback, needsSubCategory: boolean) {
  const { SelectApp, RandomNumber, SlideNum } = of;
  // `Check_and_Pay` leads to the attribute `CheckAndPay`. Without an area there is no attribute to
  // look at, so that check counts as passed and the missing area is what fails the form.
  const subCategory = SelectApp && subCategories[SelectApp];
  // The array is built in full before `areAllFine` sees it, so a bad name doesn't keep the later
  // fields from being checked in the same go.
  const isComplete = areAllFine([
    isSenderFine(of, 'Name_user'),
    isFine(of, 'Comment', !of.Comment && required),
    isFine(of, 'CommentType', !of.CommentType && chooseOne),
    isFine(of, 'SelectApp', !SelectApp && chooseOne),
    !subCategory || isFine(of, subCategory, needsSubCategory && !of[subCategory] && chooseOne),
    isFine(of, 'SlideNum', wrongSlide(SlideNum, RandomNumber)),
  ]);
  of.HasValidationError = !isComplete;
  return isComplete;
}

export const ACT_Feedback_SaveAndSendMail_2_en = (feedback: feedback, Help: Help, here: Screen) =>
  withProgress(async () => {
    log.info('success');
    if (!isFilled(feedback, true)) return;
    log.info('fields');
    const { SelectApp: area, Comment } = feedback;
    // `area!` holds because `isFilled` has just turned away a form without an area.
    const subCategory = feedback[subCategories[area!]];
    // The mail carries the stored keys, not the captions: fines under payments read "Feedback for
    // Check_and_Pay App and Sub-Category Fines".
    const message = `Feedback for ${area} App and Sub-Category ${subCategory}\\nComment from user is ${Comment} \\n `;
    await ACT_Feedback_SaveAndSendMail_2(feedback, message, `Feedback for ${area}`, Help, here);
  });
export const ACT_Feedback_SaveAndSendMail_2_ar = (feedback: feedback, Help: Help, here: Screen) =>
  withProgress(async () => {
    // With `false`, a form whose area has no sub-category passes; the Arabic mail doesn't mention
    // one.
    if (!isFilled(feedback, false)) return;
    const { SelectApp: area, Comment } = feedback;
    const message = `تطبيق ${area} ملاحظات ل\\nتعليق من المستخدم:\\n${Comment}`;
    await ACT_Feedback_SaveAndSendMail_2(feedback, message, `${area} ملاحظات ل `, Help, here);
  });

/** Sends the comment; the form stays as it is when the mail didn't go. */
async function ACT_Feedback_SaveAndSendMail_2(feedback: feedback, message: string, subject: string, Help: Help, here: Screen) {
  feedback.IsDisable = true;
  log.info("'test before sync'");
  log.info("'after sync'");
  const { Email: fromEmail, EmailAttachment, ContentType, FileName, AudioEmailAttachment, AudioContentType, AudioFileName } = feedback;
  let went = false;
  try {
    went = await ACT_Email_CallMicroflow_Feedback(
      create(EmailRequest, {
        toEmail: setting('CommonModule.Support_ID'),
        fromEmail,
        subject,
        message,
        EmailAttachment,
        ContentType,
        FileName,
        AudioEmailAttachment,
        AudioContentType,
        AudioFileName,
      }),
    );
  } finally {
    // Runs after an error too. `went` is then still false, so the flag comes down for another try;
    // after a mail that went, it stays up.
    feedback.IsDisable = went;
  }
  if (!went) return;
  Help.IsFeedback = false;
  here.close();
}
