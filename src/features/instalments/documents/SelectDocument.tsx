/*
 * Lets the person pick a PDF for a document. PickPdf fills tempbase64, Picking previews it, and
 * GET_SaveDocument uploads it with “.pdf” as the ending of its filename.
 */
import { screen } from '../../../kit';
import { PickPdf } from '../../../layouts/PickPdf';
import { bind } from '../../../widgets/widget';
import type { Attchments_2 } from './model';
import { Picking } from './Picking';
import { GET_SaveDocument } from './upload';

export default screen(function SelectDocument(document: Attchments_2) {
  return (
    <Picking isPdf of={document} title={['Select Document', 'حدد المستند']} save={GET_SaveDocument}>
      <PickPdf into={bind(document, 'tempbase64')} most={7} />
    </Picking>
  );
});
