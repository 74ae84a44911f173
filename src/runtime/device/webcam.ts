import { CameraError } from './cameraTrouble';
import type { ChosenPicture } from './files';

/** Shows what the camera sees until the signal comes, even when that is while the person is still being asked for permission. */
export async function film(video: HTMLVideoElement, closing: AbortSignal) {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment', width: { ideal: 1920 } } });
    const stop = () => stream.getTracks().forEach(track => track.stop());
    if (closing.aborted) return stop();
    closing.addEventListener('abort', stop);
    video.srcObject = stream;
    await video.play();
  } catch (error) {
    throw new CameraError((error as Error).name === 'NotAllowedError' ? 'refused' : 'missing');
  }
}

/** What a film shows at this moment, as a picture of its own. */
export async function still(video: HTMLVideoElement): Promise<ChosenPicture> {
  const { videoWidth: width, videoHeight: height } = video;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')!.drawImage(video, 0, 0);
  const file = await new Promise<Blob>(drawn => canvas.toBlob(blob => drawn(blob!), 'image/jpeg', 0.9));
  return { address: URL.createObjectURL(file), type: file.type, size: file.size, name: 'photo.jpg', width, height };
}
