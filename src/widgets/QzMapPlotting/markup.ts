/*
 * Turns a picture property into markup: an img element for an address, the loaded drawing for a
 * known name, and an empty string otherwise or until the drawing is there.
 */
import { useDrawings } from '../../kit/ImageDrawings';
import { pictures, type PictureName } from '../../theme/pictures';
import type { Picture } from '../widget';

/**
 * Lets the hook be called on every render, even when there is no named picture to load.
 */
const nothing = { drawings: {}, load: async () => {} };
/**
 * The ampersand goes first; otherwise the one in a fresh &quot; would be escaped again.
 */
const quoted = (text: string) => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;');

/** A picture as HTML, for the markers of a map. */
export function useMarkup(picture: Picture | undefined): string {
  const value = picture?.value;
  const name = typeof value === 'string' && value in pictures ? (value as PictureName) : undefined;
  const drawings: Record<string, string> | undefined = useDrawings(name ? pictures[name] : nothing);
  if (typeof value === 'object') return `<img alt="" src="${quoted(value.uri)}">`;
  return (name && drawings?.[name]) ?? '';
}
