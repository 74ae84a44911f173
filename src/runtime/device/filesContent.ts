import { File } from 'expo-file-system';

/** What a file on the device holds, as base64 text. */
export const readBase64 = (address: string): Promise<string> => new File(address).base64();
/** The same as a part of a form. */
export const readBlob = async (address: string): Promise<Blob> => new File(address);

/** A picture drawn anew in this size, as base64 text. */
export async function drawnText(address: string, width: number, height: number, format: 'png' | 'jpeg'): Promise<string> {
  const { manipulateAsync, SaveFormat } = await import('expo-image-manipulator');
  const { base64 } = await manipulateAsync(address, [{ resize: { width, height } }], {
    format: format === 'png' ? SaveFormat.PNG : SaveFormat.JPEG,
    compress: 0.8,
    base64: true,
  });
  return base64!;
}
