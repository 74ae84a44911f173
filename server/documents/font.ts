/*
 * Reads the Cairo font file once, when the module loads, and finds in its TrueType tables the
 * number and the width of a glyph. The table offsets must be known first, as the later reads start
 * from them.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

// The app's typeface, as a PDF needs it: which drawing belongs to a letter, and how wide it is.

const folder = dirname(createRequire(import.meta.url).resolve('@expo-google-fonts/cairo/package.json'));
export const file = readFileSync(join(folder, '400Regular', 'Cairo_400Regular.ttf'));

const tableCount = file.readUInt16BE(4);
const tables = new Map(
  Array.from({ length: tableCount }, (_, i) => {
    const at = 12 + 16 * i;
    return [file.toString('latin1', at, at + 4), file.readUInt32BE(at + 8)] as const;
  }),
);
const unitsPerEm = file.readUInt16BE(tables.get('head')! + 18);
/**
 * Only this many glyphs have a width of their own in hmtx; widthOf gives those after them the last
 * one listed.
 */
const widthCount = file.readUInt16BE(tables.get('hhea')! + 34);
export const glyphCount = file.readUInt16BE(tables.get('maxp')! + 4);

/** In thousandths of the letter's size. */
export const widthOf = (glyph: number) =>
  Math.round((file.readUInt16BE(tables.get('hmtx')! + 4 * Math.min(glyph, widthCount - 1)) * 1000) / unitsPerEm);

const characters = readCharacters();
export const glyphOf = (character: string) => characters.get(character.codePointAt(0)!) ?? 0;

/** The font's own table of characters, in segments of neighbours. */
function readCharacters() {
  const cmap = tables.get('cmap')!;
  // Takes the subtable of the first encoding record, which must be in format 4, the layout read
  // below.
  const table = cmap + file.readUInt32BE(cmap + 8);
  const segments = file.readUInt16BE(table + 6) / 2;
  // Four parallel rows of 16-bit values; two bytes of padding follow the first row, hence the
  // extra 2 for the others.
  const part = (row: number, segment: number) => table + 14 + (row ? 2 : 0) + 2 * (row * segments + segment);
  const found = new Map<number, number>();
  for (let segment = 0; segment < segments; segment++) {
    const [last, first, shift, range] = [0, 1, 2, 3].map(row => file.readUInt16BE(part(row, segment))) as [number, number, number, number];
    for (let code = first; code <= last && code < 0xffff; code++) {
      // A range other than zero is a distance in bytes from its own position in the table to the
      // segment's glyph list.
      const listed = range ? file.readUInt16BE(part(3, segment) + range + 2 * (code - first)) : code;
      // The sum wraps at 16 bits, which lets a shift count downwards: 65 + 65476 = 65541 becomes
      // glyph 5. Glyph 0 in a list means the letter is missing.
      if (listed) found.set(code, (listed + shift) & 0xffff);
    }
  }
  return found;
}
