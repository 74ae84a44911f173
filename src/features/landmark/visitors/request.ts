/*
 * Checks and sends a visitor's request for a service. The form made by DS_RequestForm_FillForm is
 * filled in by the screen and comes back to ACT_RequestForm_SaveForm, which sends nothing unless
 * the four checks pass.
 */
import { areAllFine, isBlank, isFine, required, wrongEmail, wrongMobile, wrongName } from '../../../common/forms';
import { child, create, log, message, open, withProgress, type Screen } from '../../../runtime';
import { MF_VisitorForm_CallREST, VisitorForm_Results, VisitorForm_Value, VisitorService_RequestForm } from './model';
import type { Service } from './services';

export const DS_RequestForm_FillForm = () => create(VisitorService_RequestForm);

/**
 * The array is built in full before areAllFine sees it, so all four checks run even when the first
 * fails. Joined with && instead, the later fields would go unchecked until the earlier ones were
 * right. A comment that is filled in gives false here, meaning nothing to complain of.
 */
const isFilled = (form: VisitorService_RequestForm) =>
  areAllFine([
    isFine(form, 'Comment', isBlank(form.Comment) && required),
    isFine(form, 'Name', wrongName(form.Name)),
    isFine(form, 'Email', wrongEmail(form.Email)),
    isFine(form, 'Mobile', wrongMobile(form.Mobile)),
  ]);

/** After a request was sent, the list of services is there again; after a refusal it opens above the form, to which back leads. */
export async function ACT_RequestForm_SaveForm(form: VisitorService_RequestForm, { _id: id }: Service, here: Screen) {
  if (!isFilled(form)) return;
  log.info("'Changed the service'");
  // The server action calls the number Phone while the form calls it Mobile, hence the renaming.
  const { Name, Email, Mobile: Phone, Comment } = form;
  const answer = await withProgress(() => MF_VisitorForm_CallREST({ id, Name, Email, Phone, Comment }));
  // The flag lies two levels below the answer: root, then value, then results.
  const results = child(child(answer, VisitorForm_Value), VisitorForm_Results);
  // Both signs are needed: a status of 200 with another flag, or with no results at all, is
  // handled as a refusal.
  if (answer?.Status === 200 && results?.Flag === 'success') {
    await message(['Your message has been submitted successfully', 'تم إرسال رسالتك بنجاح']);
    here.close();
  } else {
    await message(["'Sorry, Some error occurred'", 'عذرا ، حدث خطأ']);
    open('Varno_Frame.VisitorServices_Page');
  }
}
