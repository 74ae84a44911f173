import type { ChosenFile } from '../runtime/device/files';

/** How a screen keeps a chosen file in a text, to fetch its content later. */
interface FileDescription {
  fileUri: string;
  contentType: string;
  fileSize: number | null;
  fileName: string;
}
export function describeFile({ address, type, size, name }: ChosenFile): string {
  const description: FileDescription = { fileUri: address, contentType: type, fileSize: size ?? null, fileName: name };
  return JSON.stringify(description);
}
