/*
 * Draws the button, the preview and the source sheet of a picture upload, while `usePicture` does
 * the work behind them. A tap makes `choose` appear, which opens the sheet; the sheet's answer
 * goes back through `choose` and lets the waiting `tapped` continue. The hook then delivers the
 * picture and sets `isLoading` and `preview`, which decide what stands below the button.
 */
import { ActivityIndicator, Text, View } from 'react-native';
import { Image, part, Tap } from '../../kit';
import { say, type Pair } from '../../runtime';
import { blush, crimson, maroon } from '../../theme';
import { DrawnPicture } from '../DrawnPicture';
import { TraceBox, useTrace } from '../trace';
import { touchable, useStyles, type Picture, type Style } from '../widget';
import { PictureSheet, titleOf, type Captions } from './PictureSheet';
import { usePicture, type Destination } from './usePicture';

/**
 * The whole object goes both to `usePicture` and to the sheet as its captions, so a name added to
 * `Destination` or `Captions` becomes a property of the widget.
 */
interface Properties extends Destination, Captions {
  /** The button's caption; without one the icon is the button. */
  uploadText?: string;
  icon?: Picture;
  iconSize?: number;
  /**
   * Width and height size only the preview, not the picture that is delivered.
   */
  previewImageWidth: number;
  previewImageHeight: number;
  debugMode?: boolean;
  style?: Style;
}
const defaults = {
  container: {},
  qzUploadImageBtn: {
    minHeight: 48,
    borderRadius: 30,
    borderWidth: 0,
    paddingHorizontal: 20,
    paddingVertical: 8,
    justifyContent: 'center',
    backgroundColor: blush,
  },
  qzUploadImageBtnCaption: { color: maroon, fontSize: 14, fontWeight: '600', lineHeight: 24, textAlign: 'center' },
  qzUploadImageView: { marginVertical: 10, alignItems: 'center' },
  trace: { maxHeight: 72, overflow: 'hidden' },
} as const;
/**
 * Only a screen reader gets this; the spinner shows no words.
 */
const loading: Pair = ['Loading...', 'جار التحميل...'];

/** A picture from the camera or the library: uploaded, or handed over as text or as a description of its file. */
export const QZUploadImageWidget = part(function QZUploadImageWidget(properties: Properties) {
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('QZUploadImageWidget', properties);
  // `choose` is undefined except while a choice is awaited, so it also serves as the sign that the
  // sheet is open.
  const { tapped, choose, preview, isLoading } = usePicture(properties, trace);
  const { uploadText, icon, iconSize = 32, previewImageWidth: width, previewImageHeight: height } = properties;
  // A caption wins over the icon, and with neither there is no button. The spinner takes the
  // preview's place, so during a second upload the earlier picture is hidden; it returns if that
  // upload fails.
  return (
    <View style={styles.container}>
      {uploadText ? (
        <Tap run={tapped}>
          <View style={styles.qzUploadImageBtn}>
            <Text style={styles.qzUploadImageBtnCaption}>{uploadText}</Text>
          </View>
        </Tap>
      ) : (
        icon?.value && (
          <Tap run={tapped} label={titleOf(properties)}>
            <View style={touchable}>
              <DrawnPicture of={icon} size={iconSize} color={maroon} />
            </View>
          </Tap>
        )
      )}
      {isLoading ? (
        <ActivityIndicator size="large" color={crimson} aria-label={say(loading)} style={styles.qzUploadImageView} />
      ) : (
        preview && (
          <View style={styles.qzUploadImageView}>
            <Image source={preview} style={{ width, height, borderRadius: 12 }} />
          </View>
        )
      )}
      <TraceBox of={trace} style={styles.trace} />
      {choose && <PictureSheet captions={properties} chosen={choose} />}
    </View>
  );
});
