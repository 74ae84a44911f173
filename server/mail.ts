import { createHash } from 'node:crypto';
import * as model from '../src/common/model';
import type { EmailRequest } from '../src/common/model';
import { onOneLine } from '../src/common/texts';
import { send } from './outbox';
import { askOwner } from './pets/registered';
import { answers } from './serve';
import { ownerOf, type Session } from './sessions';
import { ExpiringMap } from './expiringMap';

// The city's mailboxes. Whoever writes has no say in where a mail goes, nor in whose name: that follows from what it is for.
const support = 'support@city.example';
const info = 'info@city.example';
const products = 'products@city.example';
export const dictionary = 'dictionary@city.example';
const noReply = 'no-reply@city.example';

export const settings = {
  'CommonModule.Support_ID': support,
  'CommonModule.To_InfoID': info,
  'CommonModule.From_InfoID': noReply,
  'CommonModule.BELVORI_EMAIL': products,
};

/** What has just been written: who sends the very same mail again, because no answer came, has sent it once. */
const written = new ExpiringMap<true>(10 * 60_000);
const printOf = (...parts: unknown[]) => createHash('sha256').update(JSON.stringify(parts)).digest('hex');

/** How many mails have come from each device lately: nobody fills the city's mailboxes. */
const sent = new ExpiringMap<{ mails: number }>(10 * 60_000);
const most = 50;

type Mail = { EmailRequest?: EmailRequest };
/** Answers whether the mail went. */
export function sendTo(to: string, { EmailRequest: request }: Mail, session: Session, message = request?.message) {
  if (!request) return undefined;
  const { person } = session;
  const { fromEmail, subject, FileName, AudioFileName } = request;
  const writer = person?.account ? `${person.name}, ${person.account.personal.EmailId}` : 'a guest';
  const print = printOf(ownerOf(session), to, fromEmail, subject, message, request.EmailAttachment, request.AudioEmailAttachment);
  if (written.get(print)) return true;
  const own = sent.get(session.device) ?? sent.set(session.device, { mails: 0 });
  if (++own.mails > most) return undefined;
  written.set(print, true);
  const attached = [FileName, AudioFileName].filter(Boolean);
  const head = [`From: ${noReply}`, `Written in the app by ${writer}`, ...(fromEmail ? [`Answer to: ${onOneLine(fromEmail)}`] : [])];
  send({
    by: 'mail',
    to,
    subject: onOneLine(subject),
    text: [...head, '', message, ...(attached.length ? ['', `Attached: ${onOneLine(attached.join(', '))}`] : [])].join('\n'),
  });
  return true;
}

const feedback = (given: Mail, session: Session) => sendTo(support, given, session);
export const actions = answers(model, {
  MF_CallRestAPI_Email: (given, session) => (given.isPimzo ? askOwner(session) : sendTo(given.isFeedback ? support : info, given, session)),
  MF_CallRestAPI_Email_Pimzo: (given, session) => sendTo(info, given, session),
  MF_CallRestAPI_Email_Attachment_Support_Feedback_Photo: (given, session) => sendTo(given.isFeedback ? support : info, given, session),
  MF_CallRestAPI_Email_Attachment_Feedback: feedback,
  MF_CallRestAPI_Email_Attachment_Feedback_Audio: feedback,
  /** The app chooses between two mailboxes; it can name no other. */
  MF_SendEmail_Belvori: ({ EmailRequest }, session) =>
    sendTo(EmailRequest?.toEmail === products ? products : support, { EmailRequest }, session, plain(EmailRequest?.message)),
});
const plain = (html = '') => html.replaceAll('<br/>', '\n').replace(/&#(\d+);/g, (_, code) => String.fromCharCode(code));
