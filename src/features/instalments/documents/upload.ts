import { log, message, open, say, SessionEnded, withProgress, type Screen } from '../../../runtime';
import { openAddress } from '../../../runtime/device/addresses';
import { newId } from '../../../runtime/device/hardware';
import { replace } from './documents';
import { SaveAttachmentDB, type Attchments_2 } from './model';

export const NF_Downloadattchment = ({ Base64_English, Base64_Arabic }: Attchments_2) =>
  withProgress(() => openAddress(say([Base64_English, Base64_Arabic])));

export function ACT_uploadImage(document: Attchments_2) {
  document.tempbase64 = undefined;
  open(say(['Smart_Installments.select_Image_EN', 'Smart_Installments.select_Image_AR']), document);
}
export function ACT_uploadDocument(document: Attchments_2) {
  document.tempbase64 = undefined;
  open(say(['Smart_Installments.Select_Document_EN', 'Smart_Installments.select_Document_AR']), document);
}

export const ACT_SaveImage = (document: Attchments_2, here: Screen) =>
  save(document, (document.Attachment_Type ?? '').replaceAll('image/', '.'), here);
export const GET_SaveDocument = (document: Attchments_2, here: Screen) => save(document, '.pdf', here);

/** Sends the picked file under a key that nobody guesses; whoever has no connection keeps the file and can try again. */
async function save(document: Attchments_2, extension: string, here: Screen) {
  const { tempbase64: Base64, Attachment_Name_EN } = document;
  const Random = newId(); // under the key of a file that was there before, a lost answer would mix the two up
  try {
    await withProgress(() => SaveAttachmentDB({ Base64, Random }));
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    log.error(error);
    return message(['File Not uploaded!', 'لم يتم رفع الملف !'], 'error');
  }
  document.tempbase64 = undefined;
  replace(document, { uniqueID: Random, filename: `${Attachment_Name_EN}${extension}` });
  await message(['File uploaded!', 'تم رفع الملف !']);
  here.close(2); // the choice between a picture and a document lies beneath
}
