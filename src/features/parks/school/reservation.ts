/*
 * Opens the booking of a park for a school class, checks what was filled in and mails it to the
 * office. The order is fixed: fields, terms, mail, and last SaveRequestRPP, which gets the very
 * EmailRequest that was mailed. A failure in one of the first three ends the run, whereas a failed
 * save is only logged.
 */
import { formatDate, today } from '../../../common/days';
import { ACT_Email_CallMicroflow_Feedback_2 } from '../../../common/email';
import { areAllFine, isFine, required, wrongEmail, wrongMobile, wrongName } from '../../../common/forms';
import { Check_AnynmousRole, EmailRequest } from '../../../common/model';
import { ACT_GetCurrentPortalUser } from '../../../common/user';
import { create, log, message, open, setting, withProgress, type Pair } from '../../../runtime';
import { Public_Park, SaveRequestRPP } from './model';

export const PP_page = () => open('Reserve_Public_Park.PP_Home_AR', create(Public_Park));

/**
 * Takes 1 to 9999 in plain digits: '25' passes, while '0', '025', '12a' and an empty box are
 * refused.
 */
const wrongCount = (text = ''): Pair | false => !/^[1-9][0-9]{0,3}$/.test(text) && ['Please enter how many.', 'يرجى إدخال العدد.'];

/**
 * Days are compared as text, so both sides must have a form that sorts by date. Today itself is
 * refused, and a missing day counts as a field left empty.
 */
const wrongDay = (day?: string): Pair | false =>
  day ? day <= today() && ['Please choose a later day.', 'يرجى اختيار يوم لاحق.'] : required;

/**
 * The whole list is built before areAllFine sees it, so each field gets its isFine call even when
 * an earlier one is wrong. Text of nothing but spaces counts as empty.
 */
const isFilled = (visit: Public_Park) =>
  areAllFine([
    ...(['SchoolName', 'Class_Student', 'Gender', 'Visit_Time'] as const).map(at => isFine(visit, at, !visit[at]?.trim() && required)),
    isFine(visit, 'Visit_Date', wrongDay(visit.Visit_Date)),
    isFine(visit, 'Number_of_Students', wrongCount(visit.Number_of_Students)),
    isFine(visit, 'Number_of_Supervisors', wrongCount(visit.Number_of_Supervisors)),
    isFine(visit, 'Visit_Supervisor_Name', wrongName(visit.Visit_Supervisor_Name)),
    isFine(visit, 'Supervisor_Contact_Number', wrongMobile(visit.Supervisor_Contact_Number)),
    isFine(visit, 'Supervisor_Email', wrongEmail(visit.Supervisor_Email)),
  ]);

/** What the parks' office reads: its own system takes the mail apart by these words. */
const told = (visit: Public_Park) =>
  [
    ['School Name', visit.SchoolName],
    ['Gender', visit.Gender === 'Male' ? 'Male' : 'Female'],
    ['Number of Students', visit.Number_of_Students],
    ['Number pf Superviors', visit.Number_of_Supervisors],
    ['Visit Supervisor Name', visit.Visit_Supervisor_Name],
    ['Visit Supervisor Contact Mobile Number', visit.Supervisor_Contact_Number],
    ['Visit Supervisor Email', visit.Supervisor_Email],
    ['class', visit.Class_Student],
    ['Vist Date', formatDate(visit.Visit_Date)],
    ['Visit Time', visit.Visit_Time],
  ]
    .flat()
    .join('');

export async function ACT_ReservePark_SaveAndSendMail_2_en(visit: Public_Park) {
  if (!isFilled(visit)) return;
  if (!visit.Accept_Terms) return message(["'Accept Terms & Conditions.'", 'يرجى قبول الشروط والأحكام.'], 'warning');
  await withProgress(() => ACT_ReservePark_SaveAndSendMail_2('Reserve Public Park', visit, told(visit)));
}

/** Sends the request; the form stays as it is. */
async function ACT_ReservePark_SaveAndSendMail_2(subject: string, visit: Public_Park, text: string) {
  // Only a definite false means signed in; with any other answer the supervisor's address from the
  // form becomes the sender.
  const isGuest = await Check_AnynmousRole();
  const fromEmail = isGuest === false ? ACT_GetCurrentPortalUser()?.EmailID : visit.Supervisor_Email;
  const mail = create(EmailRequest, { toEmail: setting('CommonModule.Support_ID'), fromEmail, subject, message: text });
  if (!(await ACT_Email_CallMicroflow_Feedback_2(mail))) return;
  await SaveRequestRPP({ EmailRequest: mail }).catch(error => log.error(error)); // the office has the mail already
}
