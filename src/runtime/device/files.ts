import { getDocumentAsync } from 'expo-document-picker';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerOptions,
  type ImagePickerResult,
} from 'expo-image-picker';
import { CameraError } from './cameraTrouble';
import { isBrowser } from './platform';

/** A file that a person chose. What it holds stays on the device until somebody asks for it. */
export interface ChosenFile {
  readonly address: string;
  /** Such as "image/jpeg"; empty where the device doesn't know it. */
  readonly type: string;
  /** In bytes, where the device tells it. */
  readonly size?: number;
  readonly name: string;
}
export interface ChosenPicture extends ChosenFile {
  readonly width: number;
  readonly height: number;
}

const oneFile: ImagePickerOptions = { mediaTypes: ['images'], quality: 0.9 };

/** Brings a picture, or nothing when the person turns back. */
export type PictureSource = () => Promise<ChosenPicture | undefined>;

/** A computer may have a camera, but it has no camera app that a browser could open. */
export const hasCameraApp = () => !isBrowser || matchMedia('(pointer: coarse)').matches;

export const takePicture: PictureSource = async () => {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new CameraError('refused');
  return picture(await launchCameraAsync(oneFile));
};
export const choosePicture: PictureSource = async () => picture(await launchImageLibraryAsync(oneFile));

function picture({ assets }: ImagePickerResult): ChosenPicture | undefined {
  const [chosen] = assets ?? [];
  if (!chosen) return;
  const { uri, mimeType = 'image/jpeg', fileSize, fileName, width, height } = chosen;
  return { address: uri, type: mimeType, size: fileSize, name: (isBrowser && fileName) || lastPart(uri), width, height };
}
/** A phone keeps the file under its name; a browser's address of it says nothing. */
const lastPart = (address: string) => decodeURIComponent(address.split('/').at(-1)!);

export async function chooseDocument(type: string): Promise<ChosenFile | undefined> {
  const { assets } = await getDocumentAsync({ type, base64: false });
  const [chosen] = assets ?? [];
  return chosen && { address: chosen.uri, type: chosen.mimeType ?? '', size: chosen.size, name: chosen.name };
}
