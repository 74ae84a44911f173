/*
 * Asks where a picture should come from and reports it through `chosen`: a function that fetches
 * the picture, or nothing when the person cancels. Where no camera app exists, the webcam sheet
 * takes this sheet's place and reports through the same `chosen`.
 */
import { useEffect, useState } from 'react';
import { Sheet, SheetChoice } from '../../kit/Sheet';
import type { Pair } from '../../runtime';
import { choosePicture, hasCameraApp, takePicture, type PictureSource } from '../../runtime/device/files';
import { WebcamSheet } from './WebcamSheet';

/** What the sheet says, where a screen wants other words than the usual ones. */
export interface Captions {
  title?: string;
  takePhotoButtonTitle?: string;
  chooseFromLibraryButtonTitle?: string;
  cancelButtonTitle?: string;
}
/**
 * A screen's own caption stands for both languages; an empty one counts as not given.
 */
const inWords = (given: string | undefined, usual: Pair): Pair => (given ? [given, given] : usual);
export const titleOf = ({ title }: Captions) => inWords(title, ['Select Image', 'اختر الصورة']);

export function PictureSheet({ captions, chosen }: { captions: Captions; chosen(source?: PictureSource): void }) {
  const [isFilming, film] = useState(false);
  // The cleanup also runs when `chosen` changes, so the caller must pass the same function on
  // every render, or the choice ends early. After a choice it calls `chosen` once more, which must
  // do no harm.
  useEffect(() => () => chosen(), [chosen]); // who waits for a choice hears also when the screen goes away
  const title = titleOf(captions);
  if (isFilming) return <WebcamSheet title={title} chosen={chosen} />;

  const photo = inWords(captions.takePhotoButtonTitle, ['Take Photo...', 'التقاط صورة...']);
  const library = inWords(captions.chooseFromLibraryButtonTitle, ['Choose from Library...', 'الاختيار من المكتبة...']);
  const cancel = inWords(captions.cancelButtonTitle, ['Cancel', 'إلغاء']);
  return (
    <Sheet hasCancel title={title} back={() => chosen()}>
      <SheetChoice icon="camera" text={photo} run={() => (hasCameraApp() ? chosen(takePicture) : film(true))} />
      <SheetChoice icon="images" text={library} run={() => chosen(choosePicture)} />
      <SheetChoice icon="x" text={cancel} run={() => chosen()} />
    </Sheet>
  );
}
