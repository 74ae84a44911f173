/*
 * Takes dictation while a button is held and writes what was heard to an attribute, after which an
 * action runs. Holding starts `useVoice`, letting go stops it, and the text comes back through the
 * `heard` callback. While it listens, a text appears above the button and, if there is one, a
 * moving picture behind it.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { part } from '../../kit';
import { maroon } from '../../theme';
import { DrawnPicture } from '../DrawnPicture';
import { Hearing } from '../Hearing';
import { useVoice, type VoiceProperties } from '../useVoice';
import { TraceBox, useTrace } from '../trace';
import { tell, useAction, useStyles, type Action, type Attribute, type Picture, type Style } from '../widget';

interface Properties extends VoiceProperties {
  /** Receives what was said. */
  speechText?: Attribute;
  onClick?: Action;
  imageURL?: Picture;
  imageAccessible?: string;
  /** Stands above the button while it listens. */
  recordingOngoingText?: string;
  /** The hint for who taps instead of holding. */
  recordingInfo?: string;
  /** Moves behind the picture while it listens. */
  gifURL?: Picture;
  containerWidth: number;
  containerHeight: number;
  debugMode?: boolean;
  style?: Style;
}
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * `voiceImageSection` is taken out of the flow so that it lies over the moving picture;
 * `imageView` centres both.
 */
const defaults = {
  container: {},
  recordingView: centred,
  textStyle: { fontWeight: 'bold', fontSize: 15, height: 30, textAlign: 'center' },
  imageView: centred,
  gifView: {},
  voiceImageSection: { position: 'absolute' },
  debugBox: {},
} as const;

/** Dictation: hold the button and speak. */
export const VoiceToText = part(function VoiceToText(properties: Properties) {
  const { speechText, onClick, imageURL, imageAccessible, recordingOngoingText, recordingInfo, gifURL } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('VoiceToText', properties);
  // The size of the first render is kept; later changes of these two properties have no effect.
  const [{ containerWidth: width, containerHeight: height }] = useState(properties);
  const voice = useVoice(properties, trace);
  const run = useAction(onClick);
  // Only for the trace's line; the result itself goes to `speechText`.
  const [kept, keep] = useState('');

  // Runs on a long press. A short tap shows `recordingInfo` instead, but its release calls
  // `stopListening` as well, so that has to bear being called when nothing was started.
  const hold = () => {
    keep('');
    voice.startListening({
      isAwaited: !onClick,
      heard(text) {
        // Written before the action runs, so that the action finds the new text.
        speechText?.setValue(text);
        run();
        keep(text);
      },
    });
  };
  const size = { width, height };
  const half = { width: width / 2, height: height / 2 };
  // Without a moving picture the button keeps its full size while listening. With one it shrinks
  // to half, say from 100 by 60 to 50 by 30, and leaves the movement visible around it.
  const isMoving = voice.isListening && !!gifURL?.value;
  return (
    <View style={styles.container}>
      <TraceBox of={trace} style={styles.debugBox} line={`Result: ${kept}`} />
      <View style={styles.recordingView}>
        <Hearing text={recordingOngoingText} isOn={voice.isListening} style={styles.textStyle} />
        {imageURL?.value && (
          <Pressable
            role="button"
            aria-label={imageAccessible}
            style={({ pressed }) => pressed && { opacity: 0.6 }}
            onPress={() => tell(recordingInfo)}
            onLongPress={hold}
            onPressOut={voice.stopListening}
          >
            <View style={[styles.imageView, size]}>
              {isMoving && (
                <View style={styles.gifView}>
                  <DrawnPicture of={gifURL} size={size} color={maroon} />
                </View>
              )}
              <View style={styles.voiceImageSection}>
                <DrawnPicture of={imageURL} size={isMoving ? half : size} color={maroon} />
              </View>
            </View>
          </Pressable>
        )}
      </View>
    </View>
  );
});
