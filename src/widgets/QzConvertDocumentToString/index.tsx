import { Text, View } from 'react-native';
import { part, Tap, useScreen } from '../../kit';
import { message, type Pair } from '../../runtime';
import { chooseDocument } from '../../runtime/device/files';
import { readBase64 } from '../../runtime/device/filesContent';
import { crimson, white } from '../../theme';
import { describeFile } from '../fileDescription';
import { useTrace } from '../trace';
import { tell, useAction, useStyles, type Action, type Attribute, type Style } from '../widget';

interface Properties {
  /** Without a title there is no button. */
  browseButtonTitle: string;
  /** What a screen reader says instead, where several such buttons stand on one page. */
  label?: Pair;
  /** The file's content, or a description of the file. */
  outputType: 'base64' | 'fileMetadata';
  baseSixtyFour?: Attribute;
  fileMetaDataOutput?: Attribute;
  /** For the content, in megabytes of 1,000,000 bytes. */
  sizeLimit: number;
  sizeError: string;
  formatError: string;
  /** Runs when the output is written. */
  onFileConvertComplete?: Action;
  debugMode?: boolean;
  style?: Style;
}
const defaults = {
  buttonView: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 10, paddingVertical: 8, backgroundColor: crimson },
  buttonText: { color: white, fontSize: 15, textAlign: 'center' },
} as const;
const unreadable: Pair = ['The file could not be read. Please choose it again.', 'تعذرت قراءة الملف. يرجى اختياره مرة أخرى.'];

/** A button with which a person picks one PDF file from the phone. */
export const QzConvertDocumentToString = part(function QzConvertDocumentToString(properties: Properties) {
  const here = useScreen();
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('QzConvertDocumentToString', properties);
  const runAction = useAction(properties.onFileConvertComplete);

  async function pick() {
    const { outputType, formatError, sizeLimit, sizeError, baseSixtyFour, fileMetaDataOutput } = properties;
    const file = await chooseDocument('application/pdf');
    if (!file) return;
    trace.log(file);
    if (!file.type.includes('pdf')) return tell(formatError);
    if (file.size === 0) return message(unreadable, 'warning');

    if (outputType === 'base64') {
      await new Promise(passed => setTimeout(passed, 1000));
      const isSmall = !!file.size && file.size / 1_000_000 < sizeLimit;
      if (!isSmall) return tell(sizeError);
      const content = await readBase64(file.address);
      if (!here.isOpen) return; // the next screen may pick another file
      if (content) baseSixtyFour?.setValue(content);
    } else if (outputType === 'fileMetadata') {
      fileMetaDataOutput?.setValue(describeFile(file));
    } else {
      return tell('Invalid output type selected');
    }
    if (here.isOpen) runAction();
  }
  const tapped = () =>
    pick().catch(error => {
      trace.log(error);
      void message(unreadable, 'warning');
    });

  const { browseButtonTitle, label } = properties;
  return (
    browseButtonTitle && (
      <Tap run={tapped} label={label}>
        <View style={styles.buttonView}>
          <Text style={styles.buttonText}>{browseButtonTitle}</Text>
        </View>
      </Tap>
    )
  );
});
