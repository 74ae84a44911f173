import { log, message, open, create, withProgress, type Screen } from '../../../runtime';
import { openFile } from '../../../runtime/device/fileOpening';
import { readBase64 } from '../../../runtime/device/filesContent';
import { DocumentVerification } from '../../hub/documents/model';
import type { ChatbotForm, ChatMessage, SentFile } from '../model';
import { getDownloadAttachment } from './service';

export const Show_Attachment = (ChatbotForm: ChatbotForm) => open('Main.Attachment', ChatbotForm);

/** The file is chosen. */
export function Onclick_Attachment(_: ChatbotForm, here: Screen) {
  here.close();
}

/** The file that the attachment screen has described. */
export function fileOf({ Attachment_MetaData = '{}' }: ChatbotForm): SentFile {
  const { fileUri, contentType, fileName } = JSON.parse(Attachment_MetaData);
  return { address: fileUri, type: contentType, name: fileName };
}

/** Shows a file of the talk; one from the agent is fetched the first time. */
export const showFile = (said: ChatMessage) =>
  withProgress(async () => {
    const { chat, createdAt, text } = said;
    const file = said.file!;
    try {
      const address = file.address ?? (await getDownloadAttachment(chat!, file, createdAt!));
      said.file = { ...file, address };
      if (await openFile(address, file.type)) return;
      open('Main.DocView', create(DocumentVerification, { DocumentID: text, base64: await readBase64(address) }));
    } catch {
      log.warning('A file can not be shown'); // the error may tell its address
      void message(['The file could not be opened. Please try again.', 'تعذر فتح الملف. يرجى المحاولة مرة أخرى.'], 'warning');
    }
  });
