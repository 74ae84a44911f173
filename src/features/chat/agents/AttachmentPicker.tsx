/*
 * Lets the person pick a PDF or a photo for the agent. Both widgets write a description of the
 * file into the form's Attachment_MetaData and then run the same handler, which closes the screen,
 * reads the description back and sends the file into the talk.
 */
import { Container, IconButton, Row, screen, Scroll, Text } from '../../../kit';
import { Card, Entries, Entry } from '../../../layouts';
import { FullPage } from '../../../layouts/FullPage';
import { say, type Screen } from '../../../runtime';
import { look } from '../../../theme';
import { QzConvertDocumentToString } from '../../../widgets/QzConvertDocumentToString';
import { QZUploadImageWidget } from '../../../widgets/QZUploadImageWidget';
import { toAction, bind } from '../../../widgets/widget';
import type { ChatbotForm } from '../model';
import { tell } from '../talk/telling';
import { fileOf, Onclick_Attachment } from './files';

/** The person chooses what the agent has asked for, and it is on its way. */
export default screen(function AttachmentPicker(form: ChatbotForm) {
  // One output serves both widgets, so a later choice replaces the earlier one.
  const output = bind(form, 'Attachment_MetaData');
  // Relies on the widget having written its output before it calls this; fileOf has no other
  // source, and falls back to an empty description.
  const chosen = toAction((here: Screen) => {
    Onclick_Attachment(form, here);
    const file = fileOf(form);
    // The name goes along as the text because the service's echo of a file is matched by name: for
    // "plan.pdf", heardThere in liveChat.ts looks for a message of the person whose text is
    // "plan.pdf".
    tell({ text: file.name, file });
  });
  // The kit's parts take a pair of texts, while the widgets get theirs through say. Each size
  // limit stands apart from its error text, so the PDF's 20 and the "20mb" in its message have to
  // change together.
  return (
    <FullPage>
      <Scroll look="pageGround">
        <Container look="pageInside">
          <Row look="cardHead">
            <Text role="heading" level={1} look="headline textFills" text={['What would you like to send?', 'ماذا تريد أن ترسل؟']} />
            <IconButton icon="x" label={['Close', 'إغلاق']} run={here => here.close()} />
          </Row>
          <Card>
            <Entries>
              <Entry
                icon="file-text"
                title={['A document', 'مستند']}
                line={['A PDF on your phone', 'ملف PDF في هاتفك']}
                end={
                  <QzConvertDocumentToString
                    browseButtonTitle={say(['Change', 'اختر'])}
                    outputType="fileMetadata"
                    fileMetaDataOutput={output}
                    onFileConvertComplete={chosen}
                    formatError={say(['Please select pdf', 'الرجاء تحديد ملف pdf'])}
                    sizeLimit={20}
                    sizeError={say(['Please select file less than 20mb', 'الرجاء تحديد ملف أقل من 20 ميغا بايت'])}
                    style={[look('selectFileButton')]}
                  />
                }
              />
              <Entry
                icon="camera"
                title={['A photo', 'صورة']}
                line={['Take or choose one', 'التقط صورة أو اخترها']}
                end={
                  <QZUploadImageWidget
                    serviceFlag={false}
                    outputType="fileMetadata"
                    fileMetaDataOutput={output}
                    onClick={chosen}
                    uploadText={say(['Upload Media', 'رفع صورة'])}
                    previewImageWidth={100}
                    previewImageHeight={100}
                    maxFileSize={5000}
                    maxSizeMessage={say(['Maxsize Reached', 'حجم الصورة كبير جدًا'])}
                    userCancellation={say(['Image not uploaded', 'لم يتم رفع الصورة'])}
                    serviceError={say(['Service not reachable, try again later', 'لا يمكن الوصول للخدمة حاليًا ، حاول مرة أخرى في وقت لاحق'])}
                    style={[look('selectImageButton')]}
                  />
                }
              />
            </Entries>
          </Card>
        </Container>
      </Scroll>
    </FullPage>
  );
});
