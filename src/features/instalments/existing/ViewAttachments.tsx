/*
 * Lists the documents of an existing request for reading: a file can be viewed here, but not
 * replaced or deleted. ACT_ViewAttachments supplies the rows, and the next step opens the
 * following page on the same request.
 */
import { IconButton, screen, useSource } from '../../../kit';
import { Card, Entries, Entry, NextStep, Page, Status } from '../../../layouts';
import { open, say } from '../../../runtime';
import type { JsonObject_2, JsonObject_5 } from './model';
import { ACT_ViewAttachments, ACT_ViewattachmentID } from './viewing';

/** The documents that came with a request. */
export default screen(function ViewAttachments(request: JsonObject_2) {
  const documents = useSource(ACT_ViewAttachments, request);
  const run = () =>
    open(say(['Smart_Installments.View_Installment_Request_pg6_EN', 'Smart_Installments.View_Installment_Request_pg6_AR']), request);
  // Filename decides both the status and the eye: without one the row says “Not attached” and has
  // nothing to open. A mandatory document gets a star whether or not its file is there, so number
  // 2 may read “2. Passport *”.
  const entry = (document: JsonObject_5) => {
    const { Sno, Name = '', FilenameAR = '', Filename, Mandatory } = document;
    return (
      <Entry
        title={`${Sno}. ${say([Name, FilenameAR])}${Mandatory ? ' *' : ''}`}
        status={Filename ? <Status is="Done" text={['Attached', 'مرفق']} /> : <Status is="Ended" text={['Not attached', 'غير مرفق']} />}
        end={
          Filename && (
            <IconButton icon="eye" label={[`View: ${Name}`, `عرض: ${FilenameAR}`]} run={() => ACT_ViewattachmentID(document, request)} />
          )
        }
      />
    );
  };
  return (
    <Page title={['Attachments', 'المرفقات']} next={<NextStep text={['Next', 'التالي']} run={run} />}>
      <Card>
        <Entries of={documents} empty={['No documents', 'لا توجد مستندات']}>
          {entry}
        </Entries>
      </Card>
    </Page>
  );
});
