/*
 * Offers the ways to attach a file to one document and leads to the page that picks it. The upload
 * actions empty tempbase64 before they open that page, so it starts without an earlier pick. After
 * a successful save two pages are closed, the picker and this one, so the picker has to lie
 * directly on top of this page.
 */
import { Button, screen, Text } from '../../../kit';
import { Card, Entries, Entry, Page } from '../../../layouts';
import type { Attchments_2 } from './model';
import { titleOf } from './title';
import { ACT_uploadDocument, ACT_uploadImage, NF_Downloadattchment } from './upload';

/** A document is attached as a picture or as a PDF; a signed one has a template, and comes back as a PDF. */
export default screen(function UploadOptions(document: Attchments_2) {
  // When set, the template can be downloaded and the picture entry is gone, which leaves the PDF;
  // otherwise both entries show.
  const { Signature_required } = document;
  return (
    <Page title={['Select Attachment', 'حدد المرفقات']}>
      <Card title={titleOf(document)}>
        {Signature_required && (
          <>
            <Text
              look="body textDanger"
              text={['Make sure to download the template and then upload the signed copy.', 'تأكد من تنزيل النموذج ثم رفع النسخة الموقعة']}
            />
            <Button
              look="btnSecondary"
              icon="download"
              text={['Download the template', 'تنزيل النموذج']}
              run={() => NF_Downloadattchment(document)}
            />
          </>
        )}
        <Entries>
          {!Signature_required && <Entry icon="image" title={['Upload Image', 'رفع صورة']} run={() => ACT_uploadImage(document)} />}
          <Entry icon="file-text" title={['Upload Document', 'رفع مستند']} run={() => ACT_uploadDocument(document)} />
        </Entries>
      </Card>
    </Page>
  );
});
