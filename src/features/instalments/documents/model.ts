import { domain, flag, local, one, secret, serverAction, text } from '../../../runtime/objects';
import { Installment_Request } from '../model';

/** A document that a request needs, and the file that was attached for it. */
export class Attchments_2 extends domain('Smart_Installments.Attchments_2') {
  /** Also what sorts them. */
  Attachment_Number = text;
  Attachment_Name_EN = text;
  Attachment_Name_AR = text;
  /** "*" where the document is required. */
  attachmentmessage = text;
  mandatory = flag;
  /** A template has to be signed first: it lies at these addresses. */
  Signature_required = flag;
  Base64_English = text;
  Base64_Arabic = text;
  /** Empty as long as nothing is attached. */
  filename = text;
  /** Under which the server keeps a file that was just attached. */
  uniqueID = secret(text);
  /** A file that was picked and not saved yet. */
  tempbase64 = local(secret(text));
  Attachment_Type = text;
  imagephysicalname = text;
  Attchments_2_Installment_Request = one(() => Installment_Request);
}

/** A file to look at. */
export class View_AttachmentID extends domain('Smart_Installments.View_AttachmentID') {
  /** The file itself, or its address. */
  Base64 = secret(text);
  filename = text;
  /** It is a PDF. */
  image = flag;
  Message = text;
}

export const SaveAttachmentDB = serverAction('Smart_Installments.SaveAttachmentDB', { Base64: secret(text), Random: secret(text) });
export const Retrive_Attachments_DB = serverAction('Smart_Installments.Retrive_Attachments_DB', { uniqueID: secret(text) }, secret(text));
/** A file that came with a request that was saved before. */
export const SUB_attachmentID = serverAction(
  'Smart_Installments.SUB_attachmentID',
  { Attchmentnumber: text, ReqID: text, Auth: secret(text) },
  one(() => View_AttachmentID),
);
