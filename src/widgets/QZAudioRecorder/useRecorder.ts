import { useEffect, useState } from 'react';
import { useScreen } from '../../kit';
import { log, message, startFlow, type Pair } from '../../runtime';
import type { Recorded } from '../../runtime/device/recording';

const troubles: { [trouble: string]: Pair } = {
  missing: [
    'This device can’t record sound. You can send the report without a recording.',
    'لا يستطيع هذا الجهاز تسجيل الصوت. يمكنك إرسال البلاغ دون تسجيل.',
  ],
  refused: [
    'Please allow the microphone in the settings of your device. You can also send the report without a recording.',
    'يرجى السماح باستخدام الميكروفون في إعدادات جهازك. يمكنك أيضًا إرسال البلاغ دون تسجيل.',
  ],
  lost: ['The microphone stopped, and the recording wasn’t kept.', 'توقف الميكروفون ولم يُحفظ التسجيل.'],
};
function tell(error: unknown) {
  log.warning('Nothing is recorded', error);
  return message(troubles[(error as { trouble?: string }).trouble ?? 'missing']!);
}

/** A device has one microphone: what ends the recording that goes on, however often it is asked. */
let end: (() => Promise<boolean>) | undefined;
/** Ends what is just being recorded, and answers when it is kept; false when it is lost. */
export const endRecording = async () => end?.();

/** Records until somebody stops, the time is up, or another screen lies over this one. */
export function useRecorder(longest: number, done: (sound: Recorded) => Promise<void>) {
  const here = useScreen();
  const { isTop } = here;
  const [seconds, count] = useState<number>();
  const isRecording = seconds !== undefined;

  async function begin() {
    try {
      const { record } = await import('../../runtime/device/recording');
      const finish = await record();
      if (!here.isTop) return void (await finish()); // the person has left while the microphone was starting
      let ending: Promise<boolean> | undefined;
      end = () =>
        (ending ??= finish()
          .then(
            sound => done(sound).then(() => true),
            error => tell(error).then(() => false),
          )
          .finally(() => {
            end = undefined;
            count(undefined);
          }));
      count(0);
    } catch (error) {
      await tell(error);
    }
  }
  useEffect(() => {
    if (!isRecording) return;
    const timer = setInterval(() => count((passed = 0) => passed + 1), 1000);
    here.setStepBefore(() => void startFlow(endRecording)); // who goes back finds it kept, and goes again to leave
    return () => {
      clearInterval(timer);
      here.setStepBefore(undefined);
    };
  }, [isRecording]);
  useEffect(() => {
    if (isRecording && (!isTop || seconds >= longest)) void startFlow(endRecording);
  }, [isTop, seconds]);
  useEffect(() => () => void startFlow(endRecording), []); // the microphone doesn't outlive the screen
  return { seconds, begin };
}
