import { useEffect, useRef, useState } from 'react';
import { useHere } from '../../kit';
import { log, message, type Pair } from '../../runtime';
import type { Recorded } from '../../runtime/device/recording';

const troubles: { [trouble: string]: Pair } = {
  missing: ['This device can’t record sound. You can send the report without a recording.', 'لا يستطيع هذا الجهاز تسجيل الصوت. يمكنك إرسال البلاغ دون تسجيل.'],
  refused: ['Please allow the microphone in the settings of your device. You can also send the report without a recording.', 'يرجى السماح باستخدام الميكروفون في إعدادات جهازك. يمكنك أيضًا إرسال البلاغ دون تسجيل.'],
};

/** Records until somebody stops, the time is up, or another screen lies over this one. */
export function useRecorder(longest: number, done: (sound: Recorded) => void) {
  const here = useHere();
  const { isTop } = here;
  const [seconds, count] = useState<number>();
  const end = useRef<() => Promise<Recorded>>(undefined);
  const isRecording = seconds !== undefined;

  async function start() {
    try {
      const { record } = await import('../../runtime/device/recording');
      const finish = await record();
      if (!here.isTop) return void (await finish()); // the person has left while the microphone was starting
      end.current = finish;
      count(0);
    } catch (error) {
      log.warning('Nothing is recorded', error);
      await message(troubles[(error as { trouble?: string }).trouble ?? 'missing']!);
    }
  }
  async function stop() {
    const finish = end.current;
    end.current = undefined;
    if (!finish) return;
    const sound = await finish();
    count(undefined);
    done(sound);
  }
  useEffect(() => {
    if (!isRecording) return;
    const timer = setInterval(() => count((passed = 0) => passed + 1), 1000);
    return () => clearInterval(timer);
  }, [isRecording]);
  useEffect(() => {
    if (isRecording && (!isTop || seconds >= longest)) void stop();
  }, [isTop, seconds]);
  useEffect(() => () => void end.current?.(), []); // the microphone doesn't outlive the screen
  return { seconds, start, stop };
}
