/*
 * Shows one of three views: the running time while recording, the player once a sound is kept, and
 * otherwise the button that begins. useRecorder hands over the finished sound, which fills the
 * three attributes and the address for playing; then the action runs. Removing the sound empties
 * them all and runs the same action.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Button, Container, IconButton, part, Row, Text, useScreen } from '../../kit';
import { clock, type Pair } from '../../runtime';
import { useSound } from '../AudioFromUrl/useSound';
import type { Action, Attribute } from '../widget';
import { endRecording, useRecorder } from './useRecorder';

export { endRecording };

interface Properties {
  /** What was recorded, as base64 text, its type, and the name of its file; nothing once it is thrown away. */
  baseSixtyFour: Attribute;
  soundType: Attribute;
  soundFileName: Attribute;
  /** What the file's name begins with; the time follows. */
  fileName: string;
  onClick?: Action;
}
const longest = 120;
/**
 * Counts from the start of a local day, so the time zone doesn't show: 75 seconds give 1:15.
 */
const time = (seconds: number) => dayjs(0).startOf('day').add(seconds, 'second').format('m:ss');
const failed: Pair = ['The recording can’t be played on this device.', 'لا يمكن تشغيل التسجيل على هذا الجهاز.'];

/** Records a sound of up to two minutes, and plays it again. */
export const QZAudioRecorder = part(function QZAudioRecorder({ baseSixtyFour, soundType, soundFileName, fileName, onClick }: Properties) {
  const here = useScreen();
  const run = async () => void (onClick?.canExecute && (await onClick.execute(here)));
  // Lives only as long as the widget: mounted anew, it offers to record even if the attributes
  // still hold a sound.
  const [address, keep] = useState<string>();
  const [hasFailed, fail] = useState(false);
  const sound = useSound({ missing: () => fail(true), brokeOff: () => fail(true) });
  // endRecording answers only when this is through, the action included, so whoever waits for it
  // finds the attributes set.
  const recorder = useRecorder(longest, async ({ address, type, ending, text }) => {
    baseSixtyFour.setValue(text);
    soundType.setValue(type);
    soundFileName.setValue(`${fileName}_${dayjs(clock.now()).format('YYYYMMDDHHmmss')}.${ending}`);
    keep(address);
    fail(false);
    await run();
  });
  const remove = () => {
    // Stopped first, for the button that could stop it disappears with the address.
    sound.stop();
    for (const attribute of [baseSixtyFour, soundType, soundFileName]) attribute.setValue();
    keep(undefined);
    return run();
  };

  // Compared with undefined because a recording begins at 0 seconds.
  if (recorder.seconds !== undefined) {
    return (
      <Container>
        <Text role="status" look="body" text={[`Recording ${time(recorder.seconds)}`, `جار التسجيل ${time(recorder.seconds)}`]} />
        <Button look="btnSecondary" icon="square" text={['Stop', 'إيقاف']} run={endRecording} />
      </Container>
    );
  }
  if (!address) return <Button look="btnSecondary" icon="mic" text={['Record the noise', 'تسجيل الضوضاء']} run={recorder.begin} />;
  const isPlaying = sound.state !== 'idle';
  return (
    <Container>
      <Row look="entryRowLine">
        <IconButton
          icon={isPlaying ? 'square' : 'play'}
          label={isPlaying ? ['Stop', 'إيقاف'] : ['Hear the recording', 'تشغيل التسجيل']}
          run={() => (isPlaying ? sound.stop() : sound.start(address))}
        />
        <Text look="body textFills" text={['Your recording', 'تسجيلك']} />
        <IconButton icon="trash-2" label={['Remove the recording', 'إزالة التسجيل']} run={remove} />
      </Row>
      {hasFailed && <Text role="alert" look="note" text={failed} />}
    </Container>
  );
});
