/*
 * Shows one control whose label, content and effect all follow the state that useSound keeps. A
 * tap starts the sound when idle, and otherwise stops it, even while it is still loading. A sound
 * that can't be loaded leads to a message for the user, whereas one that breaks off is only noted
 * in the trace.
 */
import { ActivityIndicator, Text, View } from 'react-native';
import { part } from '../../kit';
import { Touchable } from '../../kit/Touchable';
import { say, type Pair } from '../../runtime';
import { look, maroon } from '../../theme';
import { DrawnPicture } from '../DrawnPicture';
import { TraceBox, useTrace } from '../trace';
import { tell, touchable, useStyles, type Attribute, type Picture, type Style } from '../widget';
import { useSound } from './useSound';

interface Properties {
  audioUrl?: Attribute;
  audioLooping?: boolean;
  playIcon?: Picture;
  playIconSize?: number;
  playText?: string;
  stopIcon?: Picture;
  stopIconSize?: number;
  stopText?: string;
  errorMessage?: string;
  debugMode?: boolean;
  style?: Style;
}
const defaults = { container: {}, audioPlaySection: {}, audioPlayTextStyle: {}, stopPlayTextStyle: {}, debugBox: {} };
/**
 * English and Arabic labels for screen readers. They name what a tap will do, so the state playing
 * is called Stop.
 */
const names: Record<'idle' | 'loading' | 'playing', Pair> = {
  idle: ['Play', 'تشغيل'],
  loading: ['Loading...', 'جار التحميل...'],
  playing: ['Stop', 'إيقاف'],
};

/** Plays and stops the sound at an address. */
export const AudioFromUrl = part(function AudioFromUrl(properties: Properties) {
  const { audioUrl, audioLooping, errorMessage } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('AudioFromUrl', properties);
  const { state, start, stop } = useSound({
    isLooping: audioLooping,
    // By the time this is called, useSound has gone back to idle, so the next tap tries again.
    missing(reason) {
      trace.note(reason);
      tell(errorMessage);
    },
    // The state stays at playing here, so the next tap stops and only the one after it starts
    // anew.
    brokeOff: () => trace.note('playback failed due to audio decoding errors'),
  });
  return (
    <View style={styles.container}>
      <Touchable
        role="button"
        aria-label={say(names[state])}
        aria-busy={state === 'loading'}
        style={touchable}
        onPress={() => (state === 'idle' ? start(audioUrl?.value ?? '') : stop())}
      >
        <View style={styles.audioPlaySection}>
          {state === 'loading' ? (
            <ActivityIndicator size="large" color={maroon} />
          ) : (
            <Face isPlaying={state === 'playing'} of={properties} styles={styles} />
          )}
        </View>
      </Touchable>
      <TraceBox of={trace} style={styles.debugBox} />
    </View>
  );
});

/**
 * An icon goes before a text: the text appears only if the icon for the present state is missing.
 * Each state has its own icon, size and text, so one may show an icon and the other a text. A size
 * of 0 is kept, as only a missing one becomes 32.
 */
function Face({ isPlaying, of, styles }: { isPlaying: boolean; of: Properties; styles: typeof defaults }) {
  const icon = isPlaying ? of.stopIcon : of.playIcon;
  const size = (isPlaying ? of.stopIconSize : of.playIconSize) ?? 32;
  if (icon) return <DrawnPicture of={icon} size={size} color={maroon} />;
  return (
    <Text style={[look('Text').text, isPlaying ? styles.stopPlayTextStyle : styles.audioPlayTextStyle]}>
      {isPlaying ? of.stopText : of.playText}
    </Text>
  );
}
