import type { ChosenPicture } from './files';
import { drawnText } from './filesContent';

/** Enough to read the small print on a photographed page. */
const longestSide = 1600;

/** A photo of today's phones has many megabytes: before it becomes text it takes the size that a reader needs. */
export async function pictureText({ address, type, name, width, height }: ChosenPicture) {
  const format = type === 'image/png' ? 'png' : 'jpeg'; // a png keeps its see-through parts
  const share = Math.min(1, longestSide / Math.max(width, height));
  return {
    text: await drawnText(address, Math.round(width * share), Math.round(height * share), format),
    type: `image/${format}`,
    name: format === 'png' ? name : name.replace(/\.(?!jpe?g$)\w+$/i, '.jpg'),
  };
}
