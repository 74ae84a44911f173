/*
 * Sends the app's mails through server actions and tells the person how it went. Each wrapper
 * picks an action and a set of texts; sendMail tidies the request, runs the action, shows the
 * message and returns the outcome. The action is handed over as a function, so nothing is sent
 * before subject and sender have been through onOneLine.
 */
import { log, message, type Pair } from '../runtime';
import {
  MF_CallRestAPI_Email,
  MF_CallRestAPI_Email_Attachment_Feedback,
  MF_CallRestAPI_Email_Attachment_Feedback_Audio,
  MF_CallRestAPI_Email_Attachment_Support_Feedback_Photo,
  MF_CallRestAPI_Email_Pimzo,
  type EmailRequest,
} from './model';
import { onOneLine } from './texts';

// Each wrapper answers whether the mail went, so that a form keeps its text when it didn't.

export const ACT_Email_CallMicroflow = (EmailRequest: EmailRequest) =>
  sendMail(EmailRequest, () => MF_CallRestAPI_Email({ EmailRequest, isPimzo: true, isFeedback: false }), petTexts);

export const ACT_Email_CallMicroflow_Pimzo = (EmailRequest: EmailRequest) =>
  sendMail(EmailRequest, () => MF_CallRestAPI_Email_Pimzo({ EmailRequest }), petTexts);

/**
 * Both attachments together must be asked for first, since each of the later checks would also
 * match that case and pick an action for one attachment. With neither, the plain mail goes out
 * with isFeedback true.
 */
export function ACT_Email_CallMicroflow_Feedback(EmailRequest: EmailRequest) {
  const { EmailAttachment: photo, AudioEmailAttachment: voice } = EmailRequest;
  if (photo && voice) return sendMail(EmailRequest, () => MF_CallRestAPI_Email_Attachment_Feedback({ EmailRequest }), quotedFeedbackTexts);
  if (photo)
    return sendMail(
      EmailRequest,
      () => MF_CallRestAPI_Email_Attachment_Support_Feedback_Photo({ EmailRequest, isFeedback: true }),
      feedbackTexts,
    );
  if (voice) return sendMail(EmailRequest, () => MF_CallRestAPI_Email_Attachment_Feedback_Audio({ EmailRequest }), feedbackTexts);
  return sendMail(EmailRequest, () => MF_CallRestAPI_Email({ EmailRequest, isPimzo: false, isFeedback: true }), feedbackTexts);
}

/** A school's request for a public park; it has no attachments. */
export const ACT_Email_CallMicroflow_Feedback_2 = (EmailRequest: EmailRequest) =>
  sendMail(EmailRequest, () => MF_CallRestAPI_Email({ EmailRequest, isPimzo: false, isFeedback: true }), parkTexts);

export function ACT_Email_CallMicroflow_Support(EmailRequest: EmailRequest) {
  // The feedback form uses these same two actions; isFeedback false is what marks a report to
  // support.
  const send = EmailRequest.EmailAttachment
    ? () => MF_CallRestAPI_Email_Attachment_Support_Feedback_Photo({ EmailRequest, isFeedback: false })
    : () => MF_CallRestAPI_Email({ EmailRequest, isPimzo: false, isFeedback: false });
  return sendMail(EmailRequest, send, supportTexts);
}

interface Texts {
  sent: Pair;
  notSent: Pair;
  /** Whether the caller waits until the person has read that the mail went. */
  waits: boolean;
}
const later: Pair = ['Email cannot be sent. Please try again later.', 'لا يمكن إرسال البريد الإلكتروني. الرجاء معاودة المحاولة في وقت لاحق.'];
const petTexts: Texts = {
  sent: ['Congratulations, email has been sent, please check\n', 'تهانينا ، تم إرسال البريد الإلكتروني ، يرجى التحقق\n'],
  notSent: ['Email can not be send now, please try later', 'لا يمكن إرسال البريد الإلكتروني الآن ، يرجى المحاولة لاحقًا'],
  waits: false,
};
const feedbackTexts: Texts = { sent: ['Feedback submitted, Thank you!', 'تم إرسال التعليقات ، شكرًا لك!'], notSent: later, waits: true };
/**
 * Only the words of success differ; notSent and waits come from feedbackTexts.
 */
const quotedFeedbackTexts: Texts = { ...feedbackTexts, sent: ["'Feedback submitted, Thank you!'", "'تم إرسال التعليقات ، شكرًا لك!'"] };
const parkTexts: Texts = {
  ...feedbackTexts,
  sent: ["'Request for Reserve Public Park submitted, Thank you!'\n", 'تم إرسال طلب حجز الحديقة، شكرًا لك!'],
};
const supportTexts: Texts = {
  sent: ['Congratulations, Report has been submitted successfully\n', 'تهانينا ، تم تقديم التقرير بنجاح'],
  notSent: later,
  waits: true,
};

async function sendMail(request: EmailRequest, send: () => Promise<unknown>, { sent, notSent, waits }: Texts) {
  // This changes the caller's own object, the same one that send passes on, so it must happen
  // before the call below.
  request.subject = onOneLine(request.subject);
  request.fromEmail = onOneLine(request.fromEmail);
  // False, null or no answer counts as not sent. A rejection isn't caught here: it reaches the
  // caller without a message from sendMail.
  const went = !!(await send());
  log.info(went ? "'Response is coming'" : "'Response is not coming'");
  const read = message(went ? sent : notSent);
  // A failure is waited for whatever the texts say. With petTexts a success returns true while its
  // message may still be open.
  if (waits || !went) await read;
  return went;
}
