/*
 * Checks that a document number and its code were entered, asks the server for the document and
 * opens it. CreateDocObj makes the object that the form fills, and Api_Call reads it.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { isFine } from '../../../common/forms';
import { create, log, message, open, withProgress } from '../../../runtime';
import { doc, DocumentVerification } from './model';

export const CreateDocObj = () => create(DocumentVerification);

/** Shows the document to whoever knows its code. */
export async function Api_Call(asked: DocumentVerification) {
  const { DocumentID, DocVer } = asked;
  // Both tests run before `every` looks at them, so one failing can't skip the other. At most one
  // has a text: with both fields empty the first names both and the second stays false; with just
  // the number filled in, the second speaks.
  const hasBoth = [
    isFine(
      asked,
      'DocumentID',
      !DocumentID &&
        (DocVer
          ? ['Document Id is empty', 'معرف الوثيقة فارغ']
          : ['Document ID and verification code is empty', 'معرف الوثيقة ورمز التحقق فارغين']),
    ),
    isFine(asked, 'DocVer', !!DocumentID && !DocVer && ['verification code is empty', ' رمز التحقق فارغ']),
  ].every(Boolean);
  if (!hasBoth) return;

  SUB_SetScreenName_Firebase('Document_Verification', 'GETStatus', 'Home');
  try {
    const base64 = await withProgress(() => doc({ json: JSON.stringify({ docID: DocumentID, docVC: DocVer }) }));
    // The page gets a new object with the number and the PDF, without the code. An empty answer
    // counts as no match.
    if (base64) open('Main.DocView', create(DocumentVerification, { DocumentID, base64 }));
    else await message(['No records found. Check Document Number/ verification code', 'لا يوجد سجلات. تحقق من رقم الوثيقة / رمز التحقق']);
  } catch (error) {
    log.error(error);
    await message(['Service is down, please try again', 'الخدمة غير متوفرة. الرجاء المحاولة مرة أخرى']);
  }
}
