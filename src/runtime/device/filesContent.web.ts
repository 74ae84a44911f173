/** What a chosen file holds, as base64 text. */
export async function readBase64(address: string): Promise<string> {
  const content = await readBlob(address);
  const reader = new FileReader();
  await new Promise((read, failed) => {
    reader.onload = read;
    reader.onerror = () => failed(reader.error);
    reader.readAsDataURL(content);
  });
  return bare(reader.result as string);
}
/** The same as a part of a form. */
export const readBlob = async (address: string): Promise<Blob> => (await fetch(address)).blob();

/** A picture drawn anew in this size, as base64 text. */
export async function drawnText(address: string, width: number, height: number, format: 'png' | 'jpeg'): Promise<string> {
  const picture = new Image();
  picture.src = address;
  await picture.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d')!;
  pen.imageSmoothingQuality = 'high';
  pen.drawImage(picture, 0, 0, width, height);
  return bare(canvas.toDataURL(`image/${format}`, 0.8));
}

/** The text of a data address without its beginning. */
const bare = (address: string) => address.slice(address.indexOf(',') + 1);
