/*
 * Checks a filled-in report and sends it, by mail for an ordinary product or to the food register
 * for a food product. Both ways go through isComplete first, then make the call inside asked, and
 * go on only if that gives a result. The mail way closes the form after any successful sending,
 * while the register way closes it only if the answer says the report was taken.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { areAllFine, isBlank, isFine, required, wrongEmail } from '../../../common/forms';
import { EmailRequest, MF_SendEmail_Belvori } from '../../../common/model';
import { asHtml } from '../../../common/texts';
import { create, message, open, setting, withProgress, type Pair, type Screen } from '../../../runtime';
import { asked } from '../products/lookup';
import { isProductName, wrongProductName } from '../products/rules';
import { FoodReport, FoodReportAPI, Sub_GetProductCategoryCaption, type FoodReportAnswer, type ReportNotFound } from './model';

/** It stays chosen all the same. */
export async function Nanoflow_NotApplicable({ ProductCategory }: ReportNotFound) {
  if (ProductCategory === 'Not_Applicable') await message(['A category has to be selected', 'يجب تحديد الفئة.']);
}

const photo: Pair = ['Please add a photo of the product.', 'يرجى إضافة صورة للمنتج.'];
/**
 * Marks the fields and tells whether the report may go. A blank e-mail passes for a FoodReport but
 * is required in other reports; one that is filled in goes through wrongEmail in both cases.
 */
function isComplete(report: ReportNotFound) {
  const isThere = (at: 'StoreName' | 'StoreLocation' | 'UserPhone') => isFine(report, at, isBlank(report[at]) && required);
  // The array runs every check before areAllFine looks at the results, so the person sees all the
  // gaps at once. Joined with && instead, the checks would stop at the first gap.
  const isComplete = areAllFine([
    isFine(report, 'ProductName', isBlank(report.ProductName) ? required : !isProductName(report.ProductName) && wrongProductName),
    isFine(report, 'EmailAttachment', !report.EmailAttachment && photo),
    isThere('StoreName'),
    isThere('StoreLocation'),
    isThere('UserPhone'),
    isFine(report, 'UserEmail', isBlank(report.UserEmail) ? !(report instanceof FoodReport) && required : wrongEmail(report.UserEmail)),
  ]);
  // HasValidation is the opposite of the result: true while something is still wrong.
  report.HasValidation = !isComplete;
  return isComplete;
}

/** The report goes by mail; then the search begins anew in place of the one that led here. */
export const ACT_ReportProduct_SaveDetails = (report: ReportNotFound, here: Screen) =>
  withProgress(async () => {
    if (!isComplete(report)) return;
    SUB_SetScreenName_Firebase('Belvori_ReportProduct', 'Belvori', 'Home');
    const { ProductCategory } = report;
    const sent = await asked(async () => {
      const category = await Sub_GetProductCategoryCaption({ ProductCategory });
      // The callback returns nothing, so a refused mail has to become an exception; otherwise it
      // would look the same as one that was sent.
      if (!(await MF_SendEmail_Belvori({ EmailRequest: mailOf(report, category) }))) throw new Error('The report was not sent');
    });
    if (!sent) return;
    // The message is awaited, so the form closes and the home page opens only after it.
    await message(['Data submitted successfully', 'تم تقديم البيانات بنجاح']);
    here.close(3);
    open('ScannerModule.PG_BelvoriHome');
  });

/**
 * Category, barcode and comment fall back to empty text, so that the mail never says "undefined"
 * for them. The other fields printed in it have passed isComplete before.
 */
function mailOf(report: ReportNotFound, category = '') {
  const { inputString = '', ProductName, StoreName, StoreLocation, UserPhone, UserEmail, Comment = '' } = report;
  const { ContentType, EmailAttachment, FileName } = report;
  const lines = [
    `Product with barcode ${inputString} not available in the Belvori system`,
    '',
    '**** Product Information ****',
    `Product barcode: ${inputString}`,
    `Product name: ${ProductName}`,
    `Category: ${category}`,
    '',
    '**** Store Information ****',
    `Name: ${StoreName}`,
    `Location: ${StoreLocation}`,
    '',
    '**** User information ****',
    `Mobile: ${UserPhone}`,
    `Comments: ${Comment}`,
    'Location: ', // the form doesn't ask where people live
  ];
  return create(EmailRequest, {
    toEmail: setting('CommonModule.BELVORI_EMAIL'),
    fromEmail: UserEmail,
    subject: `Report item not available: ${inputString}`,
    message: asHtml(lines.join('\n')),
    ContentType,
    EmailAttachment,
    FileName,
  });
}

/** The report goes to the food register, which gives it a number; one that it didn't take stays open, with its photo. */
export const ACT_FoodReportProduct_SaveDetails = (report: FoodReport, here: Screen) =>
  withProgress(async () => {
    // The screen name is set before the check here, so an incomplete attempt is counted too.
    SUB_SetScreenName_Firebase('Food_ReportSubmit', 'FoodService', 'Home');
    if (!isComplete(report)) return;
    const sent = await asked(() => FoodReportAPI({ ReportNotFound: report }));
    if (!sent) return;
    await message(outcome(sent.answer));
    if (isTaken(sent.answer)) here.close(2);
  });

/**
 * Success is text, not a boolean: just 'True' counts, and a missing answer counts as not taken.
 */
const isTaken = (answer?: FoodReportAnswer) => answer?.Success === 'True';
function outcome(answer: FoodReportAnswer | undefined): Pair {
  // A call may succeed and still bring no answer; that case asks the person to try later, apart
  // from an answer that refuses the report.
  if (!answer) return ['Please try again later.', 'يرجى المحاولة مرة أخرى لاحقًا.'];
  if (!isTaken(answer)) return ['Report Not Found!', 'لم يتم إرسال التقرير!'];
  return [
    `Successfully Submitted, \nThank you for Reporting unregistered food item, \nYour Reference Number is : ${answer.ReportID}`,
    ` تم التقديم بنجاح\nنشكركم للإبلاغ عن منتج غذائي غير مسجل\nالرقم المرجعي : ${answer.ReportID}`,
  ];
}
