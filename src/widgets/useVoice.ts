import { useEffect, useRef, useState } from 'react';
import { useScreen } from '../kit/home';
import { message, type Pair } from '../runtime';
import { isBrowser, phoneOS } from '../runtime/device/platform';
import { listen, type Deafness, type Listening } from '../runtime/device/speech';
import { finishFirst } from '../runtime/screens/field';
import type { Trace } from './trace';
import { tell } from './widget';

/** What both voice buttons are given to listen with. */
export interface VoiceProperties {
  /** "US" listens to English, anything else to Arabic. */
  speechLocale?: string;
  /** A short beep for the moment when an iPhone begins to listen. */
  soundBase64?: string;
  speechError?: string;
  appPermission?: string;
  recongizeError?: string;
}
interface Answer {
  /** Never empty. */
  heard(text: string): void;
  /** What is tapped next waits for the words: they belong to a form. */
  isAwaited?: boolean;
  ended?(): void;
}
const missing: Pair = [
  'This device cannot turn speech into text. Please type instead.',
  'لا يستطيع هذا الجهاز تحويل الكلام إلى نص. يرجى الكتابة بدلًا من ذلك.',
];

/** How long a button waits for the words of whoever goes on at once. */
const patience = 4000;

/** Listens while a button is held. */
export function useVoice({ speechLocale, soundBase64, speechError, appPermission, recongizeError }: VoiceProperties, trace: Trace) {
  const here = useScreen();
  const [listening, setListening] = useState<Listening>();
  const understood = useRef(() => {});
  const awaited = useRef(false);
  // Nobody is listened to on a screen that has closed or lies beneath another.
  useEffect(() => () => listening?.cancel(), [listening, here.isTop]);

  const explain: Record<Deafness, () => void> = {
    missing: () => void message(missing),
    refused: () => tell(appPermission),
    unready: () => tell(recongizeError),
    lost: () => tell(speechError),
  };
  return {
    isListening: !!listening?.isOn,
    startListening({ heard, ended, isAwaited = false }: Answer) {
      awaited.current = isAwaited;
      const mine = listen(speechLocale === 'US' ? 'en-US' : 'ar-AE', {
        began: () => void beep(soundBase64).catch(error => trace.note(error)),
        heard(text) {
          trace.note({ result: text });
          if (text) heard(text);
          else tell(speechError);
          // An iPhone goes on until the speech has ended.
          if (!text || phoneOS === 'android') mine.cancel();
          understood.current();
        },
        ended() {
          trace.note('The speech has ended');
          ended?.();
          understood.current();
        },
        failed(why, reason) {
          trace.note(reason ?? why);
          explain[why]();
          understood.current();
        },
      });
      setListening(mine);
    },
    stopListening() {
      if (listening?.isOn && awaited.current) {
        finishFirst(
          new Promise<void>(done => {
            understood.current = done;
            setTimeout(done, patience);
          }),
        );
      }
      listening?.stop();
    },
  };
}

async function beep(base64?: string) {
  if (!base64 || isBrowser || phoneOS !== 'ios') return;
  const [{ loadSound }, { soundFile }] = await Promise.all([import('../runtime/device/sound'), import('../runtime/device/soundFile')]);
  const sound = await loadSound(soundFile('beep.mp3', base64), { besideMicrophone: true });
  sound?.play();
}
