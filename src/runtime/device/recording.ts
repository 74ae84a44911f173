import { AudioModule, RecordingPresets, setAudioModeAsync, type AudioRecorder } from 'expo-audio';
import { readBase64, readBlob } from './filesContent';
import { isBrowser, phoneOS } from './platform';

/** A sound that a person has recorded. */
export interface Recorded {
  /** Where it can be heard again. */
  address: string;
  type: string;
  /** What its file's name ends with. */
  ending: string;
  /** What it holds, as base64 text. */
  text: string;
}

/** Why nothing is recorded: the device can't, the person doesn't let the app, or the microphone went away meanwhile. */
class RecordingError extends Error {
  constructor(readonly trouble: 'missing' | 'refused' | 'lost') {
    super(trouble);
  }
}

const { android, ios, ...common } = { ...RecordingPresets.HIGH_QUALITY!, numberOfChannels: 1, bitRate: 64_000 };
const quality = { ...common, ...(!isBrowser && (phoneOS === 'ios' ? ios : android)) };

/** The library's browser half names it otherwise. */
const newRecorder = (): AudioRecorder => {
  const { AudioRecorder, AudioRecorderWeb = AudioRecorder } = AudioModule as typeof AudioModule & {
    AudioRecorderWeb?: typeof AudioRecorder;
  };
  return new AudioRecorderWeb(quality);
};

/** Begins to record, once the person has agreed; what it gives ends that and brings the sound. */
export async function record(): Promise<() => Promise<Recorded>> {
  if (isBrowser && !(navigator.mediaDevices && 'MediaRecorder' in globalThis)) throw new RecordingError('missing');
  const { granted } = await AudioModule.requestRecordingPermissionsAsync();
  if (!granted) throw new RecordingError('refused');
  await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
  const recorder = newRecorder();
  await recorder.prepareToRecordAsync();
  recorder.record();
  return async () => {
    const isStopped = await Promise.race([recorder.stop().then(() => true), new Promise(passed => setTimeout(passed, 3000))]);
    if (!isStopped) throw new RecordingError('lost'); // a browser never answers for a microphone that is gone
    await setAudioModeAsync({ allowsRecording: false });
    const address = recorder.uri!;
    const isWebm = isBrowser && (await readBlob(address)).type.includes('webm');
    const [type, ending] = isWebm ? ['audio/webm', 'webm'] : ['audio/mp4', 'm4a'];
    return { address, type, ending, text: await readBase64(address) };
  };
}
