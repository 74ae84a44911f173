import { getDocumentAsync } from 'expo-document-picker';
import { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync, type ImagePickerOptions, type ImagePickerResult } from 'expo-image-picker';
import type { Pair } from '../language';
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

/** The device has no camera for the app, for a reason that the person should hear. */
export class NoCamera extends Error {
  constructor(readonly reason: Pair) {
    super(reason[0]);
  }
}
const refused: Pair = ['The app has no permission to use the camera.', 'ليس لدى التطبيق إذن لاستخدام الكاميرا.'];

const oneFile: ImagePickerOptions = { mediaTypes: ['images'], quality: 0.9 };

// Each gives nothing when the person turns back.

export async function takePicture(): Promise<ChosenPicture | undefined> {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new NoCamera(refused);
  return picture(await launchCameraAsync(oneFile));
}
export const choosePicture = async (): Promise<ChosenPicture | undefined> => picture(await launchImageLibraryAsync(oneFile));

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
