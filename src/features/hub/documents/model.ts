import { domain, secret, serverAction, text } from '../../../runtime/objects';

/** A document that the city has issued: what a person says of it, or the document itself. */
export class DocumentVerification extends domain('Main.DocumentVerification') {
  DocumentID = text;
  DocVer = secret(text);
  /** A PDF. */
  base64 = secret(text);
}

/** `json` names the document as "docID" and its code as "docVC"; nothing comes when they don't belong together. */
export const doc = serverAction('Main.doc', { json: text }, text);
