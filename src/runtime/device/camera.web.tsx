import type { BarcodeDetector, BarcodeFormat } from 'barcode-detector/ponyfill';
import { Asset } from 'expo-asset';
import { useEffect, useRef } from 'react';
import readerFile from 'zxing-wasm/reader/zxing_reader.wasm';
import { log } from '../log';
import type { CodeCameraProperties } from './cameraProperties';

const codes: BarcodeFormat[] = ['aztec', 'code_128', 'code_39', 'code_93', 'data_matrix', 'ean_13', 'ean_8', 'itf', 'pdf417', 'qr_code', 'upc_e'];

let reader: Promise<BarcodeDetector> | undefined;

/** The reader comes with the first code to be read, and from the app's own server. */
const codeReader = () =>
  (reader ??= fetchReader().catch(error => {
    reader = undefined; // the next one tries again
    throw error;
  }));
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
      .catch((error: Error) => {
        if (closing.signal.aborted) return;
        log.warning(`The camera gives no picture: ${error.name}`);
        newest.current.onFailure(error.name === 'NotAllowedError' ? 'refused' : 'missing');
      });
    return () => closing.abort();
  }, []);
  return <video ref={video} muted playsInline style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }} />;
}

/** Shows the camera's picture until the signal comes, also when the person leaves while still being asked for leave. */
async function film(video: HTMLVideoElement, closing: AbortSignal) {
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment', width: { ideal: 1280 } } });
  const stop = () => stream.getTracks().forEach(track => track.stop());
  if (closing.aborted) return stop();
  closing.addEventListener('abort', stop);
  video.srcObject = stream;
  await video.play();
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
