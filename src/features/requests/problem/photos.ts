/*
 * Keeps the photos of a request from picking to sending. The picked photo lies in fields of the
 * request itself until NF_SaveAttachments copies it into a record linked to that request. For
 * service 18 the server's verdict is then written on the same record. When the request is sent,
 * NF_AttachmentArray turns the records into text.
 */
import { DSS_CreateLanguageContext } from '../../../common/language';
import { child, children, create, log, message, remove, withProgress } from '../../../runtime';
import { mostPhotos } from '../limits';
import { Multiple_Attachments, type Root } from '../model';
import { ACT_CheckImageCriteria, AI_suggestion_ } from './model';

export const NF_RET_Attachments = (request: Root) => children(request, Multiple_Attachments);

/** Attaches what was just picked. For one service the city says what it sees on the photo. */
export async function NF_SaveAttachments(request: Root) {
  const { base64, base64_type, ImageName } = request;
  if (!base64) return;
  request.ShowAttachments = true;
  // Counted before the new photo is made: with a limit of 10, the tenth finds 9 and goes in, the
  // eleventh finds 10 and is refused.
  if (NF_RET_Attachments(request).length >= mostPhotos)
    return message([`Maximum ${mostPhotos} attachments allowed\n`, `يسمح بحد أقصى ${mostPhotos} مرفقات`], 'warning');
  // Made before anything is awaited, so calls in quick succession count each other's photos.
  const photo = create(Multiple_Attachments, { base64, base64_type, ImageName, Multiple_Attachments_Root: request });
  if (request.ServiceId === '18') await withProgress(() => classify(photo));
}

async function classify(photo: Multiple_Attachments) {
  const lang = DSS_CreateLanguageContext().Name === 'English' ? 'en' : 'ar';
  try {
    const answer = await ACT_CheckImageCriteria({ Base64: photo.base64, Attachment_Name: photo.ImageName, lang });
    const seen = child(answer, AI_suggestion_);
    Object.assign(photo, { Image_Accepted: answer?.Accepted_Criteria, Garbage_List: seen?.Garbage, NonGarbage_List: seen?.Non_Garbage });
  } catch (error) {
    log.warning('Nobody has looked at the photo', error); // it goes with the request all the same
  }
}

export const SH_Attachments = (request: Root) => void (request.ShowAttachments = !request.ShowAttachments);
export const NF_DEL_Attachments = (photo: Multiple_Attachments) => remove(photo);

/** The attachments as the city takes them. */
export const NF_AttachmentArray = (attachments: readonly Multiple_Attachments[]) =>
  attachments
    .map(({ ImageName = '', base64 = '' }) => {
      // JSON.stringify escapes quotes in file names. No array brackets are added: two photos give
      // {…},{…} and none gives an empty text.
      const members = { FileName: ImageName, PhysicalFileName: ImageName, base64String: base64 };
      return `{${Object.entries(members)
        .map(([name, value]) => `${JSON.stringify(name)}:${JSON.stringify(value)}`)
        .join(',\n')}}`;
    })
    .join(',');
