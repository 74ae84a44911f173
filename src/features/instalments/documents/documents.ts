import { children, create, message, open, say, withProgress, type Pair } from '../../../runtime';
import type { Installment_Request } from '../model';
import { confirmAnew } from '../plan/acknowledgements';
import { Attchments_2, Retrive_Attachments_DB, SUB_attachmentID, View_AttachmentID } from './model';

const byNumber = (a: Attchments_2, b: Attchments_2) => ((a.Attachment_Number ?? '') < (b.Attachment_Number ?? '') ? -1 : 1);
/** The documents that a request needs. */
export const GET_Attachments = (request: Installment_Request) => children(request, Attchments_2).sort(byNumber);

/** The same for a request that is changed; it takes their number along. */
export function GET_AttachmentsAPI(request: Installment_Request) {
  const documents = GET_Attachments(request);
  request.Attachment_count = documents.length;
  return documents;
}

export async function ACT_View_attachmentbyID(
  { filename, uniqueID, Attachment_Number }: Attchments_2,
  { Req_No, bearer }: Installment_Request,
) {
  if (!filename) return;
  const file = await withProgress(async () =>
    uniqueID
      ? create(View_AttachmentID, { Base64: await Retrive_Attachments_DB({ uniqueID }) })
      : SUB_attachmentID({ Attchmentnumber: Attachment_Number, ReqID: Req_No, Auth: bearer }),
  );
  await showFile(file, filename);
}

/** Opens a file that has come, or says that it hasn't. */
export async function showFile(file: View_AttachmentID | undefined, filename: string) {
  if (file?.Message === 'Request Not Found') return message([file.Message, 'الطلب غير موجود']);
  if (!file?.Base64) return message(['This document could not be shown. Please try again.', 'تعذر عرض المستند. يرجى المحاولة مرة أخرى.']);
  file.image = filename.includes('.pdf');
  file.filename = filename;
  open(say(['Smart_Installments.viewAtatchment_ID_EN', 'Smart_Installments.viewAtatchment_ID_AR']), file);
}

/** Puts another file in the place of a document, or none. */
export function replace(document: Attchments_2, file: Pick<Attchments_2, 'filename' | 'uniqueID'>) {
  Object.assign(document, file);
  if (document.Attchments_2_Installment_Request) confirmAnew(document.Attchments_2_Installment_Request);
}
export const ACT_delete_Attachment = (document: Attchments_2) => replace(document, { filename: undefined, uniqueID: undefined });

/** The first required document that isn't there yet. */
export function missingIn(request: Installment_Request): Pair | undefined {
  const missing = GET_Attachments(request).find(({ mandatory, filename }) => mandatory && !filename);
  return missing && [`Please attach: ${missing.Attachment_Name_EN}`, `يرجى إرفاق: ${missing.Attachment_Name_AR}`];
}
