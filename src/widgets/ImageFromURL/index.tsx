import { View, type DimensionValue, type ImageStyle } from 'react-native';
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
const filling = { width: '100%', height: '100%' } as const;
const open: Pair = ['Open', 'فتح'];

/** A picture from an address. */
export const ImageFromURL = part(function ImageFromURL(properties: Properties) {
  const { imagePath, onClick, imageSizeType, imageWidth, imageHeight, imageBorderSize, resizeMode = 'none', serviceEmptyRecord } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('ImageFromURL', properties);
  const run = useAction(onClick);

  const isShare = imageSizeType === 'percentage';
  const long = (length: number): DimensionValue => (isShare ? `${length}%` : length);
  const box: ImageStyle = {
    width: long(imageWidth),
    height: long(imageHeight),
    borderRadius: imageBorderSize,
    resizeMode: resizeMode === 'none' ? 'cover' : resizeMode,
  };

  const label = properties.imageAccessible?.trim();
  const picture = <Image source={imagePath?.value} style={[box, styles.image]} label={onClick ? undefined : label} failed={reason => trace.note(reason)} />;
  return (
    <View style={[isShare && filling, styles.container]}>
      {!imagePath && <Text text={serviceEmptyRecord} />}
      {imagePath && !onClick && picture}
      {imagePath && onClick && (
        <Touchable role="button" aria-label={label || say(open)} style={isShare && filling} press={run}>
          {picture}
        </Touchable>
      )}
      <TraceBox of={trace} style={styles.trace} />
    </View>
  );
});
