/*
 * Gathers the documents of a request, previews them and fetches the form that an owner signs. A
 * document belongs to a request through AttachementDTO_SitePlanInputDTO, so setting or clearing
 * that link adds or drops it. Failed calls are logged and told in a message, but SessionEnded is
 * passed on.
 */
import { SUB_SetScreenName_Firebase } from '../../../common/analytics';
import { sharePdf } from '../../../common/sharing';
import { children, create, log, message, open, SessionEnded, withProgress } from '../../../runtime';
import { ACT_RretrieveProfileDocs, AttachementDTO, DocContent, MF_GetNoCTemplate, type SitePlanInputDTO } from './model';

export const getRequiredDocs = (SitePlanInput: SitePlanInputDTO) => children(SitePlanInput, AttachementDTO);

/** Goes on to the documents that this case needs; those of another case are dropped. */
export async function NAV_RetrieveProfileDocs(SitePlanInput: SitePlanInputDTO) {
  const { Is_owner, Is_registered_owner, ownerType, Parcel_id } = SitePlanInput;
  // Only a claim of ownership that the city has not confirmed is stopped. With the tick taken away
  // the same person goes on as somebody asking for the owner.
  if (Is_owner && !Is_registered_owner)
    return message([
      `Plot ${Parcel_id} isn’t registered in your name. If you have the owner’s permission, please take the tick away.`,
      `قطعة الأرض ${Parcel_id} غير مسجلة باسمك. إذا كانت لديك موافقة المالك، يرجى إزالة علامة الاختيار.`,
    ]);
  await withProgress(async () => {
    SUB_SetScreenName_Firebase('RequestSiteplan_Next', 'Zenmorida', 'Zenmorida');
    // The old links go before the new documents come, so a second pass with another owner type
    // does not pile up two sets.
    for (const document of getRequiredDocs(SitePlanInput)) document.AttachementDTO_SitePlanInputDTO = undefined;
    try {
      const documents = await ACT_RretrieveProfileDocs({
        is_owned_by_person: ownerType === 'Land_Owned_By_Person',
        is_owner: Is_owner,
      });
      if (!documents) throw new Error('The documents did not come');
      // The links must be set before the page opens, because it finds its documents through
      // getRequiredDocs.
      for (const document of documents) document.AttachementDTO_SitePlanInputDTO = SitePlanInput;
      open('Zenmorida.PG_UploadDocuments', SitePlanInput);
    } catch (error) {
      // The end of a session must not be told as a failed retrieval. The error thrown above for a
      // missing answer does end in the message below.
      if (error instanceof SessionEnded) throw error;
      log.error(error);
      void message(['Error occurred while retrieving existing profile documents', 'حدث خطأ أثناء استرداد مستندات ملف التعريف الموجودة']);
    }
  });
}

/** What was picked just now is no longer the one on file. */
export function DOC_Change(AttachementDTO: AttachementDTO) {
  log.info(AttachementDTO.Doc_id);
  AttachementDTO.Doc_id = 0;
  log.info(AttachementDTO.Doc_id);
}

/**
 * The viewer takes a DocContent, so the bare text is wrapped in a new one, both for attachments
 * and for the form.
 */
const showDocument = (Doc?: string) => open('Zenmorida.PG_DocViewer', create(DocContent, { Doc }));
export const Show_Attachment_Preview = ({ Doc }: AttachementDTO) => showDocument(Doc);

/** What the owner signs for whoever asks in their place. */
const template = () =>
  withProgress(() =>
    MF_GetNoCTemplate().catch(error => {
      if (error instanceof SessionEnded) throw error;
      log.error(error);
      void message(['Fetching Template NOC Failed', 'تعذر عرض نموذج عدم الممانعة']);
      // Nothing is returned once the message is out, and both callers then stop without a word of
      // their own.
      return undefined;
    }),
  );
export async function Show_Template_NOC() {
  const Doc = await template();
  if (Doc) showDocument(Doc);
}
export async function shareTemplate() {
  const Doc = await template();
  // Sharing starts after template has finished, so it runs outside withProgress.
  if (Doc) await sharePdf('no-objection-certificate', Doc);
}
