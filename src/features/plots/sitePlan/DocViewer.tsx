/*
 * Shows one document that the caller has already put into a DocContent; the widget reads Doc
 * through a binding, as base64 text, and nothing is fetched here.
 */
import { screen } from '../../../kit';
import { Card, Page } from '../../../layouts';
import { QzConvertStringToDocument } from '../../../widgets/QzConvertStringToDocument';
import { bind } from '../../../widgets/widget';
import type { DocContent } from './model';

/** A document to look at. */
export default screen(function DocViewer(document: DocContent) {
  return (
    <Page title={['Doc Viewer', 'عرض المستند']}>
      <Card>
        <QzConvertStringToDocument pdfData={bind(document, 'Doc')} dataType="base64" containerWidth={300} containerHeight={400} />
      </Card>
    </Page>
  );
});
