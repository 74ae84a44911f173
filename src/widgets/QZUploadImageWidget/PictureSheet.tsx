import { Sheet, SheetChoice } from '../../kit/Sheet';
import { choosePicture, takePicture } from '../../runtime/device/files';

export interface Captions {
  title: string;
  takePhotoButtonTitle: string;
  chooseFromLibraryButtonTitle: string;
  cancelButtonTitle: string;
}
/** Where a picture can come from; nothing when the person turns back. */
export type Source = typeof takePicture | undefined;

const same = (text: string) => [text, text] as const;

export const PictureSheet = ({ captions, chosen }: { captions: Captions; chosen(source: Source): void }) => (
  <Sheet title={same(captions.title)} back={() => chosen(undefined)}>
    <SheetChoice icon="camera" text={same(captions.takePhotoButtonTitle)} run={() => chosen(takePicture)} />
    <SheetChoice icon="images" text={same(captions.chooseFromLibraryButtonTitle)} run={() => chosen(choosePicture)} />
    <SheetChoice icon="x" text={same(captions.cancelButtonTitle)} run={() => chosen(undefined)} />
  </Sheet>
);
