import { View, type ImageStyle, type ViewStyle } from 'react-native';
import { Image, part, Text } from '../../kit';
import { Touchable } from '../../kit/Touchable';
import { say, type Pair } from '../../runtime';
import { TraceBox, useTrace } from '../trace';
import { useAction, useStyles, type Action, type Attribute, type Style } from '../widget';

interface Properties {
  /** The picture's address. */
  imagePath?: Attribute;
  onClick?: Action;
  /** Whether the size is in points or in percent of the container. */
  imageSizeType: 'number' | 'percentage';
  imageWidth: number;
  imageHeight: number;
  /** The radius of the corners. */
  imageBorderSize?: number;
  resizeMode?: 'none' | 'cover' | 'contain' | 'stretch' | 'center';
  imageAccessible?: string;
  /** Stands where the screen binds no address. */
  serviceEmptyRecord?: string;
  debugMode?: boolean;
  style?: Style;
}
const defaults = { container: {}, image: {}, trace: {} };
const open: Pair = ['Open', 'فتح'];
const filling = { width: '100%', height: '100%' } as const;
const layer = { position: 'absolute', top: 0, left: 0, ...filling } as const;
/** Fills a container that has a height, beside what else stands in it. */
const sharing = { width: '100%', flexGrow: 1, flexShrink: 1 } as const;
/** Of a picture in a container without a height. */
const usualShape = 16 / 9;

/** A picture from an address. */
export const ImageFromURL = part(function ImageFromURL(properties: Properties) {
  const {
    imagePath,
    onClick,
    imageSizeType,
    imageWidth,
    imageHeight,
    imageBorderSize,
    resizeMode = 'none',
    serviceEmptyRecord,
  } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('ImageFromURL', properties);
  const run = useAction(onClick);

  const isShare = imageSizeType === 'percentage';
  const { height } = styles.image as ImageStyle;
  // It keeps its shape where the page is narrower.
  const shape: ViewStyle =
    typeof height === 'number' ? { height } : { flexShrink: 1, aspectRatio: isShare ? usualShape : imageWidth / imageHeight };
  const size: ImageStyle = isShare ? { width: `${imageWidth}%`, height: `${imageHeight}%` } : filling;
  const look: ImageStyle = { borderRadius: imageBorderSize, resizeMode: resizeMode === 'none' ? 'cover' : resizeMode };

  const label = properties.imageAccessible?.trim();
  const picture = (
    <Image
      source={imagePath?.value}
      style={[size, look, styles.image]}
      label={onClick ? undefined : label}
      onError={reason => trace.note(reason)}
    />
  );
  return (
    <View style={[isShare && sharing, styles.container]}>
      {imagePath ? (
        <View style={isShare ? sharing : { width: imageWidth, maxWidth: '100%' }}>
          <View style={shape} />
          {onClick ? (
            <Touchable role="button" aria-label={label || say(open)} style={layer} onPress={run}>
              {picture}
            </Touchable>
          ) : (
            <View style={layer}>{picture}</View>
          )}
        </View>
      ) : (
        <Text text={serviceEmptyRecord} />
      )}
      <TraceBox of={trace} style={styles.trace} />
    </View>
  );
});
