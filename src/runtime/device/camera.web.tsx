import type { BarcodeDetector, BarcodeFormat } from 'barcode-detector/ponyfill';
import { Asset } from 'expo-asset';
import { useEffect, useRef } from 'react';
import readerFile from 'zxing-wasm/reader/zxing_reader.wasm';
import { log } from '../log';
import { CameraError, type CodeCameraProperties } from './cameraTrouble';
import { film } from './webcam';

const codes: BarcodeFormat[] = [
  'aztec',
  'code_128',
  'code_39',
  'code_93',
  'data_matrix',
  'ean_13',
  'ean_8',
  'itf',
  'pdf417',
  'qr_code',
  'upc_e',
];

let reader: Promise<BarcodeDetector> | undefined;

/** The reader comes with the first code to be read, and from the app's own server. */
const codeReader = () =>
  (reader ??= fetchReader().catch(error => {
    reader = undefined; // the next one tries again
    log.warning('The code reader did not come', error);
    throw new CameraError('blind');
  }));
/** Fetches the reader before a code is held up to the camera. */
export const prepareReader = () => void codeReader().catch(() => {}); // the camera tells who then needs it
async function fetchReader() {
  const { BarcodeDetector, prepareZXingModule } = await import('barcode-detector/ponyfill');
  const { uri } = Asset.fromModule(readerFile as unknown as number);
  await prepareZXingModule({ overrides: { locateFile: () => uri }, fireImmediately: true });
  return new BarcodeDetector({ formats: codes });
}

/** Fills its box with what the back camera sees, and reads the codes in it. */
export function CodeCamera(properties: CodeCameraProperties) {
  const video = useRef<HTMLVideoElement>(null);
  const newest = useRef(properties);
  newest.current = properties;
  useEffect(() => {
    const closing = new AbortController();
    film(video.current!, closing.signal)
      .then(() => readCodes(video.current!, closing.signal, text => newest.current.onCode(text)))
      .catch(error => closing.signal.aborted || newest.current.onTrouble(error instanceof CameraError ? error.trouble : 'blind'));
    return () => closing.abort();
  }, []);
  return (
    <video ref={video} muted playsInline style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }} />
  );
}

const pause = (milliseconds: number) => new Promise(done => setTimeout(done, milliseconds));

async function readCodes(video: HTMLVideoElement, closing: AbortSignal, heard: (text: string) => void) {
  const detector = await codeReader();
  while (!closing.aborted) {
    const found = document.hidden ? [] : await detector.detect(video);
    if (!closing.aborted) found.forEach(code => heard(code.rawValue));
    await pause(200);
  }
}

/** The text of the QR code in a picture, where there is one. */
export async function codeInPicture(address: string): Promise<string | undefined> {
  const picture = await (await fetch(address)).blob();
  const found = await (await codeReader()).detect(picture);
  return found.find(code => code.format === 'qr_code')?.rawValue;
}
