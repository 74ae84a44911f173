/*
 * Gets a person's leave to be heard, through the recogniser's own request on iOS and the
 * microphone permission on Android, and reduces either answer to a boolean.
 */
import { ExpoSpeechRecognitionModule as recogniser } from 'expo-speech-recognition';
import { PermissionsAndroid } from 'react-native';
import { say } from '../language';
import { phoneOS } from './platform';

/** Asks when it has to; nothing is shown once the person has agreed. */
export async function mayHear(): Promise<boolean> {
  if (phoneOS === 'ios') return (await recogniser.requestPermissionsAsync()).granted;
  const answer = await PermissionsAndroid.request('android.permission.RECORD_AUDIO', {
    title: say(['Audio access Permission', 'إذن استخدام الميكروفون']),
    message: say(['App needs audio permission to collect the voice.', 'يحتاج التطبيق إلى إذن الميكروفون لسماع صوتك.']),
    buttonPositive: say(['OK', 'حسنا']),
  });
  // A plain denial and 'never_ask_again' both count as no.
  return answer === 'granted';
}
