/*
 * Turns speech into a text while a button is held, and hands that text to the page. A long press
 * starts the listening and letting go stops it, while a short tap only shows the hint. What was
 * heard goes into the speechText attribute, and then the action runs.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { part } from '../../kit/home';
import { phoneOS } from '../../runtime/device/platform';
import { maroon } from '../../theme';
import { DrawnPicture } from '../DrawnPicture';
import { Hearing } from '../Hearing';
import { useVoice, type VoiceProperties } from '../useVoice';
import { TraceBox, useTrace } from '../trace';
import { tell, touchable, useAction, useStyles, type Action, type Attribute, type Picture, type Style } from '../widget';

interface Properties extends VoiceProperties {
  /** Receives what was said. */
  speechText?: Attribute;
  onClick?: Action;
  imageURL?: Picture;
  imageAccessible?: string;
  /** Stands by the button while it listens. */
  recordingOngoingText?: string;
  /** The hint for who taps instead of holding. */
  recordingInfo?: string;
  debugMode?: boolean;
  style?: Style;
}
const defaults = { container: {}, textStyle: {}, voiceImageSection: {}, debugBox: {} };

/** The voice assistant's button: hold it and speak. */
export const AskNuvel = part(function AskNuvel(properties: Properties) {
  const { speechText, onClick, imageURL, imageAccessible, recordingOngoingText, recordingInfo } = properties;
  const styles = useStyles(defaults, properties.style);
  const trace = useTrace('AskNuvel', properties);
  const voice = useVoice(properties, trace);
  const run = useAction(onClick);
  const [kept, keep] = useState('');

  // The attribute is set first, so that the action can already read the new text.
  const ask = (text: string) => {
    speechText?.setValue(text);
    run();
  };
  function hold() {
    // A plain variable carries the text to ended: the state kept would still have the value from
    // the render in which the press began.
    let said = '';
    keep('');
    voice.startListening({
      heard(text) {
        keep((said = text));
        // Android passes on each text as it is heard. An iPhone waits for the end and passes on
        // the last one, which is empty if nothing was heard.
        if (phoneOS === 'android') ask(text);
      },
      ended: () => phoneOS === 'ios' && ask(said),
    });
  }
  // The picture is drawn by size and colour rather than by style, so both are taken out of the
  // style here, with defaults if it names none.
  const { width = 30, color = maroon } = styles.voiceImageSection;
  return (
    <View style={styles.container}>
      <Hearing text={recordingOngoingText} isOn={voice.isListening} style={styles.textStyle} />
      {imageURL?.value && (
        <Pressable
          role="button"
          aria-label={imageAccessible}
          style={({ pressed }) => [touchable, pressed && { opacity: 0.8 }]}
          onPress={() => tell(recordingInfo)}
          onLongPress={hold}
          onPressOut={voice.stopListening}
        >
          <View style={styles.voiceImageSection}>
            <DrawnPicture of={imageURL} size={width as number} color={color as string} />
          </View>
        </Pressable>
      )}
      <TraceBox of={trace} style={styles.debugBox} line={`Result: ${kept}`} />
    </View>
  );
});
