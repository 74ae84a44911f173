/*
 * Shows the live camera picture in a sheet and hands over a still from it as a picture source. The
 * camera runs from mounting until the signal is aborted at unmounting, so closing the sheet any
 * way ends it.
 */
import { useEffect, useRef } from 'react';
import { Button } from '../../kit';
import { Sheet } from '../../kit/Sheet';
import type { Pair } from '../../runtime';
import type { PictureSource } from '../../runtime/device/files';
import { film, still } from '../../runtime/device/webcam';

interface Properties {
  title: Pair;
  chosen(source?: PictureSource): void;
}
const take: Pair = ['Take the picture', 'التقط الصورة'];

/** Takes a picture with the camera of a computer. */
export const WebcamSheet = ({ title, chosen }: Properties) => (
  <Sheet title={title} back={() => chosen()}>
    <Webcam chosen={chosen} />
  </Sheet>
);

function Webcam({ chosen }: Pick<Properties, 'chosen'>) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const closing = new AbortController();
    // A camera failure is passed on as a source that rejects, so the caller meets it where it
    // awaits the picture. After closing, errors are dropped because nobody waits for them.
    film(video.current!, closing.signal).catch(error => closing.signal.aborted || chosen(() => Promise.reject(error)));
    return () => closing.abort();
  }, []);
  async function shoot() {
    if (!video.current!.videoWidth) return; // the camera is still starting
    // The still must be finished before `chosen` is called, since that may remove the sheet and
    // the video with it.
    const picture = await still(video.current!);
    chosen(async () => picture);
  }
  return (
    <>
      <video
        ref={video}
        muted
        playsInline
        style={{
          width: '100%',
          aspectRatio: '4 / 3',
          objectFit: 'contain',
          borderRadius: 12,
          marginBottom: 12,
          backgroundColor: '#1d1d1d',
        }}
      />
      <Button text={take} run={shoot} />
    </>
  );
}
