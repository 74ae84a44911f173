import '../look';
import { screen } from '../../../kit';
import { say } from '../../../runtime';
import { look } from '../../../theme';
import { QzConvertDocumentToString } from '../../../widgets/QzConvertDocumentToString';
import { bind } from '../../../widgets/widget';
import type { Attchments_2 } from './model';
import { Picking } from './Picking';
import { GET_SaveDocument } from './upload';

export default screen(function SelectDocument(document: Attchments_2) {
  return (
    <Picking isPdf of={document} title={['Select Document', 'حدد المستند']} save={GET_SaveDocument}>
      <QzConvertDocumentToString
        browseButtonTitle={say(['Select file', 'اختر الملف'])}
        outputType="base64"
        baseSixtyFour={bind(document, 'tempbase64')}
        sizeLimit={7}
        sizeError={say(['Please select file less than 7mb', 'الرجاء تحديد ملف أقل من 7 ميغا بايت'])}
        formatError={say(['Please select pdf', 'الرجاء تحديد pdf'])}
        style={[look('instalmentFile')]}
      />
    </Picking>
  );
});
