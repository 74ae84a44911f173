/*
 * Shows the PDF held in the base64 of a DocumentVerification, handing it to the document widget
 * through a binding. The heading is DocumentID, or an empty text where there is none.
 */
import { screen } from '../../../kit';
import { Page } from '../../../layouts';
import { QzConvertStringToDocument } from '../../../widgets/QzConvertStringToDocument';
import { bind } from '../../../widgets/widget';
import type { DocumentVerification } from './model';

/** A genuine document, headed with its number. */
export default screen(function DocView(document: DocumentVerification) {
  return (
    <Page title={document.DocumentID ?? ''}>
      <QzConvertStringToDocument pdfData={bind(document, 'base64')} dataType="base64" containerWidth={0} containerHeight={0} />
    </Page>
  );
});
