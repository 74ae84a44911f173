import './look.more';
import { part } from '../kit';
import { say, type Pair } from '../runtime';
import { look } from '../theme';
import { QzConvertDocumentToString } from '../widgets/QzConvertDocumentToString';
import { toAction, type Attribute } from '../widgets/widget';

interface Props {
  /** Takes the file as base64 text. */
  into: Attribute;
  /** In megabytes. */
  most: number;
  text?: Pair;
  /** What it is called where the text doesn't say which document it picks. */
  label?: Pair;
  onPicked?: () => unknown;
  /** One of the small controls of a card. */
  isSmall?: boolean;
}

/** Picks a PDF from the phone. */
export const PickPdf = part(({ into, most, text = ['Select file', 'اختر الملف'], label, onPicked = () => {}, isSmall }: Props) => (
  <QzConvertDocumentToString
    browseButtonTitle={say(text)}
    label={label}
    outputType="base64"
    baseSixtyFour={into}
    sizeLimit={most}
    sizeError={say([`Please select file less than ${most}mb`, `الرجاء تحديد ملف أقل من ${most} ميغا بايت`])}
    formatError={say(['Please select pdf', 'الرجاء تحديد pdf'])}
    onFileConvertComplete={toAction(onPicked)}
    style={[look(isSmall ? 'pickFileAgain' : 'pickFile')]}
  />
));
