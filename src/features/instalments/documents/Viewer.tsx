/*
 * Shows one file that showFile has prepared, either in a web frame or in the document widget,
 * depending on what its Base64 holds.
 */
import '../look';
import { screen, WebFrame } from '../../../kit';
import { Card, NextStep, Page } from '../../../layouts';
import { QzConvertStringToDocument } from '../../../widgets/QzConvertStringToDocument';
import { bind } from '../../../widgets/widget';
import type { View_AttachmentID } from './model';

/** A file of a request, or the page at its address. */
export default screen(function Viewer(file: View_AttachmentID) {
  // Despite its name, `image` is true for a PDF: showFile sets it when the filename contains
  // “.pdf”.
  const { Base64, filename = '', image: isPdf } = file;
  const content = bind(file, 'Base64');
  // An address is known by its beginning, in upper or lower case; an absent Base64 counts as file
  // content.
  return (
    <Page title={filename} next={<NextStep text={['close', 'أغلق']} run={here => here.close()} />}>
      <Card>
        {/^https?:\/\//i.test(Base64 ?? '') ? (
          <WebFrame address={Base64} label={[filename, filename]} look="instalmentPage" />
        ) : (
          <QzConvertStringToDocument
            {...(isPdf ? { pdfData: content } : { imageData: content })}
            dataType="base64"
            containerWidth={500}
            containerHeight={500}
          />
        )}
      </Card>
    </Page>
  );
});
