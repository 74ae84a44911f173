/*
 * Sends the finished report and closes its pages. ACT_ShowMsg_ReportStray checks the contact
 * fields, has file build and send the request, shows the new number, mails the information desk
 * and calls leave. Only a failure of the filing itself is told to the person; trouble with the
 * mail or with the new pets page is merely logged, because the report stands by then.
 */
import { ACT_Email_CallMicroflow_Pimzo } from '../../../common/email';
import { areAllFine, isFine, wrongEmail, wrongMobile, wrongName, wrongSlide } from '../../../common/forms';
import { EmailRequest } from '../../../common/model';
import { create, log, message, SessionEnded, setting, withProgress, type Pair, type Screen } from '../../../runtime';
import { ShowPimzo } from '../pets';
import { Contact_3, MF_ReportStray, ReportStray_Req, ReportStray_Root, type StrayDemo_Entity } from './model';

function isFilled(report: StrayDemo_Entity) {
  // The slider is checked along with the contact fields, so nothing is sent until it fits
  // Random_Num.
  const isComplete = areAllFine([
    isFine(report, 'Name1', wrongName(report.Name1)),
    isFine(report, 'Mobile', wrongMobile(report.Mobile)),
    isFine(report, 'Email', wrongEmail(report.Email)),
    isFine(report, 'Slider_Num', wrongSlide(report.Slider_Num, report.Random_Num)),
  ]);
  if (!isComplete) report.Contact_Validation = true;
  return isComplete;
}

/**
 * Copies the report into the two objects that the action takes; the flags, the slider numbers and
 * the title are not among what is sent.
 */
function file(report: StrayDemo_Entity) {
  const { Color, Breed, TagColor, TagNumber, Species, Gender, Date, Time, Latitude, Longitude, imageContent } = report;
  const Root = create(ReportStray_Req, {
    Color,
    Breed,
    TagColor,
    TagNumber,
    Species,
    Gender,
    FoundDate: Date,
    FoundTime: Time,
    XCoordinate: Latitude,
    YCoordinate: Longitude,
    ImageDataBase64: imageContent,
  });
  return MF_ReportStray({ Root, Contact_3: create(Contact_3, { FullName: report.Name1, MobileNo: report.Mobile, Email: report.Email }) });
}

const unavailable = 'الخدمة غير متوفرة. الرجاء المحاولة مرة أخرى بعد مرور بعض الوقت.';
/**
 * Turns a failure into texts, which the caller tells from a real answer by instanceof
 * ReportStray_Root. An ended session is thrown on, so it isn't shown as a failed report.
 */
function troubleWith(error: unknown): Pair {
  if (error instanceof SessionEnded) throw error;
  log.error(error); // its own text is for developers
  return ['Error Occured The report could not be sent. Please try again.', `${unavailable}\n\nتعذر إرسال البلاغ. يرجى المحاولة مرة أخرى.`];
}

/** Files the report, tells the city's information desk, and leads back to the pets. */
export async function ACT_ShowMsg_ReportStray(report: StrayDemo_Entity, here: Screen) {
  if (!isFilled(report)) return;
  // Stays undefined when the report was filed. Otherwise it holds the texts for an empty answer or
  // for an error, and the pages stay open so that the person can try again.
  const trouble = await withProgress(async (): Promise<Pair | undefined> => {
    report.IsDisable = false;
    const answer = await file(report).catch(troubleWith);
    if (!answer) return ['Service unavailable.Please try again after some time.', `${unavailable}\n\n`];
    if (!(answer instanceof ReportStray_Root)) return answer;
    const { PzId } = answer;
    void message([`Stray has been reported successfully whose ID is ${PzId}\n`, `${PzId} هو رقم بلاغك. تم الإبلاغ عن الحيوان الضال بنجاح.`]);
    await tellCity(report, PzId).catch(error => log.warning('The report stands, but its mail did not go', error));
    await leave(here);
  });
  if (trouble) await message(trouble);
}

/**
 * The mail names the finder as its sender and carries only the report's number, not its details.
 */
const tellCity = ({ Email: fromEmail }: StrayDemo_Entity, PzId?: string) =>
  ACT_Email_CallMicroflow_Pimzo(
    create(EmailRequest, {
      fromEmail,
      toEmail: setting('CommonModule.To_InfoID'),
      subject: 'Report Stray',
      message: `Report has been sent for the pet whose PzID is ${PzId}`,
    }),
  );

/**
 * Must match the number of steps, from Animal to Reporter; with another step, leave would close
 * one page too few.
 */
const pages = 4;
/** The pages of the report go, and the pets' old page with them once there is a new one. */
async function leave(here: Screen) {
  // This comes before the closing because its result decides the count. ShowPimzo gives nothing
  // when no pets came, and an error is turned into nothing here as well.
  const home = await ShowPimzo().catch(error => void log.warning('The old page of the pets stays', error));
  // With a new pets page five pages close, the four of the report and the old one; without it four
  // close, and the old page is kept to return to.
  here.close(home ? pages + 1 : pages);
}
