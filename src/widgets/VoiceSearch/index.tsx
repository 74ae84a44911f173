/*
 * Draws a picture on a rounded badge, which is a button when there is an action and a plain view
 * otherwise. The same badge and picture serve both cases. The width applies to either the picture
 * or the badge, depending on `Pixel`.
 */
import { Platform, Pressable, View, type ImageStyle } from 'react-native';
import { Image, part, useScreen } from '../../kit';
import { say, type Pair } from '../../runtime';
import { crimson } from '../../theme';
import { useStyles, type Action, type Attribute, type Style } from '../widget';

interface Properties {
  /** The picture's address. */
  valueAttribute?: Attribute;
  onClickAction?: Action;
  /** In points when `Pixel` is set, else in percent of the container. */
  imageWidth: number;
  Pixel?: boolean;
  /**
   * In points; missing or 0 gives 30.
   */
  imageHeight?: number;
  imageTopLeftRadious?: number;
  imageTopRightRadious?: number;
  imageBottomLeftRadious?: number;
  imageBottomRightRadious?: number;
  resizeMode?: ImageStyle['resizeMode'];
  justifyContent?: ImageStyle['justifyContent'];
  alignItems?: ImageStyle['alignItems'];
  style?: Style;
}
const defaults = {
  container: { flexDirection: 'row' },
  badge: { justifyContent: 'center', minHeight: 44, borderRadius: 30, paddingHorizontal: 10, paddingVertical: 5, backgroundColor: crimson },
} as const;
/**
 * Spoken as the button's label whatever the picture shows, since no property carries a text for
 * it.
 */
const name: Pair = ['Open', 'فتح'];

/** A picture from an address as a button. */
export const VoiceSearch = part(function VoiceSearch(properties: Properties) {
  const {
    valueAttribute,
    onClickAction,
    imageWidth,
    Pixel = false,
    imageHeight,
    resizeMode = 'contain',
    justifyContent = 'flex-start',
    alignItems = 'stretch',
  } = properties;
  const here = useScreen();
  const styles = useStyles(defaults, properties.style);
  // In percent mode the picture fills the badge, and the badge carries the percentage; setting it
  // on both would shrink the picture twice.
  const picture: ImageStyle = {
    width: Pixel ? imageWidth : '100%',
    height: imageHeight || 30,
    borderTopLeftRadius: properties.imageTopLeftRadious ?? 0,
    borderTopRightRadius: properties.imageTopRightRadious ?? 0,
    borderBottomLeftRadius: properties.imageBottomLeftRadious ?? 0,
    borderBottomRightRadius: properties.imageBottomRightRadious ?? 0,
    resizeMode,
    justifyContent,
    alignItems,
  };
  // An `imageWidth` of 40 with `Pixel` makes the picture 40 points wide, and the badge grows
  // around it with its padding of 10 on either side. Without `Pixel` the badge takes 40% of the
  // row.
  const badge = [styles.badge, !Pixel && { width: `${imageWidth}%` as const }];
  // `Default` stands in only when there is no attribute or display value at all; an empty text is
  // passed on as it is.
  const content = <Image source={valueAttribute?.displayValue ?? 'Default'} style={picture} />;
  return (
    <View style={styles.container}>
      {onClickAction ? (
        <Pressable
          role="button"
          aria-label={say(name)}
          android_ripple={{ color: 'white' }}
          style={({ pressed }) => [badge, pressed && Platform.OS !== 'android' && { opacity: 0.5 }]}
          onPress={() => void onClickAction.execute(here)}
        >
          {content}
        </Pressable>
      ) : (
        <View style={badge}>{content}</View>
      )}
    </View>
  );
});
