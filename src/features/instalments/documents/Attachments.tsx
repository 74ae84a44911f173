/*
 * Lists the documents of an instalment request and lets the person upload, view or delete the file
 * of each. The rows come from one of two sources, depending on whether the request is being
 * changed, and each row acts on its own Attchments_2 object. The next step hands the request to
 * ACT_Installment_request.
 */
import { Bin, Button, IconButton, part, screen, useSource } from '../../../kit';
import { Card, Entries, Entry, NextStep, Page, Status, Steps } from '../../../layouts';
import { open, say } from '../../../runtime';
import type { Installment_Request } from '../model';
import { ACT_Installment_request } from '../plan/payment';
import { ACT_delete_Attachment, ACT_View_attachmentbyID, GET_Attachments, GET_AttachmentsAPI } from './documents';
import type { Attchments_2 } from './model';

/** The documents that a request needs, and which of them are attached. */
export default screen(function Attachments(request: Installment_Request) {
  // Both sources give the same sorted documents, but GET_AttachmentsAPI also writes their number
  // to Attachment_count of the request.
  const documents = useSource(request.modify ? GET_AttachmentsAPI : GET_Attachments, request);
  return (
    <Page title={['Attachments', 'المرفقات']} next={<NextStep text={['NEXT', 'التالي']} run={() => ACT_Installment_request(request)} />}>
      <Steps at={3} of={5} title={['Which documents do we need?', 'ما المستندات المطلوبة؟']} />
      <Card>
        <Entries of={documents} empty={['This request needs no documents.', 'لا يحتاج هذا الطلب إلى مستندات.']}>
          {document => <Document of={document} request={request} />}
        </Entries>
      </Card>
    </Page>
  );
});

const Document = part(({ of, request }: { of: Attchments_2; request: Installment_Request }) => {
  const { Attachment_Number, Attachment_Name_EN = '', Attachment_Name_AR = '', mandatory, attachmentmessage = '', filename } = of;
  // A changed request derives its star from `mandatory`; a new one shows the text in
  // attachmentmessage. Without a mark, `trim` removes the space left at the end of the title:
  // number 2 named “Passport” gives “2. Passport”.
  const mark = request.modify ? (mandatory ? '*' : '') : attachmentmessage;
  // Shared by the icon of an attached document and the button of a missing one, so uploading again
  // takes the same path as the first time.
  const upload = {
    label: [`Upload: ${Attachment_Name_EN}`, `رفع: ${Attachment_Name_AR}`] as const,
    run: () => open(say(['Smart_Installments.UploadOptions_EN', 'Smart_Installments.UploadOption_AR']), of),
  };
  // A filename decides first: an attached document is “Attached” even if it is mandatory. Viewing
  // also needs the request, because a file without a uniqueID is fetched by the request's number
  // and bearer.
  return (
    <Entry
      title={`${Attachment_Number}. ${say([Attachment_Name_EN, Attachment_Name_AR])} ${mark}`.trim()}
      status={
        filename ? (
          <Status is="Done" text={['Attached', 'مرفق']} />
        ) : mandatory ? (
          <Status is="Waits" text={['Required', 'مطلوب']} />
        ) : undefined
      }
      line={!filename && !mandatory ? ['If you have one', 'إن وجدت'] : undefined}
      end={
        filename ? (
          <>
            <IconButton icon="upload" {...upload} />
            <IconButton
              icon="eye"
              label={[`View: ${Attachment_Name_EN}`, `عرض: ${Attachment_Name_AR}`]}
              run={() => ACT_View_attachmentbyID(of, request)}
            />
            <Bin label={[`Delete: ${Attachment_Name_EN}`, `حذف: ${Attachment_Name_AR}`]} run={() => ACT_delete_Attachment(of)} />
          </>
        ) : (
          <Button look="btnSecondary" text={['Upload', 'رفع']} {...upload} />
        )
      }
    />
  );
});
