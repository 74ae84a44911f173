import { View } from 'react-native';
import { Image, part } from '../../kit';
import { column } from '../../theme';
import { useTrace } from '../trace';
import { useStyles, type Attribute, type Style } from '../widget';
import { Pdf } from './Pdf';

interface Properties {
  /** A PDF document as base64 text. */
  pdfData?: Attribute;
  /** A picture as base64 text. */
  imageData?: Attribute;
  dataType: 'base64';
  /** Of the document and of the picture; 0 is the window's width less 30, and its height less 30. */
  containerWidth: number;
  containerHeight: number;
  debugMode?: boolean;
  style?: Style;
}
const defaults = {
  container: { alignItems: 'center', backgroundColor: '#f1f0f0' },
  imageBox: { alignItems: 'center', justifyContent: 'center' },
  errorText: { margin: 20, textAlign: 'center' },
} as const;

/** Shows a document, a picture, or both. */
export const QzConvertStringToDocument = part(function QzConvertStringToDocument(properties: Properties) {
  const { pdfData, imageData, containerWidth, containerHeight } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('QzConvertStringToDocument', properties);
  const size = { width: containerWidth || column.width - 30, height: containerHeight || column.height - 30 };
  return (
    <View style={styles.container}>
      {pdfData && <Pdf data={pdfData.value ?? ''} size={size} errorText={styles.errorText} trace={trace} />}
      {imageData && (
        <View style={[size, styles.imageBox]}>
          {imageData.value && <Image source={`data:image/png;base64,${imageData.value}`} style={{ ...size, resizeMode: 'contain' }} />}
        </View>
      )}
    </View>
  );
});
