import { View } from 'react-native';
import { part } from '../../kit';
import { column, ground, percentOfHeight } from '../../theme';
import { useTrace } from '../trace';
import { useStyles, type Attribute, type Style } from '../widget';
import { Pdf } from './Pdf';
import { Photo } from './Photo';

interface Properties {
  /** A PDF document as base64 text. */
  pdfData?: Attribute;
  /** A picture as base64 text. */
  imageData?: Attribute;
  dataType: 'base64';
  /** Of the document and of the picture; 0 fills the page. */
  containerWidth: number;
  containerHeight: number;
  debugMode?: boolean;
  style?: Style;
}
const defaults = {
  container: { alignItems: 'center', backgroundColor: ground, borderRadius: 12, overflow: 'hidden' },
  errorText: { margin: 20, textAlign: 'center' },
} as const;

/** Shows a document, a picture, or both. */
export const QzConvertStringToDocument = part(function QzConvertStringToDocument(properties: Properties) {
  const { pdfData, imageData, containerWidth, containerHeight } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('QzConvertStringToDocument', properties);
  const size = { width: containerWidth || column.width - 30, maxWidth: '100%', height: containerHeight || percentOfHeight(70) } as const;
  return (
    <View style={styles.container}>
      {pdfData && <Pdf data={pdfData.value ?? ''} style={size} errorText={styles.errorText} trace={trace} />}
      {imageData && <Photo data={imageData.value} style={size} />}
    </View>
  );
});
