import { useState } from 'react';
import { Sheet, SheetChoice } from '../../kit/Sheet';
import { choosePicture, hasCameraApp, takePicture, type PictureSource } from '../../runtime/device/files';
import { WebcamSheet } from './WebcamSheet';

export interface Captions {
  title: string;
  takePhotoButtonTitle: string;
  chooseFromLibraryButtonTitle: string;
  cancelButtonTitle: string;
}

const same = (text: string) => [text, text] as const;

export function PictureSheet({ captions, chosen }: { captions: Captions; chosen(source?: PictureSource): void }) {
  const { title, takePhotoButtonTitle, chooseFromLibraryButtonTitle, cancelButtonTitle } = captions;
  const [isFilming, film] = useState(false);
  if (isFilming) return <WebcamSheet title={same(title)} chosen={chosen} />;
  return (
    <Sheet title={same(title)} back={() => chosen()}>
      <SheetChoice icon="camera" text={same(takePhotoButtonTitle)} run={() => (hasCameraApp() ? chosen(takePicture) : film(true))} />
      <SheetChoice icon="images" text={same(chooseFromLibraryButtonTitle)} run={() => chosen(choosePicture)} />
      <SheetChoice icon="x" text={same(cancelButtonTitle)} run={() => chosen()} />
    </Sheet>
  );
}
